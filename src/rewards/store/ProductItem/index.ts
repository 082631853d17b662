export { ProductItem } from './ProductItem';
