import type {
  ChallengeEntityType,
  ChallengeFrequency,
  ChallengeSubentityType,
  ChallengeType,
} from '../../src/challenges/model/types';

import type { Words } from './activities';

/** What counts: a unit of an activity, or all of a category, for which the quantity is in points. */
export type Count =
  { activity: string; unit?: string; quantity?: number } | { category: string; quantity?: number };

export interface TeamPlan {
  name: string;
  /** How many colleagues are in it. */
  size?: number;
  /** Who is in it. */
  members?: number[];
  hasMember?: boolean;
}

/** A challenge or goal to be made, as seen by the member for whom it is made. */
export interface ChallengePlan {
  name: Words;
  instruction?: Words;
  description?: Words;
  /** One of the drawn pictures. */
  picture?: string;
  type?: ChallengeType;
  entity?: ChallengeEntityType;
  subentity?: ChallengeSubentityType;
  isSolo?: boolean;
  frequency?: ChallengeFrequency;
  /** Days from today. */
  start?: number;
  /** Its length in days. */
  days?: number;
  counts: Count[];
  minTeamMembers?: number;
  maxTeamMembers?: number;
  isAdmin?: boolean;
  isFeatured?: boolean;
  isPublic?: boolean;
  bonusPoints?: number;
  bonusCurrency?: number;
  isAutoReward?: boolean;
  /** It starts anew every Monday. */
  isRestarting?: boolean;
  /** After so many weeks the member let a restarting goal be. */
  weeks?: number;
  /** Its weekly target follows the member's activity. */
  smartMode?: boolean;
  isDeviceOnly?: boolean;
  recommendedGoalsId?: number;
  /** The member takes part; so they do when nothing is said. */
  isMember?: boolean;
  isCreator?: boolean;
  isDismissed?: boolean;
  isHidden?: boolean;
  /** How many colleagues have invited the member. */
  invitedBy?: number;
  /** They invite into the challenge, not into their own teams. */
  isTeamOpen?: boolean;
  /** How many of a hundred colleagues take part. */
  share?: number;
  /** Who else takes part. */
  members?: number[];
  teams?: TeamPlan[];
  /** How much of the first activity the member and some colleagues did on the first day. */
  tracked?: number[];
}

const words = (en: string, fr: string): Words => ({ en, fr });
const steps = (quantity?: number): Count => ({ activity: 'Walking', unit: 'steps', quantity });
/** So many that a list of them has several pages. */
const FLOCKS: TeamPlan[] = ['Blue', 'Red', 'Quiet', 'Early', 'Happy'].flatMap((first, index) =>
  ['Herons', 'Swifts', 'Owls', 'Wrens', 'Kestrels'].map((second, place) => ({
    name: `${first} ${second}`,
    size: 2 + ((index + place) % 4),
  })),
);
const programme = { isAdmin: true, isPublic: true, isSolo: false };
const competition = { ...programme, type: 'competition', frequency: 'total' } as const;

/** The challenges of a programme; its first member stands in the middle of them. */
export const PROGRAMME_CHALLENGES: ChallengePlan[] = [
  {
    ...competition,
    name: words('Every step counts', 'Chaque pas compte'),
    instruction: words(
      'Get the most points from walking to win this competition',
      'Obtenez le plus de points en marchant pour gagner',
    ),
    description: words(
      'Four weeks, one pair of shoes. Walk to work, walk to lunch, walk the long way home: every step of yours moves you up the leaderboard.',
      'Quatre semaines, une paire de chaussures. Marchez pour aller au travail, pour dîner ou pour rentrer : chaque pas vous fait monter au classement.',
    ),
    picture: 'hills',
    entity: 'company',
    start: -10,
    days: 28,
    share: 78,
    counts: [steps()],
  },
  {
    ...programme,
    name: words('Eight glasses a day', 'Huit verres par jour'),
    instruction: words('Drink 8 glasses of water every day', 'Buvez 8 verres d’eau chaque jour'),
    description: words(
      'Headaches, tired afternoons, dry air: water helps with all of them. Keep a bottle on your desk and fill it twice before lunch.',
      'Maux de tête, après-midi fatigués, air sec : l’eau aide à tout. Gardez une gourde sur votre bureau et remplissez-la deux fois avant midi.',
    ),
    picture: 'water',
    entity: 'company',
    frequency: 'daily',
    start: -12,
    days: 21,
    share: 60,
    bonusPoints: 250,
    isAutoReward: true,
    counts: [{ activity: 'Water', quantity: 8 }],
  },
  {
    ...competition,
    name: words('The big team relay', 'Le grand relais'),
    instruction: words(
      'Find your team and collect points from everything that moves you',
      'Trouvez votre équipe et amassez des points avec tout ce qui vous fait bouger',
    ),
    description: words(
      'Teams of three to six. Whoever has a good day carries the others: the average counts.',
      'Des équipes de trois à six personnes. Qui passe une bonne journée porte les autres : c’est la moyenne qui compte.',
    ),
    picture: 'bridge',
    entity: 'group',
    subentity: 'userTeam',
    start: -6,
    days: 28,
    minTeamMembers: 3,
    maxTeamMembers: 6,
    counts: [{ category: 'move' }],
    teams: [
      { name: 'The Early Birds', size: 4, hasMember: true },
      { name: 'Les Marcheurs du midi', size: 5 },
      { name: 'Lift? Never heard of it', size: 6 },
      { name: 'Nordwind', size: 5 },
      { name: 'Spreadsheet Sprinters', size: 4 },
      { name: 'Couch to Coffee', size: 3 },
      { name: 'Second Wind', size: 6 },
      { name: 'Les Lève-tôt', size: 5 },
      { name: 'Out of Office', size: 4 },
      { name: 'Zugvögel', size: 2 },
      { name: 'Slow and Steady', size: 5 },
      { name: 'Stairway Legends', size: 6 },
    ],
  },
  {
    ...competition,
    name: words('Department cup', 'Coupe des services'),
    instruction: words(
      'Which department moves most? The average of its people counts',
      'Quel service bouge le plus? La moyenne de ses membres compte',
    ),
    picture: 'city',
    entity: 'department',
    start: -15,
    days: 35,
    counts: [{ category: 'move' }],
  },
  {
    ...competition,
    name: words('Company against company', 'Entreprise contre entreprise'),
    instruction: words(
      'Sleep, rest and breathe: the calmest company wins',
      'Dormez, reposez-vous, respirez : l’entreprise la plus calme gagne',
    ),
    picture: 'night',
    entity: 'partner',
    start: -4,
    days: 21,
    counts: [{ category: 'feel' }],
  },
  {
    ...programme,
    name: words('Five colours on your plate', 'Cinq couleurs dans l’assiette'),
    instruction: words(
      'Eat 25 portions of fruit and vegetables every week',
      'Mangez 25 portions de fruits et légumes chaque semaine',
    ),
    picture: 'harvest',
    entity: 'company',
    frequency: 'weekly',
    start: -15,
    days: 14,
    share: 45,
    bonusPoints: 150,
    counts: [
      { activity: 'Fruit', quantity: 10 },
      { activity: 'Vegetables', quantity: 15 },
    ],
  },
  {
    ...competition,
    name: words('Every floor counts', 'Chaque étage compte'),
    instruction: words('Climb the most floors', 'Montez le plus d’étages'),
    picture: 'city',
    entity: 'company',
    start: -38,
    days: 28,
    share: 30,
    counts: [{ activity: 'Stair climbing', unit: 'floors' }],
  },
  {
    ...programme,
    name: words('A little more fruit', 'Un peu plus de fruits'),
    instruction: words('Eat 2.5 portions every day', 'Mangez 2,5 portions chaque jour'),
    picture: 'harvest',
    entity: 'company',
    frequency: 'daily',
    start: -5,
    days: 21,
    share: 15,
    counts: [{ activity: 'Fruit', quantity: 2.5 }],
  },
  {
    ...competition,
    name: words('Bowling night', 'Soirée de quilles'),
    instruction: words('One evening, one lane', 'Un soir, une allée'),
    picture: 'night',
    start: -12,
    days: 1,
    counts: [{ activity: 'Bowling' }],
    tracked: [60, 120, 90, 60, 45],
  },
  {
    ...competition,
    name: words('Croquet at lunch', 'Croquet du midi'),
    instruction: words('Whoever plays most', 'Qui joue le plus'),
    picture: 'harvest',
    start: -20,
    days: 5,
    counts: [{ activity: 'Croquet' }],
  },
  {
    ...programme,
    name: words('Out of the door', 'Prendre l’air'),
    instruction: words('Walk 5,000 steps every day', 'Marchez 5 000 pas par jour'),
    picture: 'hills',
    entity: 'company',
    frequency: 'daily',
    start: -19,
    days: 14,
    share: 30,
    bonusPoints: 200,
    counts: [steps(5000)],
  },
  {
    ...competition,
    name: words('Birds of a feather', 'Oiseaux de même plumage'),
    instruction: words('Find a flock and fly with it', 'Trouvez une volée et suivez-la'),
    picture: 'sea',
    entity: 'group',
    subentity: 'userTeam',
    start: -1,
    days: 21,
    minTeamMembers: 2,
    maxTeamMembers: 5,
    isFeatured: true,
    isMember: false,
    counts: [{ category: 'move' }],
    teams: FLOCKS,
  },
  {
    ...programme,
    name: words('A calm week', 'Une semaine de calme'),
    instruction: words(
      'Breathe for ten minutes a day, wherever you are. <a href="https://harbour.example/breathing">Five exercises for beginners</a> show you how, and none of them takes longer than a coffee.',
      'Respirez dix minutes par jour, où que vous soyez. <a href="https://harbour.example/respiration">Cinq exercices pour commencer</a> vous montrent comment, en moins de temps qu’un café.',
    ),
    picture: 'lake',
    entity: 'company',
    frequency: 'daily',
    start: 4,
    days: 7,
    share: 22,
    counts: [{ activity: 'Breathing exercises', quantity: 10 }],
  },
  {
    ...programme,
    name: words('Ride to work', 'Au travail à vélo'),
    instruction: words(
      'Cycle 30 kilometres every week, whatever the way',
      'Roulez 30 kilomètres chaque semaine, peu importe le chemin',
    ),
    description: words(
      'Leave the car where it is. Helmets, lights and a warm coffee wait at reception.',
      'Laissez l’auto à la maison. Casques, lumières et café chaud vous attendent à la réception.',
    ),
    picture: 'road',
    entity: 'company',
    frequency: 'weekly',
    start: -3,
    days: 28,
    share: 35,
    isFeatured: true,
    isMember: false,
    bonusPoints: 300,
    counts: [{ activity: 'Cycling', unit: 'km', quantity: 30 }],
  },
  {
    ...competition,
    name: words('From coast to coast', 'D’une côte à l’autre'),
    instruction: words(
      'The regions of the company walk across the map',
      'Les régions de l’entreprise traversent la carte à pied',
    ),
    picture: 'sea',
    entity: 'region',
    start: 6,
    days: 30,
    isFeatured: true,
    isMember: false,
    counts: [steps()],
  },
  {
    ...programme,
    name: words('Dance like nobody watches', 'Danser comme si personne ne regardait'),
    instruction: words('Dance for 60 minutes every week', 'Dansez 60 minutes chaque semaine'),
    picture: 'sunrise',
    entity: 'company',
    frequency: 'weekly',
    start: -1,
    days: 21,
    share: 12,
    isFeatured: true,
    isMember: false,
    isHidden: true,
    counts: [
      { activity: 'Dancing at home', quantity: 60 },
      { activity: 'Salsa', quantity: 60 },
    ],
  },
  {
    ...programme,
    name: words('Sleep well, all month', 'Bien dormir tout le mois'),
    instruction: words('Sleep 49 hours every week', 'Dormez 49 heures par semaine'),
    picture: 'night',
    entity: 'company',
    frequency: 'weekly',
    start: -2,
    days: 30,
    share: 40,
    isMember: false,
    bonusCurrency: 20,
    counts: [{ activity: 'Sleep', quantity: 49 }],
  },
  {
    ...programme,
    name: words('Active minutes', 'Minutes actives'),
    instruction: words(
      'Collect 150 active minutes every week with your watch',
      'Amassez 150 minutes actives par semaine avec votre montre',
    ),
    picture: 'sunrise',
    entity: 'company',
    frequency: 'weekly',
    start: -5,
    days: 28,
    share: 25,
    isMember: false,
    isDeviceOnly: true,
    counts: [{ activity: 'Active minutes', quantity: 150 }],
  },
  {
    ...competition,
    name: words('Row, row, row', 'Ramez, ramez, ramez'),
    instruction: words('Teams of colleagues share one boat', 'Des équipes partagent un bateau'),
    picture: 'lake',
    entity: 'group',
    subentity: 'companyTeam',
    start: 2,
    days: 21,
    minTeamMembers: 2,
    maxTeamMembers: 4,
    isMember: false,
    invitedBy: 2,
    counts: [
      { activity: 'Rowing', unit: 'min' },
      { activity: 'Rowing machine', unit: 'min' },
    ],
    teams: [
      { name: 'Harbour Oars', size: 3 },
      { name: 'Les Rameurs', size: 2 },
      { name: 'Paddle Attention', size: 4 },
    ],
  },
  {
    ...competition,
    name: words('Two wheels to spring', 'À vélo jusqu’au printemps'),
    instruction: words(
      'Start a team, or ride alone until somebody joins',
      'Formez une équipe, ou roulez en solitaire en attendant',
    ),
    picture: 'road',
    entity: 'group',
    subentity: 'userTeam',
    start: -3,
    days: 24,
    minTeamMembers: 2,
    maxTeamMembers: 4,
    counts: [{ activity: 'Cycling', unit: 'km' }],
    teams: [
      { name: 'Lone Rider', hasMember: true },
      { name: 'Chain Reaction', size: 4 },
      { name: 'Les Rayons libres', size: 3 },
    ],
  },
  {
    ...competition,
    name: words('Autumn relay', 'Relais d’automne'),
    instruction: words('Every kilometre on foot counted', 'Chaque kilomètre à pied comptait'),
    picture: 'sunrise',
    entity: 'group',
    subentity: 'userTeam',
    start: -45,
    days: 28,
    minTeamMembers: 2,
    counts: [steps()],
    teams: [
      { name: 'Leaf Peepers', size: 4, hasMember: true },
      { name: 'Vent du nord', size: 5 },
      { name: 'Third Floor', size: 3 },
    ],
  },
  {
    ...competition,
    name: words('Dig, lift, swim', 'Bêcher, soulever, nager'),
    instruction: words(
      'Whatever you never do: the most minutes win',
      'Tout ce que vous ne faites jamais : le plus de minutes gagne',
    ),
    picture: 'sea',
    entity: 'company',
    start: -9,
    days: 20,
    share: 100,
    counts: [{ activity: 'Gardening' }, { activity: 'Weight training' }, { activity: 'Swimming' }],
  },
  {
    ...competition,
    name: words('Move a mountain', 'Déplacer une montagne'),
    instruction: words(
      'Start a team with the people you eat lunch with',
      'Formez une équipe avec vos compagnons de dîner',
    ),
    picture: 'hills',
    entity: 'group',
    subentity: 'userTeam',
    start: 1,
    days: 21,
    minTeamMembers: 2,
    maxTeamMembers: 5,
    isMember: false,
    invitedBy: 1,
    isTeamOpen: true,
    counts: [{ category: 'move' }],
    teams: [
      { name: 'Peak Performers', size: 3 },
      { name: 'Les Sherpas', size: 5 },
    ],
  },
  {
    isSolo: false,
    isPublic: true,
    type: 'competition',
    frequency: 'total',
    name: 'Lunch walk club',
    instruction: 'Whoever walks most between twelve and two chooses the café',
    picture: 'city',
    start: -2,
    days: 12,
    members: [],
    share: 6,
    isMember: false,
    invitedBy: 1,
    counts: [steps(), { activity: 'Walking meeting' }],
  },
  {
    isSolo: false,
    isPublic: true,
    type: 'competition',
    frequency: 'total',
    name: 'Tennis ladder',
    instruction: 'Most minutes on court before the tournament',
    picture: 'hills',
    start: -7,
    days: 30,
    share: 9,
    isCreator: true,
    counts: [{ activity: 'Tennis' }, { activity: 'Squash' }, { activity: 'Badminton' }],
  },
  {
    isSolo: false,
    isPublic: true,
    frequency: 'weekly',
    name: 'Un livre par mois',
    instruction: 'Lire deux heures par semaine',
    picture: 'lake',
    start: -1,
    days: 28,
    share: 7,
    isMember: false,
    counts: [{ activity: 'Reading', quantity: 120 }],
  },
];

/** So many that a list of them has several pages. */
const EARLIER_GOALS: ChallengePlan[] = Array.from({ length: 22 }, (_, index) => {
  const quantity = 4000 + 500 * (index % 9);
  return {
    isSolo: true,
    name: words(`Walk ${quantity} steps`, `Marcher ${quantity} pas`),
    picture: 'hills',
    frequency: 'daily',
    start: -14 - 4 * index,
    days: 7,
    isDismissed: true,
    counts: [steps(quantity)],
  };
});

/** The personal goals of the member whom the preview shows. */
export const PERSONAL_GOALS: ChallengePlan[] = [
  {
    isSolo: true,
    name: words('Walk 8,000 steps', 'Marcher 8 000 pas'),
    description: words('A little more than last month.', 'Un peu plus que le mois dernier.'),
    picture: 'hills',
    frequency: 'daily',
    start: -12,
    days: 28,
    recommendedGoalsId: 1,
    counts: [steps(8000)],
  },
  {
    isSolo: true,
    name: 'Relax with some yoga',
    instruction: words('Do yoga for an hour every week', 'Une heure de yoga par semaine'),
    picture: 'lake',
    frequency: 'weekly',
    start: -110,
    isRestarting: true,
    smartMode: true,
    recommendedGoalsId: 8,
    counts: [{ activity: 'Yoga', quantity: 60 }],
  },
  {
    isSolo: true,
    name: words('Sleep 7 hours', 'Dormir 7 heures'),
    picture: 'night',
    frequency: 'daily',
    start: -15,
    days: 14,
    recommendedGoalsId: 3,
    counts: [{ activity: 'Sleep', quantity: 7 }],
  },
  {
    isSolo: true,
    name: words('More greens', 'Plus de verdure'),
    picture: 'harvest',
    frequency: 'weekly',
    start: -50,
    days: 28,
    isDismissed: true,
    counts: [{ category: 'eat', quantity: 300 }],
  },
  {
    isSolo: true,
    name: words('Ride 100 kilometres', 'Rouler 100 kilomètres'),
    picture: 'road',
    frequency: 'total',
    start: -90,
    days: 30,
    isDismissed: true,
    counts: [{ activity: 'Cycling', unit: 'km', quantity: 100 }],
  },
  {
    isSolo: true,
    name: words('Read before sleep', 'Lire avant de dormir'),
    picture: 'night',
    frequency: 'weekly',
    start: -70,
    isRestarting: true,
    weeks: 3,
    isDismissed: true,
    counts: [{ activity: 'Reading', quantity: 90 }],
  },
  ...EARLIER_GOALS,
];
