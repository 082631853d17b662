import { spacing, windowSize } from '@/theme';

/** The drawing's width: the ring's outer edge touches both sides. */
export const WIDTH = Math.max(0.6 * windowSize.width, 248);
export const RADIUS = WIDTH / 2;
export const THICKNESS = spacing.s4;
const INNER = RADIUS - THICKNESS;
const MIDDLE = RADIUS - THICKNESS / 2;
const CAP = THICKNESS / 2;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** The ring is open at its bottom. Angles are in degrees, clockwise from the top. */
export const START = -135;
export const END = 135;
export const getAngleByScore = (score: number): number => (score * 270) / 100 + START;
/** Down to the level of the ring's ends. */
export const HEIGHT = RADIUS + RADIUS * Math.sin(toRadians(END));

const at = (radius: number, angle: number) =>
  `${(radius * Math.sin(angle)).toFixed(3)} ${(-radius * Math.cos(angle)).toFixed(3)}`;

/** A stretch of the ring around the origin; its ends are half circles or straight. */
export function getArc(from: number, to: number, isRounded = true): string {
  const sweep = toRadians(to - from);
  if (sweep <= 0) return '';
  // The half circles end at the angles; a stretch too short for both of them is a smaller dot.
  const cap = Math.min(CAP, MIDDLE * Math.sin(Math.min(sweep, Math.PI) / 2));
  const inset = isRounded ? Math.asin(cap / MIDDLE) : 0;
  const [outer, inner] = isRounded ? [MIDDLE + cap, MIDDLE - cap] : [RADIUS, INNER];
  const [first, last] = [toRadians(from) + inset, toRadians(to) - inset];
  const isLong = last - first > Math.PI ? 1 : 0;
  const end = isRounded ? `A${cap} ${cap} 0 0 1 ` : 'L';
  return (
    `M${at(outer, first)}A${outer} ${outer} 0 ${isLong} 1 ${at(outer, last)}` +
    `${end}${at(inner, last)}A${inner} ${inner} 0 ${isLong} 0 ${at(inner, first)}` +
    `${end}${at(outer, first)}Z`
  );
}

/** Where a line from the middle to a score's place on the ring ends. */
export function getPlace(score: number): { x: number; y: number } {
  const angle = toRadians(getAngleByScore(score));
  return { x: RADIUS * Math.sin(angle), y: -RADIUS * Math.cos(angle) };
}
