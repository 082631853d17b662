/*
 * Lightens or darkens a colour by way of HSL: the text is parsed into channels, its lightness is
 * scaled, and the result goes back to rgb text. Hue is in degrees here, saturation and lightness
 * run from 0 to 1. Transparency is dropped on the way.
 */
import { processColor } from 'react-native';

type Channels = [number, number, number];

function parseColor(text: string): Channels {
  const value = processColor(text);
  if (typeof value !== 'number') throw new Error(`Not a colour: ${text}`);
  // The number is packed as alpha, red, green, blue; masking with 255 also gives the right bytes
  // when it is negative.
  return [(value >> 16) & 255, (value >> 8) & 255, value & 255];
}

function toHsl([red, green, blue]: Channels): Channels {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const delta = max - min;
  const lightness = (max + min) / 2;
  // Greys have no hue, and going on would divide by zero.
  if (delta === 0) return [0, 0, lightness];
  let hue = r === max ? (g - b) / delta : g === max ? 2 + (b - r) / delta : 4 + (r - g) / delta;
  hue = Math.min(hue * 60, 360);
  // Reds that lean to blue come out negative: #D90432 gives about -13, which becomes 347.
  if (hue < 0) hue += 360;
  return [hue, lightness <= 0.5 ? delta / (max + min) : delta / (2 - max - min), lightness];
}

function toRgb([hue, saturation, lightness]: Channels): Channels {
  const upper =
    lightness < 0.5
      ? lightness * (1 + saturation)
      : lightness + saturation - lightness * saturation;
  const lower = 2 * lightness - upper;
  return [1 / 3, 0, -1 / 3].map((offset) => {
    // `%` keeps the sign in JavaScript, so 1 is added to bring a negative position back into 0 to
    // 1.
    const third = (((hue / 360 + offset) % 1) + 1) % 1;
    if (saturation === 0) return lightness;
    if (6 * third < 1) return lower + (upper - lower) * 6 * third;
    if (2 * third < 1) return upper;
    if (3 * third < 2) return lower + (upper - lower) * (2 / 3 - third) * 6;
    return lower;
  }) as Channels;
}

function shade(color: string, ratio: number): string {
  const [hue, saturation, lightness] = toHsl(parseColor(color));
  // Lightness can pass 1 here: white raised by 0.1 gives 280.5, which is cut to 255.
  const channels = toRgb([hue, saturation, lightness + lightness * ratio]).map((channel) =>
    Math.round(Math.min(255, Math.max(0, channel * 255))),
  );
  return `rgb(${channels.join(',')})`;
}

/** The colour with its lightness raised by `ratio` of itself, as rgb text; throws on no colour. */
export const getLightenColor = (color: string, ratio: number): string => shade(color, ratio);

/** The colour with its lightness lowered by `ratio` of itself, as rgb text; throws on no colour. */
export const getDarkenColor = (color: string, ratio: number): string => shade(color, -ratio);
