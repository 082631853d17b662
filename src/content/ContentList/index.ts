export { ContentList } from './ContentList';
export { ItemList } from './ItemList';
