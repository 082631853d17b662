// Draws the editions' icons and splash pictures, and the app's own pictures, from their SVG sources:
// node scripts/draw-assets.mjs
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

/**
 * The color starts the ground's gradient, and also inks the splash, the logo and the second word
 * beside a signed-out logo; the shade only ends the gradient. The mark names a file in
 * assets/drawings.
 */
const EDITIONS = {
  tavlin: { color: '#2EBE68', shade: '#1AB58F', mark: 'leaf' },
  vimbo: { color: '#2EBE68', shade: '#137AC9', mark: 'wave' },
  myfernwise: { color: '#D90432', shade: '#8E0222', mark: 'fern' },
  quarn: { color: '#4B286D', shade: '#2E1745', mark: 'ring' },
};

/**
 * Only shapes drawn in currentColor take the ink; a color written out in the drawing stays as it
 * is.
 */
const mark = (name, ink) =>
  readFileSync(`assets/drawings/${name}.svg`, 'utf8').replaceAll('currentColor', ink);
/**
 * Drops the opening svg tag with all before it, and the closing one, so the shapes can go into
 * another svg. The drawing's own viewBox goes too: its units then count in the new surroundings.
 */
const inner = (svg) => svg.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, '');

/**
 * Centres a drawing of 100 by 100 units on a square of 1024. At scale 0.62 the factor is 6.3488,
 * so the mark is 634.88 wide and, with an inset of 194.56, ends at 829.44, as far from the right
 * edge as from the left.
 */
function picture({ color, shade }, drawing, { hasGround, scale }) {
  const inset = 512 - 512 * scale;
  const ground = `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${color}"/><stop offset="1" stop-color="${shade}"/></linearGradient></defs><rect width="1024" height="1024" fill="url(#g)"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024">${hasGround ? ground : ''}<g transform="translate(${inset} ${inset}) scale(${scale * 10.24})">${inner(drawing)}</g></svg>`;
}

for (const [name, edition] of Object.entries(EDITIONS)) {
  const folder = `assets/editions/${name}`;
  mkdirSync(folder, { recursive: true });
  const white = mark(edition.mark, '#FFFFFF');
  const colored = mark(edition.mark, edition.color);
  // Each entry is an svg and its width in pixels; the height is the same, since the viewBox is
  // square. White marks without a ground come out on transparency.
  const files = {
    icon: [picture(edition, white, { hasGround: true, scale: 0.62 }), 1024],
    adaptive: [picture(edition, white, { hasGround: false, scale: 0.44 }), 1024],
    splash: [picture(edition, colored, { hasGround: false, scale: 0.8 }), 512],
    favicon: [picture(edition, white, { hasGround: true, scale: 0.7 }), 48],
    logo: [picture(edition, colored, { hasGround: false, scale: 0.95 }), 256],
    // Android's status bar takes the shape alone.
    push: [picture(edition, white, { hasGround: false, scale: 0.92 }), 96],
  };
  for (const [file, [svg, width]] of Object.entries(files)) {
    const png = new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render().asPng();
    writeFileSync(`${folder}/${file}.png`, png);
  }
}

mkdirSync('assets/pictures', { recursive: true });
/** The app's own pictures, with their widths in pixels: three for each point at which they are drawn. */
const PICTURES = {
  'band-excellent': 192,
  'band-very-good': 192,
  'band-good': 192,
  'band-fair': 192,
  'band-poor': 192,
  calendar: 240,
  challenge: 480,
  'former-member': 120,
  group: 1200,
  confetti: 120,
  crown: 66,
  'exchange-icon': 120,
  goal: 288,
  'goal-unset': 288,
  'heart-bubble': 480,
  'score-arrow': 48,
  'new-feature-modal-vosk-eap': 888,
  phone: 201,
  'smart-mode': 42,
  trophy: 204,
  'trophy-star': 84,
  welcome_apple_2x: 264,
  welcome_coins_2x: 264,
  welcome_medals_2x: 264,
  welcome_trophy_2x: 264,
};
for (const [name, value] of Object.entries(PICTURES)) {
  // Drawn as it stands, without an ink, so these drawings carry their own colors; the height
  // follows from each one's proportions.
  const drawing = readFileSync(`assets/drawings/${name}.svg`, 'utf8');
  const picture = new Resvg(drawing, { fitTo: { mode: 'width', value } });
  writeFileSync(`assets/pictures/${name}.png`, picture.render().asPng());
}
// The maker's mark, white, on the pictures of the maker's own challenges.
const brand = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 142 100"><g transform="translate(21)">${inner(mark('leaf', '#FFFFFF'))}</g></svg>`;
// The viewBox of 142 by 100 leaves 21 units on either side of a mark 100 wide; at 51 pixels the
// picture is about 36 high.
writeFileSync(
  'assets/pictures/brand.png',
  new Resvg(brand, { fitTo: { mode: 'width', value: 51 } }).render().asPng(),
);

const DM_SANS = 'node_modules/@expo-google-fonts/dm-sans';
/**
 * With the system's fonts left out, the words look the same on every machine. Text at weight 700
 * takes the bold file, other text the regular one.
 */
const font = {
  fontFiles: [
    `${DM_SANS}/700Bold/DMSans_700Bold.ttf`,
    `${DM_SANS}/400Regular/DMSans_400Regular.ttf`,
  ],
  loadSystemFonts: false,
  defaultFontFamily: 'DM Sans',
};

/**
 * For each file: the edition that lends mark and color, the name in dark ink and, where there is
 * one, an addition in the edition's color.
 */
const LOGOS = {
  'tavlin-logo': ['tavlin', 'Tavlin'],
  'trelwick-logo': ['myfernwise', 'Trelwick'],
  'quarn-logo': ['quarn', 'Quarn', 'Wellbeing'],
  'quarn-logo-french': ['quarn', 'Quarn', 'Mieux-être'],
};
/** Three pixels a point, at the height at which the signed-out screens show a logo. */
const LOGO_HEIGHT = 3 * 48;

mkdirSync('assets/logos', { recursive: true });
for (const [file, [edition, name, addition = '']] of Object.entries(LOGOS)) {
  const { color, mark: drawing } = EDITIONS[edition];
  const words = `<tspan font-weight="700">${name}</tspan><tspan dx="20" fill="${color}">${addition}</tspan>`;
  // The height is fixed, at 144 pixels for 100 units, so the width given here changes how much
  // room there is, not the size of the letters.
  const draw = (width) =>
    new Resvg(
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 100">${inner(mark(drawing, color))}<text x="118" y="76" font-family="DM Sans" font-size="74" letter-spacing="-2" fill="#1C1E24">${words}</text></svg>`,
      { font, fitTo: { mode: 'height', value: LOGO_HEIGHT } },
    );
  // How long the words run is known only once they are laid out, so a first drawing, 900 wide, is
  // just measured. If its contents end at 412.3, the final one is 413 + 6 = 419 units wide, about
  // 603 pixels.
  const { x, width } = draw(900).getBBox();
  writeFileSync(
    `assets/logos/${file}.png`,
    draw(Math.ceil(x + width) + 6)
      .render()
      .asPng(),
  );
}

/** Cuts a sentence where its two lines are most alike. */
function toLines(sentence) {
  const words = sentence.split(' ');
  // One cut before each word. "Feel better every day" can split into 4 and 16 letters and blanks,
  // 11 and 9, or 17 and 3; the difference of 2 wins. On a tie the earlier cut stays first, as
  // sorting is stable. A single word ends up on the second line.
  const cuts = words.map((_, at) => [words.slice(0, at).join(' '), words.slice(at).join(' ')]);
  const difference = ([first, second]) => Math.abs(first.length - second.length);
  return cuts.sort((a, b) => difference(a) - difference(b))[0];
}

// The Quarn edition's welcome picture carries its words, so there is one for each of its languages.
for (const [file, language] of [
  ['quarn-welcome', 'en_CA'],
  ['quarn-welcome-french', 'fr_CA'],
]) {
  const texts = JSON.parse(readFileSync(`src/i18n/texts/${language}/access.json`, 'utf8'));
  const [first, second] = toLines(texts['descriptionSlug.wellness']);
  // The drawing has to hold the three marks in braces, each once, since replace changes only the
  // first it finds. Anchoring in the middle makes a text's x its centre, so lines of any length
  // stay centred.
  const svg = readFileSync('assets/drawings/quarn-welcome.svg', 'utf8')
    .replace('{title}', texts['titleSlug.wellness'])
    .replace('{first}', first)
    .replace('{second}', second)
    .replaceAll('<text ', '<text text-anchor="middle" font-family="DM Sans" ');
  const picture = new Resvg(svg, { font, fitTo: { mode: 'width', value: 3 * 358 } });
  writeFileSync(`assets/pictures/${file}.png`, picture.render().asPng());
}
