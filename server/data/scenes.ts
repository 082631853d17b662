const WIDTH = 800;
const HEIGHT = 450;

const sky = (top: string, bottom: string) =>
  `<defs><linearGradient id="s" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#s)"/>`;
const disc = (x: number, y: number, radius: number, color: string, opacity = 1) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}" opacity="${opacity}"/>`;
const shape = (path: string, color: string) => `<path d="${path}" fill="${color}"/>`;
const line = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

/** A ridge of hills across the picture, from its height at the left edge on. */
const hills = (y: number, swing: number, color: string) =>
  shape(
    `M0 ${y}C120 ${y - swing} 220 ${y - swing} 340 ${y}S560 ${y + swing * 0.7} 800 ${y - swing * 0.6}V450H0Z`,
    color,
  );
const tree = (x: number, y: number, size: number, color = '#2F6B4F') =>
  shape(`M${x} ${y - size}l${size * 0.42} ${size}h${-size * 0.84}z`, color) +
  shape(`M${x - 3} ${y}h6v${size * 0.18}h-6z`, '#6B4A32');
const cloud = (x: number, y: number, size: number) =>
  disc(x, y, size, '#FFFFFF', 0.85) +
  disc(x + size, y + size * 0.25, size * 0.75, '#FFFFFF', 0.85) +
  disc(x - size, y + size * 0.3, size * 0.7, '#FFFFFF', 0.85);
const tower = (x: number, y: number, width: number, color: string) => {
  const windows = Array.from({ length: Math.floor((400 - y) / 34) }, (_, row) =>
    [0.22, 0.6].map(
      (at) =>
        `<rect x="${x + width * at}" y="${y + 16 + row * 34}" width="${width * 0.18}" height="16" fill="#FFE7A8" opacity="${(row + x) % 3 ? 0.9 : 0.35}"/>`,
    ),
  );
  return `<rect x="${x}" y="${y}" width="${width}" height="${450 - y}" fill="${color}"/>${windows.flat().join('')}`;
};
const stars = [40, 130, 210, 300, 390, 470, 640, 720, 770]
  .map((x, index) => disc(x, 40 + ((index * 67) % 150), 2 + (index % 2), '#FFFFFF', 0.8))
  .join('');
const waves = (y: number, color: string) =>
  line(`M0 ${y}q40 -14 80 0t80 0t80 0t80 0t80 0t80 0t80 0t80 0t80 0t80 0`, color, 5);

const SCENES: Record<string, string> = {
  hills:
    sky('#9FD3EE', '#EAF6E4') +
    disc(640, 100, 46, '#FFD66B') +
    cloud(200, 95, 26) +
    hills(260, 70, '#9CCB9A') +
    hills(320, 46, '#6FAE7C') +
    hills(380, 30, '#4C8F63') +
    line('M400 450C430 400 350 380 400 340S440 310 425 292', '#F3E3BF', 16) +
    tree(130, 372, 70) +
    tree(178, 380, 52) +
    tree(660, 366, 62),
  water:
    sky('#D9F1F7', '#A9DCEB') +
    shape('M300 90h200l-24 290q-2 20 -22 20h-108q-20 0 -22 -20z', '#FFFFFF') +
    shape('M312 190q44 -20 88 0t88 0l-15 188q-1 12 -14 12h-118q-13 0 -14 -12z', '#5FB9DA') +
    disc(370, 270, 9, '#D9F1F7') +
    disc(420, 310, 6, '#D9F1F7') +
    disc(440, 240, 7, '#D9F1F7') +
    shape('M470 60a60 60 0 0 1 76 76z', '#F6C945') +
    shape('M150 210c30 50 38 66 38 84a38 38 0 0 1 -76 0c0 -18 8 -34 38 -84z', '#7CC8E4') +
    shape('M650 190c22 38 28 50 28 64a28 28 0 0 1 -56 0c0 -14 6 -26 28 -64z', '#7CC8E4'),
  bridge:
    sky('#F9CFA6', '#FCEBD3') +
    disc(400, 230, 70, '#F08A5D', 0.9) +
    hills(300, 30, '#C98B74') +
    `<rect y="340" width="800" height="110" fill="#5B8FA8"/>` +
    waves(380, '#7FB0C4') +
    waves(418, '#7FB0C4') +
    `<rect y="318" width="800" height="14" fill="#8C3B32"/>` +
    `<rect x="190" y="130" width="18" height="250" fill="#A9493E"/><rect x="592" y="130" width="18" height="250" fill="#A9493E"/>` +
    line('M0 250Q110 300 199 134Q400 440 601 134Q690 300 800 250', '#A9493E', 7) +
    [250, 300, 350, 400, 450, 500, 550]
      .map((x) => ({ x, at: (x - 199) / 402 }))
      .map(({ x, at }) => line(`M${x} ${134 + 612 * at * (1 - at)}V320`, '#A9493E', 3))
      .join(''),
  city:
    sky('#BFD7EA', '#FBE9D7') +
    disc(150, 110, 40, '#FFD9A0') +
    tower(60, 200, 90, '#6D88A5') +
    tower(160, 130, 74, '#52708F') +
    tower(250, 230, 110, '#7F99B3') +
    tower(380, 90, 84, '#3F5B78') +
    tower(480, 190, 100, '#6D88A5') +
    tower(600, 140, 80, '#52708F') +
    tower(695, 240, 90, '#7F99B3') +
    `<rect y="412" width="800" height="38" fill="#34495E"/>` +
    line('M30 431H770', '#F6E3B4', 4),
  night:
    sky('#232A5C', '#6C6BB0') +
    stars +
    shape('M610 66a56 56 0 1 0 42 84a48 48 0 0 1 -42 -84z', '#FBEFC8') +
    hills(320, 46, '#3A3F7A') +
    hills(380, 30, '#272C5C') +
    shape('M250 366h92v-46l-46 -36l-46 36z', '#171B40') +
    `<rect x="282" y="326" width="28" height="24" fill="#FFD77A"/>` +
    tree(420, 372, 66, '#1D2350') +
    tree(180, 376, 48, '#1D2350'),
  harvest:
    sky('#FDF3DC', '#F8DDAF') +
    `<ellipse cx="400" cy="330" rx="270" ry="70" fill="#C98F55"/>` +
    disc(280, 250, 62, '#D9483B') +
    disc(392, 232, 70, '#F2A33A') +
    disc(510, 256, 58, '#7BB661') +
    disc(338, 296, 40, '#7A4B94') +
    disc(456, 300, 42, '#F6D04D') +
    line('M280 190q4 -22 22 -30', '#5B7F3B', 7) +
    line('M392 164q-2 -20 10 -32', '#5B7F3B', 7) +
    shape('M402 132q40 -22 62 6q-38 16 -62 -6z', '#6FA053') +
    `<path d="M130 330h540l-50 92q-8 14 -26 14h-388q-18 0 -26 -14z" fill="#A8703C"/>`,
  lake:
    sky('#CFE8EE', '#F6EFE6') +
    shape('M120 280L280 110L420 280Z', '#8FA9BC') +
    shape('M320 280L500 80L690 280Z', '#7390A8') +
    shape('M500 80l42 47l-30 -8l-18 18l-32 -14z', '#FFFFFF') +
    shape('M280 110l30 37l-24 -6l-14 14l-22 -12z', '#FFFFFF') +
    `<rect y="278" width="800" height="172" fill="#7FB9C9"/>` +
    waves(330, '#A3D0DB') +
    waves(390, '#A3D0DB') +
    shape('M330 360h150l-24 30h-102z', '#9C5B3C') +
    line('M405 360V262', '#6B4A32', 6) +
    shape('M410 266l62 84h-62z', '#FDF7EC') +
    tree(60, 282, 80) +
    tree(740, 282, 70),
  road:
    sky('#A8D5E5', '#FDF1DB') +
    disc(400, 200, 52, '#FFD166') +
    hills(250, 40, '#8DBE8B') +
    hills(300, 24, '#6BA376') +
    shape('M370 262h60l190 188h-440z', '#5C6672') +
    line('M400 270V296M400 316V350M400 376V430', '#FFFFFF', 8) +
    tree(150, 330, 90) +
    tree(250, 300, 56) +
    tree(560, 300, 56) +
    tree(660, 330, 90),
  sea:
    sky('#8ED1E8', '#EAF7F4') +
    disc(170, 100, 44, '#FFE08A') +
    cloud(560, 100, 30) +
    `<rect y="240" width="800" height="210" fill="#2F8FB0"/>` +
    waves(275, '#5DB1CB') +
    waves(320, '#5DB1CB') +
    shape('M0 450V400Q200 350 420 392T800 384V450Z', '#F4DDA9') +
    shape('M470 250h130l-22 28h-86z', '#B6452C') +
    line('M532 250V150', '#6B4A32', 6) +
    shape('M538 154l58 88h-58z', '#FFFFFF') +
    shape('M526 166l-44 76h44z', '#F6E7CF'),
  sunrise:
    sky('#F7B2A1', '#FDE7C8') +
    disc(400, 300, 110, '#FF9F5A', 0.35) +
    disc(400, 300, 80, '#FFB65C') +
    hills(310, 44, '#C77D8B') +
    hills(360, 30, '#9A5F7C') +
    hills(410, 18, '#6E4668') +
    line('M200 130q14 -16 28 0q14 -16 28 0', '#8A5568', 5) +
    line('M560 110q12 -14 24 0q12 -14 24 0', '#8A5568', 5),
};

/** A scene for the top of a challenge's card; nothing when there is none of that name. */
export const drawScene = (name: string): string | undefined =>
  SCENES[name] &&
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${SCENES[name]}</svg>`;

const ROUND = 'round-';
/** The name of the round piece out of a scene's middle, for a small icon. */
export const roundOf = (name: string): string => ROUND + name;

export function drawRound(name: string): string | undefined {
  const scene = name.startsWith(ROUND) && SCENES[name.slice(ROUND.length)];
  if (!scene) return undefined;
  const [radius, left] = [HEIGHT / 2, (WIDTH - HEIGHT) / 2];
  const circle = `<clipPath id="round"><circle cx="${WIDTH / 2}" cy="${radius}" r="${radius}"/></clipPath>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${left} 0 ${HEIGHT} ${HEIGHT}">${circle}<g clip-path="url(#round)">${scene}</g></svg>`;
}
