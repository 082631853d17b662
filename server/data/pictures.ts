/*
 * Draws small SVG images as strings: portraits, logos and a bell. A portrait uses no chance at
 * all. Its colours come from a hash of the user's number, its hair style, beard and glasses from
 * remainders of that number, and the first name decides between long and short hair, so the same
 * person looks the same on every call.
 */
import { hasLongHair } from './people';

/**
 * The palettes are indexed by a remainder of their length, so adding or removing a colour repaints
 * many existing portraits.
 */
const BACKGROUNDS = ['#D7E8F4', '#F6E3D0', '#DDEBD9', '#EFDDE6', '#E6E1F2', '#F5EBC8'];
const SKINS = ['#F5D0B5', '#E8B48F', '#C98C62', '#9A6240', '#6E432B'];
const HAIRS = ['#2B2118', '#4A3220', '#7A4B25', '#B98A4A', '#8E8E93', '#1C1C22'];
const SHIRTS = ['#2F6B8F', '#C05A3C', '#3F7D56', '#7A5195', '#33424F', '#D39A2D', '#A43F5C'];

/** A flat portrait; every number draws a face of its own. */
export function drawPortrait(userId: number, firstName: string): string {
  // Scattered, so that neighbours share few features.
  const pick = (list: string[], feature: number) =>
    list[(Math.imul(userId * 8 + feature, 2654435761) >>> 16) % list.length]!;
  // Each feature has its own number, and the factor 8 keeps one user's inputs apart from the next
  // one's. For user 1 the input is 9, the upper half of the product 36851, and its remainder by 5
  // is 1: the second skin.
  const skin = pick(SKINS, 1);
  const hair = pick(HAIRS, 2);
  // Neighbours differ: users 1, 2 and 3 get 2, 1 and 0. A negative number would fall outside the
  // lists below.
  const style = (userId * 5) % 3;
  const isLong = hasLongHair(firstName);
  const behind = [
    `<path d="M42 74c0-32 16-46 38-46s38 14 38 46l4 44H38z" fill="${hair}"/>`,
    `<circle cx="80" cy="22" r="15" fill="${hair}"/>`,
    `<path d="M44 72c0-30 15-43 36-43s36 13 36 43v22H44z" fill="${hair}"/>`,
  ][style]!;
  const fringe = isLong
    ? `<path d="M50 70c-2-26 12-38 30-38s32 12 30 38c-6-14-18-20-26-22-6 8-22 12-34 22z" fill="${hair}"/>`
    : [
        `<path d="M50 66c-2-24 12-36 30-36s32 12 30 36c-4-10-10-14-14-14H64c-5 0-10 4-14 14z" fill="${hair}"/>`,
        `<path d="M50 64c-4-26 14-38 34-36 18 0 28 14 26 36-4-12-16-18-34-16-12 2-22 6-26 16z" fill="${hair}"/>`,
        `<path d="M52 58c2-18 14-27 28-27s26 9 28 27c-8-8-18-10-28-10s-20 2-28 10z" fill="${hair}"/>`,
      ][style]!;
  // Users divisible by 3 also have style 0, so a beard comes only with the first short fringe.
  const beard =
    !isLong && userId % 3 === 0
      ? `<path d="M54 84c2 22 12 32 26 32s24-10 26-32c-8 10-16 10-26 10s-18 0-26-10z" fill="${hair}"/>`
      : '';
  const glasses =
    userId % 5 === 1
      ? '<g fill="none" stroke="#2B2B30" stroke-width="2.5"><circle cx="68" cy="76" r="9"/><circle cx="92" cy="76" r="9"/><path d="M77 75h6"/></g>'
      : '';
  // SVG paints in the order of writing: long hair lies behind shirt and face, and the mouth
  // follows the beard, which would otherwise cover it.
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 160">` +
    `<rect width="160" height="160" fill="${pick(BACKGROUNDS, 3)}"/>` +
    (isLong ? behind : '') +
    `<path d="M18 170c0-32 24-48 62-48s62 16 62 48z" fill="${pick(SHIRTS, 4)}"/>` +
    `<path d="M66 104h28v22c0 16-28 16-28 0z" fill="${skin}"/>` +
    `<ellipse cx="80" cy="76" rx="30" ry="37" fill="${skin}"/>` +
    beard +
    fringe +
    '<circle cx="68" cy="76" r="3.2" fill="#241C17"/><circle cx="92" cy="76" r="3.2" fill="#241C17"/>' +
    `<path d="M69 ${beard ? 97 : 95}c6 7 16 7 22 0" fill="none" stroke="${beard ? '#fff' : '#7A3B2E'}" stroke-width="3" stroke-linecap="round"/>` +
    `${glasses}</svg>`
  );
}

/** A programme's name as its logo. */
export const drawLogo = (name: string, color = '#1F2933'): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${60 + name.length * 14} 48">` +
  `<circle cx="28" cy="24" r="14" fill="${color}"/><path d="M21 25l5 6 10-13" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>` +
  `<text x="52" y="33" font-family="DM Sans, Arial, sans-serif" font-size="25" font-weight="700" fill="${color}">` +
  `${name.replace('&', '&amp;')}</text></svg>`;

/** What the programme's own messages show: a bell in its colour. */
export const drawBell = (color: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><circle cx="24" cy="24" r="24" fill="${color}"/>` +
  `<path d="M24 11a9 9 0 0 0-9 9v7l-3 5h24l-3-5v-7a9 9 0 0 0-9-9z" fill="#fff"/><path d="M20 35a4 4 0 0 0 8 0z" fill="#fff"/></svg>`;
