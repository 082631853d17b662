import { spacing } from '@/theme';

/** Diameter of the ring. */
export const PROGRESS_SIZE = 38;
/** Of the line that joins the ring and the rows. */
export const LINE_WIDTH = 2;
export const BULLET_SIZE = spacing.s1;
