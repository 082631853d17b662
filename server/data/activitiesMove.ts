// Units with their points, then the activities that are tracked in them: English name = French name.
// "~" marks what only connected devices track, "*" what no challenge is made of.
export const MOVE = `
steps 0.01, min 1, km 13: Walking = Marche
min 3, km 18: Running = Course à pied; Trail running = Course en sentier
min 2, km 6: Cycling = Vélo
min 3, laps 4: Swimming = Natation
min 2: Yoga
min 2, reps 0.5: Weight training = Musculation
floors 3, min 3: Stair climbing = Montée d’escaliers
min 3, km 18: Jogging; Treadmill running = Course sur tapis roulant
min 2, km 13: Hiking = Randonnée; Nordic walking = Marche nordique; Power walking = Marche rapide
min 2, km 13: Treadmill walking = Marche sur tapis roulant; Snowshoeing = Raquette à neige
min 3, km 8: Mountain biking = Vélo de montagne; Gravel cycling = Vélo de gravier
min 3, km 8: Cyclo-cross = Cyclocross; Cross-country skiing = Ski de fond
min 2, km 6: Bicycle commuting = Trajet à vélo; Electric cycling = Vélo électrique
min 3, km 15: Rowing machine = Rameur; Rowing = Aviron
min 2, km 10: Kayaking = Kayak; Canoeing = Canot; Paddle boarding = Planche à pagaie
min 2, holes 6: Golf; Disc golf = Disque-golf
min 1: Stretching = Étirements; Strolling = Promenade; Walking the dog = Promenade du chien
min 1: Walking meeting = Réunion en marchant; Stroller walk = Promenade en poussette
min 1: Photography walk = Promenade photo; Chair exercises = Exercices sur chaise
min 1: Balance exercises = Exercices d’équilibre; Posture exercises = Exercices de posture
min 1: Foam rolling = Automassage au rouleau; Warm-up = Échauffement; Cool-down = Retour au calme
min 1: Mobility exercises = Exercices de mobilité; Physiotherapy exercises = Exercices de physiothérapie
min 1: Tai chi = Taï-chi; Qigong = Qi gong; Gentle yoga = Yoga doux; Chair yoga = Yoga sur chaise
min 1: Bowling = Quilles; Lawn bowling = Boulingrin; Pétanque; Croquet; Darts = Fléchettes
min 1: Billiards = Billard; Shuffleboard = Jeu de palets; Curling; Mini golf = Minigolf; Boccia
min 1: Archery = Tir à l’arc; Fishing = Pêche; Kite flying = Cerf-volant; Juggling = Jonglerie
min 1: Playing with children = Jeux avec les enfants; Light housework = Ménage léger
min 1: Cooking on your feet = Cuisine debout; Ironing = Repassage; Washing up = Vaisselle
min 1: Standing desk = Travail debout; Watering the garden = Arrosage du jardin
min 1: Grocery shopping on foot = Courses à pied au magasin; Museum visit = Visite de musée
min 2: Hatha yoga = Hatha yoga; Vinyasa yoga = Yoga vinyasa; Hot yoga = Yoga chaud
min 2: Ashtanga yoga = Yoga ashtanga; Iyengar yoga = Yoga iyengar; Yin yoga = Yoga yin
min 2: Aerial yoga = Yoga aérien; Partner yoga = Yoga en duo; Prenatal yoga = Yoga prénatal
min 2: Pilates; Pilates reformer = Pilates sur appareil; Barre class = Cours de barre au sol
min 2: Aqua fitness = Aquaforme; Aqua jogging = Aquajogging; Aqua cycling = Aquavélo
min 2: Ballroom dancing = Danse de salon; Salsa; Bachata; Tango; Swing dancing = Danse swing
min 2: Line dancing = Danse en ligne; Folk dancing = Danse folklorique; Square dancing = Danse carrée
min 2: Belly dancing = Danse orientale; Flamenco; Contemporary dance = Danse contemporaine
min 2: Jazz dance = Danse jazz; Tap dancing = Claquettes; Dancing at home = Danse à la maison
min 2: Badminton; Table tennis = Tennis de table; Volleyball = Volley-ball; Pickleball
min 2: Beach volleyball = Volley-ball de plage; Softball = Balle molle; Baseball; Cricket
min 2: Rounders = Balle au camp; Kickball = Ballon-pied; Roundnet
min 2: Horse riding = Équitation; Horse care = Soins aux chevaux; Polo; Vaulting = Voltige équestre
min 2: Sailing = Voile; Surfing = Surf; Windsurfing = Planche à voile; Kitesurfing = Planche aérotractée
min 2: Wing foiling = Wingfoil; Water skiing = Ski nautique; Wakeboarding = Planche nautique
min 2: Scuba diving = Plongée sous-marine; Snorkelling = Plongée en apnée; Diving = Plongeon
min 2: White-water rafting = Descente de rapides; Pedal boating = Pédalo; Bodyboarding
min 2: Skateboarding = Planche à roulettes; Longboarding = Planche longue; Scooter riding = Trottinette
min 2: Roller skating = Patin à roues alignées; Ice skating = Patin à glace; Figure skating = Patinage artistique
min 2: Snowboarding = Planche à neige; Downhill skiing = Ski alpin; Sledding = Luge
min 2: Telemark skiing = Ski télémark; Snow tubing = Glissade sur tube; Fat biking = Vélo à pneus surdimensionnés
min 2: Gardening = Jardinage; Raking leaves = Ratissage des feuilles; Mowing the lawn = Tonte du gazon
min 2: Shovelling snow = Pelletage de neige; Chopping wood = Fendage de bois; Weeding = Désherbage
min 2: Vacuuming = Aspirateur; Mopping = Lavage des planchers; Cleaning windows = Lavage des vitres
min 2: Washing the car = Lavage de l’auto; Painting a room = Peinture d’une pièce; Moving house = Déménagement
min 2: Home repairs = Réparations à la maison; Carrying groceries = Transport des courses
min 2: Resistance bands = Bandes élastiques; Core training = Renforcement du tronc; Calisthenics = Callisthénie
min 2: Medicine ball = Ballon lesté; Stability ball = Ballon d’exercice; Suspension training = Entraînement en suspension
min 2: Elliptical trainer = Elliptique; Stationary bike = Vélo stationnaire; Stair machine = Simulateur d’escalier
min 2: Trampoline; Hula hoop = Cerceau; Gymnastics = Gymnastique; Acrobatics = Acrobatie
min 2: Fencing = Escrime; Aikido = Aïkido; Kendo; Karate = Karaté; Taekwondo; Kung fu = Kung-fu
min 2: Geocaching = Géocachette; Metal detecting = Détection de métaux; Foraging = Cueillette sauvage
min 2: Beach clean-up = Nettoyage de plage; Active video games = Jeux vidéo actifs; Climbing frame = Module de jeux
min 3: Interval training = Entraînement par intervalles; Circuit training = Entraînement en circuit
min 3: Boot camp = Camp d’entraînement; Functional training = Entraînement fonctionnel
min 3: Indoor cycling class = Cours de vélo en salle; Velodrome cycling = Cyclisme sur piste; BMX
min 3: Aerobics = Aérobie; Step aerobics = Step; Cardio dance = Danse cardio; Latin dance workout = Cardio latino
min 3: Hip-hop dance = Danse hip-hop; Break dancing = Breakdance; Ballet; Irish dancing = Danse irlandaise
min 3: Bhangra; Bollywood dance = Danse Bollywood; African dance = Danse africaine; Pole fitness = Pole fitness
min 3: Soccer; Futsal; Basketball; Netball; Handball; Korfball; Floorball; Field hockey = Hockey sur gazon
min 3: Ice hockey = Hockey sur glace; Ball hockey = Hockey-balle; Ringette = Ringuette; Bandy; Broomball = Ballon-balai
min 3: Rugby; Touch rugby = Rugby touché; American football = Football; Flag football = Flag-football
min 3: Australian football = Football australien; Gaelic football = Football gaélique; Hurling; Lacrosse = Crosse
min 3: Tennis; Squash; Racquetball; Padel; Ultimate = Ultimate; Dodgeball = Ballon-chasseur; Water polo = Water-polo
min 3: Wheelchair basketball = Basketball en fauteuil roulant; Wheelchair rugby = Rugby en fauteuil roulant
min 3: Wheelchair tennis = Tennis en fauteuil roulant; Para ice hockey = Parahockey sur glace; Goalball
min 3, km 12: Handcycling = Vélo à main; Wheelchair racing = Course en fauteuil roulant
min 3: Rock climbing = Escalade; Bouldering = Escalade de bloc; Ice climbing = Escalade de glace; Via ferrata
min 3: Mountaineering = Alpinisme; Canyoning = Canyonisme; Caving = Spéléologie; Tree climbing = Grimpe d’arbre
min 3: Boxing = Boxe; Kickboxing = Boxe pieds-poings; Thai boxing = Boxe thaïlandaise; Judo; Wrestling = Lutte
min 3: Brazilian jiu-jitsu = Jiu-jitsu brésilien; Krav maga; Capoeira; Mixed martial arts = Arts martiaux mixtes
min 3: Open-water swimming = Natation en eau libre; Artistic swimming = Natation artistique; Finswimming = Nage avec palmes
min 3: Dragon boat = Bateau-dragon; Outrigger canoe = Pirogue; Rope skipping = Corde à sauter
min 3: Battle ropes = Cordes ondulatoires; Sprint training = Entraînement de sprint; Hill repeats = Répétitions en côte
min 3: Parkour; Obstacle course = Course à obstacles; Orienteering = Course d’orientation
min 3: Triathlon training = Entraînement de triathlon; Duathlon; Biathlon; Speed skating = Patinage de vitesse
min 3: Backcountry skiing = Ski de randonnée; Skijoring = Ski joëring; Canicross; Plogging = Éco-jogging
reps 0.3: Push-ups = Pompes; Sit-ups = Redressements assis; Squats = Flexions de jambes; Lunges = Fentes
reps 0.3: Crunches = Enroulements abdominaux; Jumping jacks = Sauts avec écart; Calf raises = Élévations des mollets
reps 0.3: Leg raises = Relevés de jambes; Glute bridges = Ponts fessiers; Step-ups = Montées sur marche
reps 0.3: Russian twists = Rotations russes; Bird dogs = Exercice du chien d’arrêt; Donkey kicks = Ruades
reps 0.6: Burpees; Pull-ups = Tractions; Chin-ups = Tractions en supination; Dips = Répulsions
reps 0.6: Mountain climbers = Grimpeurs; Box jumps = Sauts sur caisse; Kettlebell swings = Balancés de kettlebell
reps 0.6: Deadlifts = Soulevés de terre; Bench presses = Développés couchés; Shoulder presses = Développés d’épaules
reps 0.6: Biceps curls = Flexions des biceps; Leg presses = Presses à jambes; Rows = Tirages horizontaux
secs 0.05: Plank = Planche; Side plank = Planche latérale; Wall sit = Chaise au mur; Balance on one leg = Équilibre sur une jambe
actions 10: Taking the stairs = Escaliers plutôt qu’ascenseur; Getting off a stop early = Descente un arrêt plus tôt
actions 10: Parking further away = Stationnement plus éloigné; Stretch break = Pause d’étirements
actions 10: Standing up every hour = Se lever toutes les heures; Walking lunch break = Pause du midi en marchant
actions 20: Active family outing = Sortie familiale active; Car-free day = Journée sans auto
actions 50: Charity run = Course caritative; *Fitness assessment = Évaluation de la condition physique
min 2: ~Active minutes = Minutes actives; ~Heart zone minutes = Minutes en zone cardiaque
floors 2: ~Floors climbed = Étages montés
`;
