const SIZE = 240;

const drawing = (shapes: string, width = SIZE) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${SIZE}">${shapes}</svg>`;
const fill = (path: string, color: string) => `<path d="${path}" fill="${color}"/>`;
const stroke = (path: string, color: string, width = 10) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const STAR = 'M120 62l17 37 40 5-30 27 8 40-35-20-35 20 8-40-30-27 40-5z';

/** What a badge shows, and its colour. */
const BADGES: Record<string, [color: string, shapes: (ink: string) => string]> = {
  bronze: ['#B9743A', (ink) => fill(STAR, ink)],
  silver: ['#8C97A6', (ink) => fill(STAR, ink)],
  gold: ['#D9A21B', (ink) => fill(STAR, ink)],
  platinum: ['#4C6A8A', (ink) => fill(STAR, ink)],
  steps: [
    '#2E92E9',
    (ink) =>
      fill(
        'M84 96a18 26 0 1 1 36 0c0 16-4 24-6 34H90c-2-10-6-18-6-34zM91 138h22a11 14 0 0 1-22 0z',
        ink,
      ) +
      fill(
        'M126 112a18 26 0 1 1 36 0c0 16-4 24-6 34h-24c-2-10-6-18-6-34zM133 154h22a11 14 0 0 1-22 0z',
        ink,
      ),
  ],
  calendar: [
    '#5E50A1',
    (ink) => stroke('M74 84h92v82H74zM74 108h92M96 70v22M144 70v22M98 138l16 14 28-28', ink, 9),
  ],
  compass: [
    '#009E8C',
    (ink) => stroke('M120 66a54 54 0 1 0 .1 0zM102 138l12-30 28-12-12 30z', ink, 9),
  ],
  heart: [
    '#C8475B',
    (ink) =>
      fill('M120 172C60 132 66 78 94 78c14 0 22 10 26 18 4-8 12-18 26-18 28 0 34 54-26 94z', ink),
  ],
  flame: [
    '#E0762F',
    (ink) =>
      fill(
        'M122 60c8 30 42 42 42 76a44 44 0 0 1-88 0c0-20 12-30 18-44 8 6 10 14 12 20 12-12 18-30 16-52z',
        ink,
      ),
  ],
  leaf: [
    '#4C8F63',
    (ink) =>
      fill('M76 164c-8-62 32-92 92-88 2 60-28 98-78 80z', ink) +
      stroke('M72 172c16-32 38-52 62-66', '#ffffff88', 6),
  ],
};

function drawBadge(name: string): string | undefined {
  const [, kind = '', locked] = /^badge-([a-z]+)(-locked)?$/.exec(name) ?? [];
  const badge = BADGES[kind];
  if (!badge) return undefined;
  const color = locked ? '#C3C8D0' : badge[0];
  return drawing(
    fill('M76 150l-22 78 36-14 22 26 16-78zM164 150l22 78-36-14-22 26-16-78z', `${color}AA`) +
      `<circle cx="120" cy="118" r="104" fill="${color}"/>` +
      `<circle cx="120" cy="118" r="88" fill="none" stroke="#FFFFFF" stroke-width="5" opacity=".55"/>` +
      badge[1]('#FFFFFF'),
  );
}

const LOGOS = ['#1F6F8B', '#C2410C', '#3F7D56', '#7A5195', '#A43F5C', '#33424F', '#B7791F'];

/** A company's mark: its first letter. */
function drawMark(name: string): string | undefined {
  const [, letter, index] = /^partner-([a-z])(\d)$/.exec(name) ?? [];
  if (!letter) return undefined;
  const color = LOGOS[Number(index) % LOGOS.length]!;
  return drawing(
    `<rect x="14" y="14" width="212" height="212" rx="44" fill="${color}"/>` +
      `<circle cx="176" cy="64" r="22" fill="#FFFFFF" opacity=".35"/>` +
      `<text x="112" y="168" text-anchor="middle" font-family="DM Sans, Arial, sans-serif" font-size="140" font-weight="700" fill="#FFFFFF">${letter.toUpperCase()}</text>`,
  );
}

const PRODUCTS: Record<string, string> = {
  card:
    '<rect x="34" y="70" width="172" height="108" rx="14" fill="#1F6F8B"/>' +
    '<rect x="34" y="96" width="172" height="20" fill="#F6C945"/>' +
    fill('M108 116h24v62h-24z', '#F6C945') +
    stroke('M120 96c-34-34-44 0-4 0M120 96c34-34 44 0 4 0', '#F6C945', 8),
  bottle:
    fill(
      'M98 52h44v22c18 8 24 20 24 40v74c0 10-6 14-14 14H88c-8 0-14-4-14-14v-74c0-20 6-32 24-40z',
      '#3F7D56',
    ) +
    '<rect x="96" y="34" width="48" height="22" rx="5" fill="#33424F"/>' +
    stroke('M92 122v52', '#FFFFFF88', 8),
  mat:
    fill('M48 92h120a34 34 0 0 1 0 68H48z', '#7A5195') +
    '<circle cx="168" cy="126" r="34" fill="#5F3E78"/><circle cx="168" cy="126" r="16" fill="#D9C5E8"/>',
  bag:
    fill('M66 102c0-44 108-44 108 0v88c0 8-6 12-12 12H78c-6 0-12-4-12-12z', '#C2410C') +
    fill('M82 140h76v46H82z', '#9A3412') +
    stroke('M98 72c0-30 44-30 44 0', '#33424F', 9),
  mug:
    fill('M64 82h96v86c0 16-10 24-24 24H88c-14 0-24-8-24-24z', '#2F6B8F') +
    stroke('M160 102c36-4 36 52 0 50', '#2F6B8F', 12) +
    stroke('M96 64c-6-14 10-18 2-32M126 64c-6-14 10-18 2-32', '#9AA5B1', 6),
  bowl:
    '<circle cx="92" cy="98" r="26" fill="#7BB661"/><circle cx="138" cy="94" r="30" fill="#4C8F63"/><circle cx="116" cy="104" r="18" fill="#D9483B"/>' +
    fill('M44 108h152c0 48-30 76-76 76s-76-28-76-76z', '#E7C38F'),
  plant:
    fill(
      'M118 118C70 112 62 70 66 50c36 2 58 24 52 68zM122 108c0-38 26-58 58-58 2 36-20 58-58 58z',
      '#4C8F63',
    ) +
    stroke('M120 150v-42', '#3F7D56', 7) +
    fill('M78 142h84l-12 58H90z', '#B6653B'),
};

/** What the store sells, on a pale ground. */
function drawProduct(name: string): string | undefined {
  const [, kind = ''] = /^product-([a-z]+)$/.exec(name) ?? [];
  const shapes = PRODUCTS[kind];
  return shapes && drawing(`<rect width="${SIZE}" height="${SIZE}" fill="#EEF3F5"/>${shapes}`);
}

/** A badge, a partner's logo or a product by its name; nothing when there is none of that name. */
export const drawRewardPicture = (name: string): string | undefined =>
  drawBadge(name) ?? drawMark(name) ?? drawProduct(name);
