/**
 * Supplies the activities for rest, mind and self-care, in text that is split at load into a
 * measure and the names that share it. Each line has a single measure, so each activity gets one
 * unit, which is also its default when no unit is named. "hrs 10: Sleep = Sommeil" thus gives one
 * activity worth 10 points an hour. The marks near the end are set name by name: each check-up
 * carries its own "*" and stays out of challenge creation, while "~Deep sleep" is also hidden as
 * device-only. A measure key must exist among the known units, or loading fails.
 */
export const FEEL = `
hrs 10: Sleep = Sommeil
min 2: Meditation = Méditation; Breathing exercises = Exercices de respiration; Mindfulness = Pleine conscience
min 1: Time in nature = Temps dans la nature; Reading = Lecture
actions 10: Gratitude journal = Journal de gratitude
min 2: Guided meditation = Méditation guidée; Body scan = Balayage corporel; Yoga nidra; Sound bath = Bain sonore
min 2: Loving-kindness meditation = Méditation bienveillante; Walking meditation = Marche méditative
min 2: Muscle relaxation = Relaxation musculaire; Autogenic training = Entraînement autogène; Visualisation
min 2: Journaling = Écriture d’un journal; Prayer = Prière; Chanting = Chant méditatif; Tea ceremony = Cérémonie du thé
min 1: Power nap = Petite sieste; Quiet time = Moment de calme; Fresh-air break = Pause au grand air
min 1: Listening to music = Écoute de musique; Playing an instrument = Pratique d’un instrument; Singing = Chant
min 1: Choir = Chorale; Podcast = Balado; Audiobook = Livre audio; Concert; Theatre = Théâtre; Stand-up comedy = Humour
min 1: Drawing = Dessin; Painting = Peinture; Colouring = Coloriage; Pottery = Poterie; Calligraphy = Calligraphie
min 1: Knitting = Tricot; Crochet; Sewing = Couture; Embroidery = Broderie; Woodworking = Menuiserie; Origami
min 1: Photography = Photographie; Creative writing = Écriture créative; Poetry = Poésie; Scrapbooking = Collimage
min 1: Model building = Maquettes; Jewellery making = Création de bijoux; Floral design = Art floral
min 1: Jigsaw puzzle = Casse-tête; Crossword = Mots croisés; Sudoku; Chess = Échecs; Board games = Jeux de société
min 1: Card games = Jeux de cartes; Learning a language = Apprentissage d’une langue; Online course = Cours en ligne
min 1: Forest bathing = Bain de forêt; Birdwatching = Observation d’oiseaux; Stargazing = Observation des étoiles
min 1: Sitting in the sun = Bain de soleil; Campfire = Feu de camp; Beach time = Temps à la plage; Picnic = Pique-nique
min 1: Time with friends = Temps entre amis; Time with family = Temps en famille; Time with a pet = Temps avec un animal
min 1: Calling a friend = Appel à un ami; Date night = Soirée à deux; Reading to a child = Lecture à un enfant
min 2: Volunteering = Bénévolat; Mentoring = Mentorat; Helping a neighbour = Aide à un voisin
min 1: Massage; Sauna; Warm bath = Bain chaud; Foot bath = Bain de pieds; Face care = Soins du visage
hrs 10: Screen-free time = Temps sans écran; Digital detox = Cure numérique; Day off = Congé
actions 10: Three good things = Trois bonnes choses; Thank-you note = Mot de remerciement; Compliment
actions 10: Act of kindness = Geste de gentillesse; Asking for help = Demande d’aide; Saying no = Savoir dire non
actions 10: Regular bedtime = Coucher régulier; Phone out of the bedroom = Téléphone hors de la chambre
actions 10: Full lunch break = Pause complète du midi; Planning the day = Planification de la journée
actions 10: Tidy desk = Bureau rangé; Resting the eyes = Repos des yeux; Ergonomic desk = Poste ergonomique
actions 10: Leaving work on time = Départ à l’heure; Morning routine = Routine du matin; Evening routine = Routine du soir
actions 10: Setting an intention = Intention du jour; Mood check-in = Bilan d’humeur; Laughing out loud = Fou rire
actions 5: Brushing teeth = Brossage des dents; Flossing = Soie dentaire; Sunscreen = Crème solaire
actions 10: Budget check = Suivi du budget; Savings deposit = Dépôt d’épargne; Decluttering = Désencombrement
days 20: No smoking = Sans fumer; No social media = Sans réseaux sociaux; No work e-mails at night = Sans courriels le soir
visits 40: Therapy session = Séance de thérapie; Coaching session = Séance d’accompagnement; Support group = Groupe de soutien
visits 40: *Medical check-up = Examen médical; *Dental check-up = Examen dentaire; *Eye exam = Examen de la vue
visits 40: *Flu shot = Vaccin contre la grippe; *Blood donation = Don de sang; *Skin check = Examen de la peau
visits 40: Physiotherapy = Physiothérapie; Acupuncture; Osteopathy = Ostéopathie; First-aid course = Cours de premiers soins
hrs 10: ~Deep sleep = Sommeil profond
min 1: ~Resting heart minutes = Minutes au pouls de repos
`;
