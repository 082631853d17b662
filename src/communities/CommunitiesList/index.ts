export { CommunitiesList } from './CommunitiesList';
