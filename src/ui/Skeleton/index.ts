export { SkeletonContent, type SkeletonContentProps } from './SkeletonContent';
export { SkeletonRect, type SkeletonRectProps } from './SkeletonRect';
