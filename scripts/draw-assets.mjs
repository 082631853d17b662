// Draws the editions' icons and splash pictures, and the app's own pictures, from their SVG sources:
// node scripts/draw-assets.mjs
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

const EDITIONS = {
  tavlin: { color: '#2EBE68', shade: '#1AB58F', mark: 'leaf' },
  vimbo: { color: '#2EBE68', shade: '#137AC9', mark: 'wave' },
  myfernwise: { color: '#D90432', shade: '#8E0222', mark: 'fern' },
  quarn: { color: '#4B286D', shade: '#2E1745', mark: 'ring' },
};

const mark = (name, ink) =>
  readFileSync(`assets/drawings/${name}.svg`, 'utf8').replaceAll('currentColor', ink);
const inner = (svg) => svg.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, '');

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
  const files = {
    icon: [picture(edition, white, { hasGround: true, scale: 0.62 }), 1024],
    adaptive: [picture(edition, white, { hasGround: false, scale: 0.44 }), 1024],
    splash: [picture(edition, colored, { hasGround: false, scale: 0.8 }), 512],
    favicon: [picture(edition, white, { hasGround: true, scale: 0.7 }), 48],
    logo: [picture(edition, colored, { hasGround: false, scale: 0.95 }), 256],
  };
  for (const [file, [svg, width]] of Object.entries(files)) {
    const png = new Resvg(svg, { fitTo: { mode: 'width', value: width } }).render().asPng();
    writeFileSync(`${folder}/${file}.png`, png);
  }
}

mkdirSync('assets/pictures', { recursive: true });
for (const name of ['group']) {
  const drawing = new Resvg(readFileSync(`assets/drawings/${name}.svg`, 'utf8'));
  writeFileSync(`assets/pictures/${name}.png`, drawing.render().asPng());
}
