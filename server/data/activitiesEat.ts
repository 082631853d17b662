/**
 * Supplies the eating and drinking activities as text that is parsed line by line at load. Before
 * ": " stands a measure, a unit key and its points; after it come names parted by "; ", with the
 * French after " = ". So "glasses 4: Milk = Lait; Soy drink = Boisson de soya" makes two
 * activities, each with its own unit worth 4 points, while "Melon" alone serves both languages. A
 * mark covers one name only: the last line keeps the nutritionist visit out of challenges but not
 * the cooking class. Separators need their exact spaces, and new entries at the end of a table
 * disturb fewer ids.
 */
export const EAT = `
glasses 5: Water = Eau
servings 10: Fruit = Fruits; Vegetables = Légumes
meals 15: Healthy breakfast = Déjeuner santé
snacks 8: Healthy snack = Collation santé
glasses 4: Sparkling water = Eau pétillante; Water with lemon = Eau citronnée; Vegetable juice = Jus de légumes
glasses 4: Milk = Lait; Soy drink = Boisson de soya; Oat drink = Boisson d’avoine; Kefir = Kéfir
cups 3: Herbal tea = Tisane; Green tea = Thé vert; Unsweetened coffee = Café sans sucre; Broth = Bouillon
servings 10: Apples = Pommes; Bananas = Bananes; Berries = Petits fruits; Blueberries = Bleuets; Cherries = Cerises
servings 10: Oranges; Grapefruit = Pamplemousse; Clementines = Clémentines; Grapes = Raisins; Melon; Kiwi
servings 10: Mango = Mangue; Pineapple = Ananas; Peaches = Pêches; Pears = Poires; Plums = Prunes; Papaya = Papaye
servings 10: Strawberries = Fraises; Raspberries = Framboises; Pomegranate = Grenade; Figs = Figues; Dates = Dattes
servings 10: Avocado = Avocat; Broccoli = Brocoli; Carrots = Carottes; Tomatoes = Tomates; Peppers = Poivrons
servings 10: Spinach = Épinards; Kale = Chou frisé; Lettuce = Laitue; Cabbage = Chou; Cauliflower = Chou-fleur
servings 10: Brussels sprouts = Choux de Bruxelles; Cucumber = Concombre; Zucchini = Courgette; Eggplant = Aubergine
servings 10: Squash and pumpkin = Courges et citrouille; Sweet potato = Patate douce; Beets = Betteraves
servings 10: Green peas = Petits pois; Green beans = Haricots verts; Asparagus = Asperges; Artichokes = Artichauts
servings 10: Mushrooms = Champignons; Leeks and onions = Poireaux et oignons; Celery = Céleri; Fennel = Fenouil
servings 10: Radishes = Radis; Turnips = Navets; Corn = Maïs; Bok choy = Pak-choï; Sprouts = Pousses
servings 8: Oatmeal = Gruau; Muesli without sugar = Muesli sans sucre; Quinoa; Brown rice = Riz brun; Barley = Orge
servings 8: Whole-wheat bread = Pain de blé entier; Whole-wheat pasta = Pâtes de blé entier; Rye bread = Pain de seigle
servings 8: Bulgur = Boulgour; Buckwheat = Sarrasin; Millet; Spelt = Épeautre; Plain popcorn = Maïs soufflé nature
servings 8: Beans = Haricots; Lentils = Lentilles; Chickpeas = Pois chiches; Hummus = Houmous; Tofu; Tempeh; Edamame
servings 8: Eggs = Œufs; Chicken = Poulet; Turkey = Dinde; Salmon = Saumon; Sardines; Trout = Truite; Seafood = Fruits de mer
servings 8: Almonds = Amandes; Walnuts = Noix de Grenoble; Hazelnuts = Noisettes; Seeds = Graines; Nut butter = Beurre de noix
servings 8: Plain yogurt = Yogourt nature; Cottage cheese = Fromage cottage; Sauerkraut = Choucroute; Kimchi
servings 8: Miso soup = Soupe miso; Seaweed = Algues; Olive oil = Huile d’olive; Fresh herbs = Fines herbes
snacks 8: Fruit snack = Collation de fruits; Vegetable sticks = Crudités; Nuts and dried fruit = Noix et fruits séchés
meals 15: Balanced lunch = Dîner équilibré; Balanced dinner = Souper équilibré; Home-cooked meal = Repas maison
meals 15: Vegetarian meal = Repas végétarien; Vegan meal = Repas végétalien; Fish dish = Plat de poisson; Salad = Salade
meals 15: Vegetable soup = Soupe aux légumes; Packed lunch = Boîte à lunch; Mediterranean meal = Repas méditerranéen
meals 15: Half a plate of vegetables = Demi-assiette de légumes; High-fibre meal = Repas riche en fibres
meals 15: Mindful meal = Repas en pleine conscience; Family meal = Repas en famille; Meal without screens = Repas sans écran
meals 15: Lunch with colleagues = Dîner entre collègues; Local and seasonal meal = Repas local et de saison
days 20: No added sugar = Sans sucre ajouté; No alcohol = Sans alcool; No fast food = Sans restauration rapide
days 20: No soft drinks = Sans boisson gazeuse; Five a day = Cinq par jour; Meat-free day = Journée sans viande
days 20: No caffeine after noon = Sans caféine après midi; No late-night eating = Sans manger tard le soir
actions 10: Planning the week’s meals = Planification des repas; Shopping with a list = Courses avec une liste
actions 10: Trying a new recipe = Nouvelle recette; Trying a new vegetable = Nouveau légume; Baking bread = Pain maison
actions 10: Reading food labels = Lecture des étiquettes; Cooking ahead = Cuisine d’avance; Using leftovers = Cuisine des restes
actions 10: Farmers’ market visit = Visite au marché; Growing herbs = Culture de fines herbes; Food diary = Journal alimentaire
actions 10: Filling a water bottle = Remplir sa gourde; Sharing a recipe = Partage de recette; Meal swap = Échange de repas
visits 40: *Nutritionist visit = Visite chez la nutritionniste; Cooking class = Cours de cuisine
`;
