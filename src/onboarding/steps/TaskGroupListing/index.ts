export { TaskGroupListing } from './TaskGroupListing';
