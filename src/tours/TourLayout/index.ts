export { TourLayout } from './TourLayout';
