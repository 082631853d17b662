import { Glyph, type GlyphProps } from './Glyph';
import own from './own.json';

const codes = new Map(Object.entries({ ...own, Move: own.Icon_Move }));

/** A glyph of the app's own font, which is built from the drawings in assets/glyphs. */
export const IcoMoon = ({ name, ...rest }: GlyphProps) => (
  <Glyph {...rest} fontFamily="icomoon" code={codes.get(name) ?? own.Logo} />
);
