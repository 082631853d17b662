import type { Words } from './activities';

export interface EventPlan {
  name: Words;
  /** A scene of data/scenes.ts, or "". */
  picture: string;
  /** How many of a hundred people take part. */
  share?: number;
  /** Exactly so many people take part, some of whom hide. */
  size?: number;
  /** From today on. */
  days: number;
  hour: number;
  minute?: number;
  /** How long it goes on. */
  hours?: number;
  /** HTML. */
  description?: Words;
  /** A place's name, and where that is. */
  place?: string;
  address?: string;
  points?: number;
  isPrivate?: boolean;
  /** The employer's own. */
  isCompany?: boolean;
  /** For the demo member's place of work, two others, and one department alone. */
  isLocal?: boolean;
  /** Nobody else can join. */
  isFull?: boolean;
}

/** The first four are those that the feeds tell of. */
const FIRST: EventPlan[] = [
  {
    name: { en: 'Harbour Walk', fr: 'Marche au port' },
    picture: 'sea',
    share: 14,
    days: 5,
    hour: 15,
    place: 'Pier 6',
    address: '145 Queens Quay West',
    points: 50,
    description: {
      en: 'An easy hour along the water.<br />Bring a <strong>windbreaker</strong>; the route is on <a href="https://example.com/harbour">our map</a>.',
      fr: 'Une heure tranquille au bord de l’eau.<br />Prenez un <strong>coupe-vent</strong>; le trajet est sur <a href="https://example.com/harbour">notre carte</a>.',
    },
  },
  {
    name: { en: 'Sleep Well: a talk', fr: 'Bien dormir : conférence' },
    picture: 'night',
    share: 27,
    days: 9,
    hour: 12,
    minute: 30,
    isCompany: true,
    address: 'Auditorium, 2nd floor',
  },
  {
    name: { en: 'Breakfast on the Terrace', fr: 'Petit-déjeuner sur la terrasse' },
    picture: 'sunrise',
    share: 9,
    days: -2,
    hour: 8,
    points: 20,
  },
  {
    name: { en: 'Family Day at the Lake', fr: 'Journée en famille au lac' },
    picture: 'lake',
    share: 0,
    days: 20,
    hour: 10,
    hours: 7,
  },
];

const SPECIAL: EventPlan[] = [
  {
    name: { en: 'Hut-to-hut Hike', fr: 'Randonnée de refuge en refuge' },
    picture: 'hills',
    share: 6,
    days: 12,
    hour: 9,
    hours: 32,
    points: 1500,
    place: 'Old Mill trailhead',
    address: 'Bruce Trail, kilometre 31',
  },
  {
    name: { en: 'Pottery Evening', fr: 'Soirée poterie' },
    picture: 'harvest',
    share: 5,
    days: 3,
    hour: 18,
    isFull: true,
  },
  {
    name: { en: 'Wellness Fair', fr: 'Foire du mieux-être' },
    picture: 'city',
    share: 22,
    days: 0,
    hour: 0,
    hours: 24,
    isCompany: true,
  },
  { name: { en: 'Quiet Hour', fr: 'Heure de silence' }, picture: '', share: 4, days: 4, hour: 13 },
  {
    name: { en: 'Standing Desk Clinic', fr: 'Clinique du bureau debout' },
    picture: 'bridge',
    share: 8,
    days: 6,
    hour: 10,
    isCompany: true,
    isLocal: true,
    points: 30,
  },
  {
    name: { en: 'Autumn Relay', fr: 'Relais d’automne' },
    picture: 'road',
    size: 25,
    days: 7,
    hour: 17,
    minute: 30,
    address: 'High Park, north gate',
  },
  {
    name: { en: 'Book Swap Supper', fr: 'Souper d’échange de livres' },
    picture: 'night',
    share: 3,
    days: 11,
    hour: 19,
    isPrivate: true,
  },
];

/** Further events: English name = French name, the scene of their picture. */
const MORE = `
Sunrise Yoga = Yoga à l’aube: sunrise; Stair Climb = Montée d’escaliers: city; Salad Workshop = Atelier salades: harvest
Lake Paddle = Sortie en kayak: lake; Night Run = Course de nuit: night; Bike Tune-up = Mise au point de vélos: road
Breathing Class = Cours de respiration: sea; Soup Day = Jour de la soupe: harvest; Photo Ramble = Balade photo: bridge
City Orienteering = Course d’orientation en ville: city; Stretch Break = Pause étirements: bridge; Trail Clean-up = Corvée des sentiers: hills
Tea Tasting = Dégustation de thés: lake; First Aid Basics = Premiers soins: city; Ice Skating = Patinage: water
Board Game Lunch = Midi jeux de société: night; Posture Check = Bilan de posture: city; Gratitude Circle = Cercle de gratitude: sunrise
Morning Swim = Nage du matin: water; Dance Hour = Heure de danse: night; Herb Garden = Jardin d’herbes: harvest
Stargazing = Soirée des étoiles: night; Long Table Dinner = Souper à la grande table: harvest; Riverside Run = Course à la rivière: water
Knitting Bee = Cercle de tricot: lake; Snowshoe Tour = Sortie en raquettes: hills; Meditation Intro = Initiation à la méditation: sea
Badminton Night = Soirée badminton: city; Smoothie Bar = Bar à smoothies: harvest; Choir Rehearsal = Répétition de chorale: bridge
Walk & Talk = Marcher et parler: road; Blood Drive = Collecte de sang: city; Beach Volleyball = Volleyball de plage: sea
Back Health = Santé du dos: bridge; Kite Afternoon = Après-midi cerfs-volants: hills; Juggling Lesson = Cours de jonglerie: sunrise
Screen-free Picnic = Pique-nique sans écran: lake; Ten Thousand Steps = Dix mille pas: road; Vegetable Curry = Cari de légumes: harvest
Canal Tour = Tour du canal: water; Tai Chi = Tai-chi: sunrise; Budget Basics = Bases du budget: city
Forest Bathing = Bain de forêt: hills; Rooftop Beekeeping = Abeilles sur le toit: harvest; Lunchtime Concert = Concert du midi: bridge
New Year Stretch = Étirements du nouvel an: sunrise; Table Tennis Cup = Coupe de tennis de table: city; Sketching Walk = Balade croquis: bridge
Car-free Friday = Vendredi sans auto: road
`;

export const EVENTS: EventPlan[] = [
  ...FIRST,
  ...SPECIAL,
  ...MORE.trim()
    .split(/[;\n]/)
    .map((line, index): EventPlan => {
      const [, en, fr, picture] = /^\s*(.+?) = (.+): (\w+)$/.exec(line)!;
      // One in six is over.
      const days = index % 6 === 5 ? -3 - index : 2 + index;
      return {
        name: { en: en!, fr: fr! },
        picture: picture!,
        share: 2 + ((index * 5) % 19),
        days,
        hour: 8 + ((index * 3) % 11),
        minute: index % 2 ? 30 : 0,
        points: index % 4 ? 0 : 25,
      };
    }),
];
