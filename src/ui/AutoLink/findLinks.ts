export interface LinkMatch {
  /** The link as it stands in the text. */
  matchedText: string;
  /** What a press opens. */
  address: string;
  index: number;
}

const LINK =
  /\b(?:https?:\/\/|www\.)(?=[\p{L}\d])[^\s<>"“”]+|[\p{L}\d._%+-]+@[\p{L}\d-]+(?:\.[\p{L}\d-]+)*\.\p{L}{2,}/giu;

const count = (text: string, character: string) => text.split(character).length - 1;

/** Cuts off what belongs to the sentence: "(see www.site.example/a_(b))." */
function trimEnd(link: string): string {
  const text = link.replace(/[.,;:!?'’»*]+$/, '');
  const isOpen = text.endsWith(')') && count(text, ')') > count(text, '(');
  return isOpen ? trimEnd(text.slice(0, -1)) : text;
}

function toAddress(text: string): string {
  if (/^https?:/i.test(text)) return text;
  return /^www\./i.test(text) ? `https://${text}` : `mailto:${text}`;
}

/** The web and e-mail addresses in a text. */
export const findLinks = (text: string): LinkMatch[] =>
  [...text.matchAll(LINK)].map((match) => {
    const matchedText = trimEnd(match[0]);
    return { matchedText, address: toAddress(matchedText), index: match.index };
  });
