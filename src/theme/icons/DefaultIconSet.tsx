import { Glyph, type GlyphProps } from './Glyph';
import glyphs from './glyphs.json';
import { ALIASES } from './names';

export type GlyphStyle = 'light' | 'regular' | 'solid' | 'brands';

const FAMILIES = new Map([
  ['light', 'Phosphor-Light'],
  ['regular', 'Phosphor'],
  ['solid', 'Phosphor-Fill'],
  ['brands', 'Phosphor-Fill'],
]);

const codes = new Map(Object.entries(glyphs));
const aliases = new Map(Object.entries(ALIASES));

// Made of lines alone; the filled font puts these into a box.
const LINES =
  /^(angle-|chevron-|long-arrow-|(check|times|plus|minus|question|ellipsis-h|link|search|bars)$)/;

let defaultStyle: GlyphStyle = 'regular';

/** Sets the style of icons that name none. */
export function configureFontAwesomePro(style: GlyphStyle): void {
  defaultStyle = style;
}

/** Server records may name glyphs that the set hasn't got: these show a neutral one. */
function findCode(name: string): number {
  const turned = name.replace(/^(angle|chevron)-/, 'caret-');
  return codes.get(aliases.get(name) ?? turned) ?? glyphs['circle-dashed'];
}

interface Props extends GlyphProps {
  /** One of the styles; the default one for any other word. */
  type?: string;
}

/** A glyph of the general icon set. */
export const DefaultIconSet = ({ name, type = defaultStyle, ...rest }: Props) => (
  <Glyph
    {...rest}
    fontFamily={
      FAMILIES.get(type === 'solid' && LINES.test(name) ? 'regular' : type) ??
      FAMILIES.get(defaultStyle)!
    }
    code={findCode(name)}
  />
);
