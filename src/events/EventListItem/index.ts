export { EventCarouselItem } from './EventCarouselItem';
export { EventListItem } from './EventListItem';
