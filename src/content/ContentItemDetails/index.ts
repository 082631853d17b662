export { ContentItemDetails } from './ContentItemDetails';
