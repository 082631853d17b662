/** Every visual constant that screens use. */
export {
  default as baseColors,
  editionPalette,
  editionPalettes,
  quarnColor,
  updateColors,
  type ColorName,
} from './colors';
export { default as appFonts, elements, fontFaces, fontSize, spacing } from './fonts';
export { getDarkenColor, getLightenColor } from './shades';
export * from './metrics';
export * from './overlays';
export { scenery } from './scenery';
export * from './sizes';
export * from './styles';
export * from './icons';
