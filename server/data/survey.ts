import type { Words } from './activities';

export type SurveyArea = 'move' | 'eat' | 'feel';

interface OptionPlan {
  text: Words;
  /** What the answer is worth, of 100. */
  score: number;
  /** An explanation that opens when it is chosen. */
  advice?: Words;
  /** The slug of the question that it brings in. */
  followUp?: string;
}

export interface QuestionPlan {
  slug: string;
  type: 'intro' | 'custom' | 'choice' | 'numeric';
  /** Guidelines are offered by it, so it stays English where there is another text. */
  title: Words;
  text?: Words;
  icon?: string;
  area?: SurveyArea;
  options?: OptionPlan[];
  min?: number;
  max?: number;
  /** The number that is worth 100. */
  best?: number;
}

const words = (en: string, fr: string): Words => ({ en, fr });
const option = (
  en: string,
  fr: string,
  score: number,
  more: Partial<OptionPlan> = {},
): OptionPlan => ({ text: words(en, fr), score, ...more });

export const SURVEY: QuestionPlan[] = [
  {
    slug: 'welcome',
    type: 'intro',
    icon: 'clipboard-check',
    title: words('Your wellbeing, in five minutes', 'Votre bien-être, en cinq minutes'),
    text: words(
      'There are no wrong answers. Nobody but you sees them.',
      'Il n’y a pas de mauvaise réponse. Personne d’autre que vous ne les voit.',
    ),
  },
  {
    slug: 'activity_level',
    type: 'choice',
    area: 'move',
    icon: 'person-simple-run',
    title: 'Activity Level',
    text: words('How active are you on a usual day?', 'À quel point êtes-vous actif en général?'),
    options: [
      option('Hardly at all', 'Presque pas', 20, {
        advice: words(
          'Ten minutes a day already make a difference.',
          'Dix minutes par jour font déjà une différence.',
        ),
      }),
      option('I walk a little', 'Je marche un peu', 50),
      option('I move a good deal', 'Je bouge beaucoup', 80),
      option('I train hard', 'Je m’entraîne intensément', 100),
    ],
  },
  {
    slug: 'time_sitting',
    type: 'choice',
    area: 'move',
    icon: 'clock',
    title: 'Time Sitting',
    text: words('How long do you sit each day?', 'Combien de temps êtes-vous assis par jour?'),
    options: [
      option('Less than 4 hours', 'Moins de 4 heures', 100),
      option('4 to 8 hours', 'De 4 à 8 heures', 60),
      option('More than 8 hours', 'Plus de 8 heures', 25, { followUp: 'breaks' }),
    ],
  },
  {
    slug: 'active_minutes',
    type: 'numeric',
    area: 'move',
    icon: 'heartbeat',
    title: 'Active minutes',
    text: words(
      'How many minutes a week do you exercise?',
      'Combien de minutes par semaine faites-vous de l’exercice?',
    ),
    min: 0,
    max: 2000,
    best: 150,
  },
  {
    slug: 'vital_stats',
    type: 'custom',
    title: words('Vital stats', 'Mesures'),
    text: words('A few facts about you', 'Quelques mots sur vous'),
  },
  {
    slug: 'fruit',
    type: 'choice',
    area: 'eat',
    icon: 'apple',
    title: 'Fruit and vegetables',
    text: words(
      'How many servings of fruit and vegetables do you eat a day?',
      'Combien de portions de fruits et légumes mangez-vous par jour?',
    ),
    options: [
      option('None or one', 'Aucune ou une', 20),
      option('Two or three', 'Deux ou trois', 60),
      option('Four or more', 'Quatre ou plus', 100),
    ],
  },
  {
    slug: 'water',
    type: 'numeric',
    area: 'eat',
    icon: 'drop',
    title: 'Water',
    text: words(
      'How many glasses of water do you drink a day?',
      'Combien de verres d’eau buvez-vous par jour?',
    ),
    min: 0,
    max: 20,
    best: 8,
  },
  {
    slug: 'history',
    type: 'intro',
    icon: 'user',
    // The insurer's edition has a notice of its own on the page of this title.
    title: 'Health history',
    text: words(
      'The last questions are about how you have been lately.',
      'Les dernières questions portent sur votre état ces derniers temps.',
    ),
  },
  {
    slug: 'sleep',
    type: 'choice',
    area: 'feel',
    icon: 'bed',
    title: 'Sleep',
    text: words('How do you sleep?', 'Comment dormez-vous?'),
    options: [
      option('Badly', 'Mal', 20),
      option('So-so', 'Moyennement', 55),
      option('Well', 'Bien', 100),
    ],
  },
  {
    slug: 'stress',
    type: 'choice',
    area: 'feel',
    icon: 'brain',
    title: 'Stress',
    text: words(
      'How often do you feel under pressure?',
      'À quelle fréquence vous sentez-vous sous pression?',
    ),
    options: [
      option('Almost always', 'Presque toujours', 15, { followUp: 'support' }),
      option('Now and then', 'De temps en temps', 65),
      option('Rarely', 'Rarement', 100),
    ],
  },
];

/** They come in after an answer only. */
export const FOLLOW_UPS: QuestionPlan[] = [
  {
    slug: 'breaks',
    type: 'choice',
    area: 'move',
    icon: 'clock',
    title: 'Breaks',
    text: words('Do you get up in between?', 'Vous levez-vous de temps en temps?'),
    options: [
      option('Every hour', 'Toutes les heures', 90),
      option('Sometimes', 'Parfois', 50),
      option('Hardly ever', 'Presque jamais', 10, { followUp: 'reminder' }),
    ],
  },
  {
    slug: 'reminder',
    type: 'choice',
    area: 'move',
    icon: 'bell',
    title: 'Reminder',
    text: words('Would a reminder help you?', 'Un rappel vous aiderait-il?'),
    options: [option('Yes', 'Oui', 40), option('No', 'Non', 10)],
  },
  {
    slug: 'support',
    type: 'choice',
    area: 'feel',
    icon: 'hands-helping',
    title: 'Support',
    text: words('Is there somebody you can talk to?', 'Avez-vous quelqu’un à qui parler?'),
    options: [option('Yes', 'Oui', 80), option('Not really', 'Pas vraiment', 20)],
  },
];

/** What members read in place of a score. */
export const NO_SCORE = words(
  'Your answers don’t give us a score this time. Please talk to your doctor about them.',
  'Vos réponses ne nous permettent pas de calculer un score cette fois. Parlez-en à votre médecin.',
);

export const BANDS = [
  { state: 'excellent', from: 86 },
  { state: 'very_good', from: 74 },
  { state: 'good', from: 62 },
  { state: 'fair', from: 50 },
  { state: 'poor', from: 0 },
] as const;

export type Band = (typeof BANDS)[number]['state'];

export const ADVICE: Record<SurveyArea | 'overall', Record<Band, Words>> = {
  overall: {
    excellent: words('You look after yourself very well.', 'Vous prenez très bien soin de vous.'),
    very_good: words('You are doing very well.', 'Vous vous portez très bien.'),
    good: words('You are on a good way.', 'Vous êtes sur la bonne voie.'),
    fair: words('A little more care will pay off.', 'Un peu plus d’attention portera ses fruits.'),
    poor: words('Take one small step at a time.', 'Avancez à petits pas.'),
  },
  move: {
    excellent: words('You move more than most.', 'Vous bougez plus que la plupart.'),
    very_good: words('You keep moving. Carry on!', 'Vous restez en mouvement. Continuez!'),
    good: words('One more walk a week would do it.', 'Une marche de plus par semaine suffirait.'),
    fair: words('Get up once an hour.', 'Levez-vous une fois par heure.'),
    poor: words('Begin with ten minutes a day.', 'Commencez par dix minutes par jour.'),
  },
  eat: {
    excellent: words('Your plate is full of colours.', 'Votre assiette est pleine de couleurs.'),
    very_good: words('You eat well on most days.', 'Vous mangez bien la plupart du temps.'),
    good: words('Add a serving of vegetables.', 'Ajoutez une portion de légumes.'),
    fair: words('Begin the day with some fruit.', 'Commencez la journée par un fruit.'),
    poor: words('Drink a glass of water with each meal.', 'Buvez un verre d’eau à chaque repas.'),
  },
  feel: {
    excellent: words('You are well rested and at ease.', 'Vous êtes reposé et serein.'),
    very_good: words('You know how to recover.', 'Vous savez récupérer.'),
    good: words('Keep an evening for yourself.', 'Gardez une soirée pour vous.'),
    fair: words(
      'Go to bed at the same time each day.',
      'Couchez-vous chaque jour à la même heure.',
    ),
    poor: words('Talk to somebody about it.', 'Parlez-en à quelqu’un.'),
  },
};
