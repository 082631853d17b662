export { RenderPolicy } from './RenderPolicy';
