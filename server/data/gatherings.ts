import type { Words } from './activities';

interface Plan {
  name: Words;
  /** A scene of data/scenes.ts. */
  picture: string;
  /** How many of a hundred people take part. */
  share: number;
}

export interface CommunityPlan extends Plan {
  description?: Words;
  isPrivate?: boolean;
  /** Has the older field for its picture alone. */
  hasOldPicture?: boolean;
  /** Exactly so many people belong to it. */
  size?: number;
}

/** Further communities: English name = French name, the scene of their picture. */
const MORE = `
Morning Yoga = Yoga du matin: sunrise; Trail Friends = Amis des sentiers: hills; Open-water Swimmers = Nage en eau libre: sea
Stair Climbers = Grimpeurs d’escaliers: city; Book Club = Club de lecture: night; Sunday Bakers = Boulangers du dimanche: harvest
Kitchen Gardeners = Jardiniers cuisiniers: harvest; Tea & Talk = Thé et papotage: lake; Early Birds = Lève-tôt: sunrise
Night Owls = Oiseaux de nuit: night; Dog Walkers = Promeneurs de chiens: road; Photo Walks = Balades photo: bridge
Board Games = Jeux de société: city; Choir = Chorale: lake; Knitters = Tricot: night; Winter Sports = Sports d’hiver: hills
Kayak Crew = Équipe de kayak: water; Badminton = Badminton: city; Lunch Stretch = Étirements du midi: bridge
Water First = L’eau d’abord: water; Less Sugar = Moins de sucre: harvest; Screen-free Evenings = Soirées sans écran: night
Journaling = Journal intime: lake; Breathing Breaks = Pauses respiration: sea; Table Tennis = Tennis de table: city
Saturday Runners = Coureurs du samedi: road; Commuters on Foot = Piétons du matin: bridge; Birdwatchers = Ornithologues: hills
Language Café = Café des langues: city; Volunteers = Bénévoles: harvest; Caregivers = Proches aidants: sunrise
Newcomers = Nouveaux venus: bridge
`;

/** The first five are those that the feeds tell of. */
export const COMMUNITIES: CommunityPlan[] = [
  { name: { en: 'Lunchtime Runners', fr: 'Course du midi' }, picture: 'road', share: 18 },
  { name: { en: 'Plant-based Cooks', fr: 'Cuisine végétale' }, picture: 'harvest', share: 11 },
  { name: { en: 'Quiet Minutes', fr: 'Minutes de silence' }, picture: 'lake', share: 24 },
  { name: { en: 'Bike to Work', fr: 'Au travail à vélo' }, picture: 'city', share: 31 },
  { name: { en: 'New Parents', fr: 'Nouveaux parents' }, picture: 'sunrise', share: 6 },
  {
    name: { en: 'Marathon Plan', fr: 'Plan marathon' },
    picture: 'road',
    share: 0,
    size: 25,
    description: {
      en: 'Sixteen weeks to the start line.<br />Bring good shoes & good company.',
      fr: 'Seize semaines jusqu’au départ.<br />Apportez de bonnes chaussures et de la bonne compagnie.',
    },
  },
  {
    name: { en: 'Old Mill Hikers', fr: 'Randonneurs du moulin' },
    picture: 'hills',
    share: 7,
    hasOldPicture: true,
  },
  {
    name: { en: 'Migraine Circle', fr: 'Cercle migraine' },
    picture: 'night',
    share: 3,
    isPrivate: true,
  },
  ...MORE.trim()
    .split(/[;\n]/)
    .map((line, index) => {
      const [, en, fr, picture] = /^\s*(.+?) = (.+): (\w+)$/.exec(line)!;
      return { name: { en: en!, fr: fr! }, picture: picture!, share: 2 + ((index * 7) % 23) };
    }),
];

/** Its people have closed it; its announcement still stands in the feed. */
export const CLOSED_COMMUNITY: Plan = {
  name: { en: 'Winter Swimmers', fr: 'Nage hivernale' },
  picture: 'sea',
  share: 0,
};
