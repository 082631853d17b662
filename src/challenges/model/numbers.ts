/** A number, or a text that holds one; 0 for anything else. */
export function toNumber(value: unknown): number {
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
}

/** The whole number with which a value begins; 0 without one. */
export const toWhole = (value: unknown): number => parseInt(String(value), 10) || 0;
