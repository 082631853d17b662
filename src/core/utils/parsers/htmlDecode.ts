const REFERENCE = /&(?:#x([\da-f]+)|#(\d+)|([a-z][a-z\d]*));/gi;

/** What old pages mean by the numbers 128 to 159, which are no characters. */
const WINDOWS = '€\u0081‚ƒ„…†‡ˆ‰Š‹Œ\u008dŽ\u008f\u0090‘’“”•–—˜™š›œ\u009džŸ';
const UNKNOWN = '\ufffd';

function toCharacter(code: number): string {
  const isCharacter = code > 0 && code <= 0x10ffff && !(code >= 0xd800 && code <= 0xdfff);
  if (!isCharacter) return UNKNOWN;
  return WINDOWS[code - 128] ?? String.fromCodePoint(code);
}

let named: Map<string, string> | undefined;

/** The named references of HTML; few texts hold one, so the table waits for the first. */
const getNamed = () =>
  (named ??= new Map(Object.entries(require('./characters.json') as Record<string, string>)));

/** Puts the characters in place of HTML's references to them, such as "&amp;" and "&#39;". */
export const htmlDecode = (text: string): string =>
  text.replace(REFERENCE, (reference, hex?: string, decimal?: string, name?: string) => {
    if (name) return getNamed().get(name) ?? reference;
    return toCharacter(hex ? parseInt(hex, 16) : Number(decimal));
  });
