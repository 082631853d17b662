export { PointsDescription } from './PointsDescription';
