export { BiometricsEditor } from './BiometricsEditor';
