const GOLD = '#FFCB3D';
const INK = '#5B3A00';

const face = (features: string) =>
  `<circle cx="50" cy="50" r="44" fill="${GOLD}"/><circle cx="50" cy="50" r="44" fill="none" stroke="#F0A81E" stroke-width="4"/>${features}`;
const eyes = `<circle cx="35" cy="42" r="6" fill="${INK}"/><circle cx="65" cy="42" r="6" fill="${INK}"/>`;
const stroke = (path: string) =>
  `<path d="${path}" fill="none" stroke="${INK}" stroke-width="6" stroke-linecap="round"/>`;

const HEART = 'M50 86C18 62 8 46 8 31a21 21 0 0 1 42 -7a21 21 0 0 1 42 7c0 15 -10 31 -42 55z';

interface Emoji {
  id: number;
  slug: string;
  isActive: boolean;
  svg: string;
}

/** The reactions that members can choose from, and one that is no longer offered. */
export const EMOJIS: Emoji[] = [
  {
    id: 1,
    slug: 'love',
    isActive: true,
    svg: `<path d="${HEART}" fill="#E8364F"/><path d="M24 28a10 10 0 0 1 10 -9" fill="none" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" opacity="0.7"/>`,
  },
  {
    id: 2,
    slug: 'smile',
    isActive: true,
    svg: face(eyes + stroke('M28 58c8 18 36 18 44 0')),
  },
  {
    id: 3,
    slug: 'strong',
    isActive: true,
    svg: '<rect x="26" y="44" width="48" height="12" fill="#8A94A3"/><rect x="14" y="24" width="16" height="52" rx="5" fill="#2E5FA8"/><rect x="70" y="24" width="16" height="52" rx="5" fill="#2E5FA8"/><rect x="4" y="34" width="12" height="32" rx="4" fill="#4B83D6"/><rect x="84" y="34" width="12" height="32" rx="4" fill="#4B83D6"/>',
  },
  {
    id: 4,
    slug: 'fire',
    isActive: true,
    svg: '<path d="M52 4c6 20 32 30 32 58a34 34 0 0 1 -68 0c0 -14 8 -22 14 -32c2 8 6 12 10 12c-2 -16 2 -28 12 -38z" fill="#F26A21"/><path d="M50 46c4 10 16 14 16 28a16 16 0 0 1 -32 0c0 -10 10 -16 16 -28z" fill="#FFCB3D"/>',
  },
  {
    id: 5,
    slug: 'cheer',
    isActive: true,
    svg: `<path d="M50 6l13 28l31 4l-23 21l6 31l-27 -15l-27 15l6 -31l-23 -21l31 -4z" fill="${GOLD}" stroke="#F0A81E" stroke-width="4" stroke-linejoin="round"/>`,
  },
  {
    id: 6,
    slug: 'sad',
    isActive: false,
    svg: face(eyes + stroke('M30 70c8 -14 32 -14 40 0')),
  },
];

export const drawEmoji = ({ svg }: Emoji): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${svg}</svg>`;
