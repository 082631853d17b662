import { unitNamed, type Unit, type Words } from './activities';

export interface DevicePlan {
  id: number;
  /** The name by which the app knows the phones' own platforms. */
  vendor: string;
  name: string;
  color: string;
  description: Words;
  categories: Words[];
  /** What it records on a usual day. */
  records: { unit: Unit; quantity: number }[];
  /** How its page ends: with a link to the app, or with one to a page of ours that tells the outcome. */
  returnsBy: 'link' | 'page';
}

const WEARABLE = { en: 'Wearables', fr: 'Dispositifs portables' };
const APP = { en: 'Apps', fr: 'Applications' };
const PHONE = { en: 'Phone', fr: 'Téléphone' };

const records = (text: string) =>
  text.split(', ').map((entry) => {
    const [name = '', quantity] = entry.split(' = ');
    const [activity, unit] = name.split('/');
    return { unit: unitNamed(activity!, unit), quantity: Number(quantity) };
  });

const band = {
  en: 'Counts your steps and active minutes, and follows your sleep.',
  fr: 'Compte vos pas et vos minutes actives, et suit votre sommeil.',
};
const watch = {
  en: 'Records your workouts, steps and sleep from your wrist.',
  fr: 'Enregistre vos entraînements, vos pas et votre sommeil à votre poignet.',
};
const DAY = 'Walking/steps = 7200, Active minutes = 26, Sleep = 7.5';

/** Everything that a programme offers to connect. */
export const DEVICES: DevicePlan[] = (
  [
    [
      1,
      'healthKit',
      'Apple Health',
      '#EF5A78',
      {
        en: 'Collects what your iPhone, your watch and your apps record.',
        fr: 'Réunit ce qu’enregistrent votre iPhone, votre montre et vos applications.',
      },
      [PHONE],
      `${DAY}, Running/min = 30, Yoga = 30, Meditation = 10, Water = 6`,
    ],
    [
      2,
      'googlefit',
      'Google Fit',
      '#4C92F0',
      {
        en: 'Collects what your Android phone and your apps record.',
        fr: 'Réunit ce qu’enregistrent votre téléphone Android et vos applications.',
      },
      [PHONE],
      'Walking/steps = 6900, Active minutes = 22, Running/min = 20',
    ],
    [7, 'stride', 'Stride Band', '#1D9C5B', band, [WEARABLE], DAY],
    [11, 'norvik', 'Norvik Watch', '#26415E', watch, [WEARABLE], `${DAY}, Running/min = 25`],
    [12, 'tikka', 'Tikka Ring', '#8C6A3F', band, [WEARABLE], 'Sleep = 7.25, Active minutes = 18'],
    [13, 'pulsa', 'Pulsa Watch', '#C8475B', watch, [WEARABLE], `${DAY}, Tennis = 45`],
    [
      14,
      'velora',
      'Velora',
      '#E0762F',
      { en: 'Follows your rides by bicycle.', fr: 'Suit vos sorties à vélo.' },
      [APP],
      'Cycling/km = 12',
    ],
    [
      15,
      'laufer',
      'Laufer',
      '#5E50A1',
      { en: 'Follows your runs and hikes.', fr: 'Suit vos courses et vos randonnées.' },
      [APP],
      'Running/km = 5, Hiking/km = 3',
    ],
    [
      16,
      'stillwater',
      'Stillwater',
      '#009E8C',
      { en: 'Guides your meditations.', fr: 'Guide vos méditations.' },
      [APP],
      'Meditation = 12, Breathing exercises = 5',
    ],
    [
      17,
      'somna',
      'Somna Sleep Mat',
      '#3B4D8F',
      {
        en: 'Follows your sleep from under your mattress.',
        fr: 'Suit votre sommeil sous le matelas.',
      },
      [{ en: 'At home', fr: 'À la maison' }],
      'Sleep = 7.75',
    ],
    [
      18,
      'rowla',
      'Rowla Rower',
      '#456B3C',
      { en: 'Sends what you row.', fr: 'Envoie vos séances de rameur.' },
      [{ en: 'At home', fr: 'À la maison' }],
      'Rowing machine/min = 20',
    ],
    [
      19,
      'glugg',
      'Glugg Bottle',
      '#2E92E9',
      { en: 'Counts the water that you drink.', fr: 'Compte l’eau que vous buvez.' },
      [{ en: 'At home', fr: 'À la maison' }, APP],
      'Water = 7',
    ],
  ] as [number, string, string, string, Words, Words[], string][]
).map(([id, vendor, name, color, description, categories, recorded], index) => ({
  id,
  vendor,
  name,
  color,
  description,
  categories,
  records: records(recorded),
  returnsBy: index % 2 ? 'link' : 'page',
}));

/** A device's picture, by the name "device-" and its vendor. */
export function drawDevice(name: string): string | undefined {
  const device = DEVICES.find(({ vendor }) => name === `device-${vendor}`);
  if (!device) return undefined;
  const initials = device.name.slice(0, 1);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96"><rect width="96" height="96" rx="22" fill="${device.color}"/><circle cx="74" cy="22" r="7" fill="#ffffff55"/><text x="48" y="65" font-family="DM Sans" font-size="48" font-weight="700" fill="#fff" text-anchor="middle">${initials}</text></svg>`;
}
