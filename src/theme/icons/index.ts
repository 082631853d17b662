export { configureFontAwesomePro, DefaultIconSet, type GlyphStyle } from './DefaultIconSet';
export type { GlyphProps } from './Glyph';
export { IcoMoon } from './IcoMoon';
