export { configureFontAwesomePro, DefaultIconSet, type GlyphStyle } from './DefaultIconSet';
