export { HeroProductItem } from './HeroProductItem';
