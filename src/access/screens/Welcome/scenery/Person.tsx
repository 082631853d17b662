/*
 * Draws a smiling face, alone or on top of a neck and shirt, as still SVG shapes that the caller
 * places and scales. Shapes are layered from back to front: hair behind, head, hair before, then
 * eyes and mouth.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { scenery } from '@/theme';

const { ink } = scenery;

export interface Look {
  skin: string;
  hair: string;
  shirt: string;
  /**
   * Picks the entry in both hair tables below, so a new style needs a shape or null in each.
   */
  style: 'short' | 'long' | 'curly' | 'scarf';
}

/**
 * Painted before the head, which covers the middle and leaves just the outline to be seen.
 */
const BEHIND = {
  short: null,
  long: 'M27 82C18 56 20 16 50 16S82 56 73 82C66 92 34 92 27 82Z',
  curly:
    'M24 52A13 13 0 0 1 26 30 14 14 0 0 1 44 14 15 15 0 0 1 66 18 14 14 0 0 1 77 38 13 13 0 0 1 73 58Z',
  scarf: 'M24 88C18 56 20 14 50 14S82 56 76 88C68 100 32 100 24 88Z',
};
/**
 * Painted over the forehead. The scarf needs nothing here, since its shape behind frames a head
 * drawn slightly narrower, 19 instead of 21.
 */
const BEFORE = {
  short: 'M29 42C25 18 40 13 54 15 70 16 74 30 71 42 67 34 60 31 52 32 42 33 34 32 29 42Z',
  long: 'M30 44C28 24 40 17 50 17S72 24 70 44C66 34 60 30 54 26 50 34 38 36 30 44Z',
  curly: 'M30 40C32 28 42 22 52 23 62 23 69 30 70 40 62 31 40 31 30 40Z',
  scarf: null,
};

/** A face that smiles; 100 units wide, with the chin at 72. */
export function Face({ skin, hair, style }: Omit<Look, 'shirt'>) {
  const behind = BEHIND[style];
  const before = BEFORE[style];
  return (
    <G>
      {behind && <Path d={behind} fill={hair} />}
      <Ellipse cx={50} cy={48} rx={style === 'scarf' ? 19 : 21} ry={24} fill={skin} />
      {before && <Path d={before} fill={hair} />}
      <Circle cx={42} cy={49} r={2.2} fill={ink} />
      <Circle cx={58} cy={49} r={2.2} fill={ink} />
      <Path
        d="M43 58C46 63 54 63 57 58"
        fill="none"
        stroke={ink}
        strokeWidth={2.2}
        strokeLinecap="round"
      />
    </G>
  );
}

/** Somebody from the waist up; 100 units wide and 150 high. */
export const Person = ({ shirt, ...look }: Look) => (
  <G>
    <Path d="M6 150C6 106 22 88 50 88S94 106 94 150Z" fill={shirt} />
    <Rect x={42} y={64} width={16} height={32} rx={8} fill={look.skin} />
    <G y={8}>
      <Face {...look} />
    </G>
  </G>
);
