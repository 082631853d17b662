/** A finger's width in points. */
export const SMALLEST_TARGET = 44;

/** How far beyond an element presses count, so that a finger meets it. */
export const reachBeyond = (size: number): number => Math.max(0, (SMALLEST_TARGET - size) / 2);

/** What is pressed looks like this, unless its surface changes colour. */
export const dimmed = { opacity: 0.6 };
