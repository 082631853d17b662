export { DatesSwiper } from './DatesSwiper';
