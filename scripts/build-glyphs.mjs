// Builds the app's own glyph font from its SVG sources: node scripts/build-glyphs.mjs
import { createReadStream, readFileSync, writeFileSync } from 'node:fs';
import { text } from 'node:stream/consumers';

import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

const FAMILY = 'icomoon';
const EM = 1024;

const font = new SVGIcons2SVGFontStream({
  fontName: FAMILY,
  fontHeight: EM,
  descent: EM / 16,
  normalize: true,
});
for (const [name, code] of Object.entries(JSON.parse(readFileSync('src/theme/icons/own.json')))) {
  const metadata = { name, unicode: [String.fromCodePoint(code)] };
  font.write(Object.assign(createReadStream(`assets/glyphs/${name}.svg`), { metadata }));
}
font.end();

// A fixed time stamp: the same drawings give the same file.
const { buffer } = svg2ttf(await text(font), { ts: 0 });
writeFileSync(`assets/glyphs/${FAMILY}.ttf`, buffer);
