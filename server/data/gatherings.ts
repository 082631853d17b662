import type { Words } from './activities';

interface Plan {
  name: Words;
  /** A scene of data/scenes.ts. */
  picture: string;
  /** How many of a hundred people take part. */
  share: number;
}

export const COMMUNITIES: Plan[] = [
  { name: { en: 'Lunchtime Runners', fr: 'Course du midi' }, picture: 'road', share: 18 },
  { name: { en: 'Plant-based Cooks', fr: 'Cuisine végétale' }, picture: 'harvest', share: 11 },
  { name: { en: 'Quiet Minutes', fr: 'Minutes de silence' }, picture: 'lake', share: 24 },
  { name: { en: 'Bike to Work', fr: 'Au travail à vélo' }, picture: 'city', share: 31 },
  { name: { en: 'New Parents', fr: 'Nouveaux parents' }, picture: 'sunrise', share: 6 },
];

/** Its people have closed it; its announcement still stands in the feed. */
export const CLOSED_COMMUNITY: Plan = {
  name: { en: 'Winter Swimmers', fr: 'Nage hivernale' },
  picture: 'sea',
  share: 0,
};

export const EVENTS: (Plan & { days: number; hour: number; minute?: number })[] = [
  {
    name: { en: 'Harbour Walk', fr: 'Marche au port' },
    picture: 'sea',
    share: 14,
    days: 5,
    hour: 15,
  },
  {
    name: { en: 'Sleep Well: a talk', fr: 'Bien dormir : conférence' },
    picture: 'night',
    share: 27,
    days: 9,
    hour: 12,
    minute: 30,
  },
  {
    name: { en: 'Breakfast on the Terrace', fr: 'Petit-déjeuner sur la terrasse' },
    picture: 'sunrise',
    share: 9,
    days: -2,
    hour: 8,
  },
  {
    name: { en: 'Family Day at the Lake', fr: 'Journée en famille au lac' },
    picture: 'lake',
    share: 0,
    days: 20,
    hour: 10,
  },
];
