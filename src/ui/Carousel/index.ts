export { Carousel, type CarouselProps } from './Carousel';
export type { CarouselHandle } from './Strip';
