import { BRAND_COLOR } from '../constants';

const HEX = /^#?([a-f\d]{2})([a-f\d]{2})([a-f\d]{2})$/i;

type Channels = [red: number, green: number, blue: number];

function toChannels(color: string): Channels | null {
  const match = HEX.exec(color);
  return match && (match.slice(1).map((pair) => parseInt(pair, 16)) as Channels);
}

const toHex = (channels: number[]) =>
  channels.map((channel) => channel.toString(16).padStart(2, '0')).join('');

/** Adds an amount to each channel; the answer has a "#" when the colour has one. */
export function lightenDarkenColor(color: string, amount: number): string {
  const channels = toChannels(color) ?? [0, 0, 0];
  const sign = color.startsWith('#') ? '#' : '';
  return sign + toHex(channels.map((one) => Math.min(255, Math.max(0, one + amount))));
}

function getHue([red, green, blue]: Channels): number {
  const max = Math.max(red, green, blue);
  const range = max - Math.min(red, green, blue);
  if (!range) return 0;
  let sixth = (red - green) / range + 4;
  if (max === red) sixth = (green - blue) / range + (green < blue ? 6 : 0);
  else if (max === green) sixth = (blue - red) / range + 2;
  return Math.round(sixth * 60) % 360;
}

/** A colour out of hue (degrees), saturation and lightness (percent); none for a hue off the circle. */
export function hslToHexHelper(
  hue: number,
  saturation: number,
  lightness: number,
): string | undefined {
  if (!(hue >= 0 && hue < 360)) return undefined;
  const light = lightness / 100;
  const chroma = ((1 - Math.abs(2 * light - 1)) * saturation) / 100;
  const middle = chroma * (1 - Math.abs(((hue / 60) % 2) - 1));
  const sixths = [
    [chroma, middle, 0],
    [middle, chroma, 0],
    [0, chroma, middle],
    [0, middle, chroma],
    [middle, 0, chroma],
    [chroma, 0, middle],
  ];
  const channels = sixths[Math.floor(hue / 60)]!;
  return `#${toHex(channels.map((one) => Math.round((one + light - chroma / 2) * 255)))}`;
}

/** The company colour's hue at full saturation in a lighter or darker shade (`BRAND_COLOR`). */
export function brandColorMaker(color: string, lightness: number): string | null {
  const channels = toChannels(color);
  if (!channels) return null;
  return hslToHexHelper(getHue(channels), BRAND_COLOR.SATURATION, lightness) ?? null;
}

/** The colour as "rgba(…)"; without an alpha, or with 0, it is opaque. */
export function hexToRgba(color: string, alpha?: number): string | null {
  const channels = toChannels(color);
  return channels && `rgba(${[...channels, alpha || 1].join(', ')})`;
}
