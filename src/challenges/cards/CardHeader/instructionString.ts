const LONGEST = 100;
/** A tag, or one sign as a member reads it. */
const PIECE = /<\/?\w(?:"[^"]*"|'[^']*'|[^'">])*>|&#?\w+;|[\s\S]/gu;
const isBlank = (sign?: string) => sign !== undefined && /^(\s|&nbsp;)$/.test(sign);

/** The beginning of a long instruction, cut between words of what is read: tags stay whole and count nothing. */
export function instructionString(html = ''): string {
  const signs = [...html.matchAll(PIECE)].filter(([piece]) => !/^<\/?\w/.test(piece));
  if (signs.length <= LONGEST) return html;
  const blank = signs.slice(0, LONGEST + 1).findLastIndex(([sign]) => isBlank(sign));
  const end = signs[blank > 0 ? blank : LONGEST]!.index;
  return `${html.slice(0, end)}...`;
}
