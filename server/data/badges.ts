import type { Words } from './activities';
import { INSURED } from './companies';

export interface BadgePlan {
  id: number;
  slug: string;
  name: Words;
  instruction: Words;
  /** What its picture shows. */
  symbol: string;
  /** Credits for each award. */
  reward: number;
  /** How often it can be won; "none" means once. */
  frequency: 'week' | 'month' | 'none';
  /** What is counted within the period, and how much of it wins the badge. */
  counts: 'points' | 'days' | 'activities' | 'task';
  goal: number;
  /** The slug of the task that wins it. */
  task?: string;
}

const words = (en: string, fr: string): Words => ({ en, fr });

export interface LevelPlan {
  level: number;
  name: Words;
  /** What its picture shows. */
  symbol: string;
  /** Points of a week. */
  score: number;
  reward?: number;
}

/** The highest one is for the honour alone. */
export const LEVELS: LevelPlan[] = [
  { level: 1, name: words('Bronze', 'Bronze'), symbol: 'bronze', score: 500, reward: 2 },
  { level: 2, name: words('Silver', 'Argent'), symbol: 'silver', score: 1200, reward: 3 },
  { level: 3, name: words('Gold', 'Or'), symbol: 'gold', score: 2000, reward: 5 },
  { level: 4, name: words('Platinum', 'Platine'), symbol: 'platinum', score: 3500 },
];

const levelBadges = LEVELS.flatMap(({ level, name, symbol, score, reward }): BadgePlan[] =>
  reward
    ? [
        {
          id: level,
          slug: `tavlin-${symbol}levelunlocked`,
          name,
          instruction: words(
            `Earn ${score} points in a week`,
            `Gagnez ${score} points en une semaine`,
          ),
          symbol,
          reward,
          frequency: 'week',
          counts: 'points',
          goal: score,
        },
      ]
    : [],
);

export const BADGES: BadgePlan[] = [
  ...levelBadges,
  {
    id: 11,
    slug: 'first-activity',
    name: words('First step', 'Premier pas'),
    instruction: words('Track your first activity', 'Enregistrez votre première activité'),
    symbol: 'steps',
    reward: 5,
    frequency: 'none',
    counts: 'activities',
    goal: 1,
  },
  {
    id: 12,
    slug: 'month-of-movement',
    name: words('Month of movement', 'Mois en mouvement'),
    instruction: words('Be active on 12 days of a month', 'Soyez actif 12 jours du mois'),
    symbol: 'calendar',
    reward: 10,
    frequency: 'month',
    counts: 'days',
    goal: 12,
  },
  {
    id: 13,
    slug: 'explorer',
    name: words('Explorer', 'Exploration'),
    instruction: words('Try ten different activities', 'Essayez dix activités différentes'),
    symbol: 'compass',
    reward: 0,
    frequency: 'none',
    counts: 'activities',
    goal: 10,
  },
  {
    id: 14,
    slug: 'half-year-hero',
    name: words('A hundred good days', 'Cent bonnes journées'),
    instruction: words('Be active on 100 days', 'Soyez actif pendant 100 jours'),
    symbol: 'heart',
    reward: 25,
    frequency: 'none',
    counts: 'days',
    goal: 100,
  },
  {
    id: 15,
    slug: 'on-fire',
    name: words('On fire', 'En feu'),
    instruction: words('Earn 60,000 points', 'Gagnez 60 000 points'),
    symbol: 'flame',
    reward: 40,
    frequency: 'none',
    counts: 'points',
    goal: 60000,
  },
];

/** What the insurer pays its people for once, by the slugs that the app knows. */
const INSURERS_BADGES: BadgePlan[] = (
  [
    [16, 'registerdevice', 'Connected', 'Connexion', 'compass', 20, 'apps_devices'],
    [17, 'chooseinterest', 'Personal touch', 'Touche personnelle', 'heart', 10, 'interests'],
    [18, 'health-survey-complete', 'Self-aware', 'Bilan fait', 'leaf', 50, 'health_survey'],
    [19, 'joinrecommendedgoal', 'First goal', 'Premier objectif', 'flame', 15, 'recommended_goals'],
  ] as const
).map(([id, slug, en, fr, symbol, reward, task]) => ({
  id,
  slug,
  name: words(en, fr),
  instruction: words('One of your first steps', 'L’une de vos premières étapes'),
  symbol,
  reward,
  frequency: 'none',
  counts: 'task',
  goal: 1,
  task,
}));

export const badgesFor = (program: string): BadgePlan[] =>
  INSURED.includes(program) ? [...BADGES, ...INSURERS_BADGES] : BADGES;

/** Badges to come: one before the year ends, one in the next. */
export const UPCOMING: (BadgePlan & { isNextYear: boolean })[] = [
  {
    id: 21,
    slug: 'winter-walker',
    name: words('Fresh air', 'Grand air'),
    instruction: words('Walk outside on five days', 'Marchez dehors pendant cinq jours'),
    symbol: 'leaf',
    reward: 8,
    frequency: 'none',
    counts: 'days',
    goal: 5,
    isNextYear: false,
  },
  {
    id: 22,
    slug: 'new-year-new-habit',
    name: words('New year, new habit', 'Nouvelle année, nouvelle habitude'),
    instruction: words('Be active on 20 days in January', 'Soyez actif 20 jours en janvier'),
    symbol: 'calendar',
    reward: 15,
    frequency: 'none',
    counts: 'days',
    goal: 20,
    isNextYear: true,
  },
];
