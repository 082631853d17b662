export { ContentList } from './ContentList';
export { ItemList, type ItemListHandle } from './ItemList';
