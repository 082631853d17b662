/** A stretch of text that looks the same throughout. */
export interface Run {
  text: string;
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  color?: string;
  href?: string;
}

type Look = Omit<Run, 'text'>;

/**
 * Quoted attribute values may contain an angle bracket. A letter must follow the opening one, so
 * "a < b" stays text. Comments match without a tag name.
 */
const TAG = /<!--[\s\S]*?-->|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'">])*)>/gi;
/**
 * Reads both a color attribute and a style declaration. The character required before the word
 * keeps background-color out.
 */
const COLOR =
  /(?:^|[;"'\s])color\s*[:=]\s*["']?\s*(#[0-9a-f]{3,8}|rgba?\([\d\s.,%]+\)|(?!inherit|initial|unset|current)[a-z]+)/i;
const HREF = /\bhref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i;

/** Line breaks around an element: one starts a new line, two leave an empty one. */
const BREAKS: Record<string, number> = { div: 1, li: 1, tr: 1, section: 1, table: 2, ul: 2, ol: 2 };
for (const tag of ['p', 'blockquote', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']) BREAKS[tag] = 2;

const UNSEEN = new Set(['script', 'style', 'head', 'title']);
/**
 * Never put on the stack of open elements, where they would wait for an end tag that does not
 * come.
 */
const WITHOUT_END = new Set(['br', 'hr', 'img', 'input', 'meta', 'link', 'wbr']);

function lookOf(tag: string, attributes: string, decode: (text: string) => string): Look {
  const color = COLOR.exec(attributes)?.[1];
  const own: Look = color ? { color } : {};
  if (/^(b|strong|h[1-6]|th)$/.test(tag)) return { ...own, isBold: true };
  // An explicit false, so that emphasis inside bold text overrides the bold it would inherit.
  if (tag === 'i' || tag === 'em') return { ...own, isItalic: true, isBold: false };
  if (tag === 'u') return { ...own, isUnderlined: true };
  const href = tag === 'a' && HREF.exec(attributes);
  return href ? { ...own, href: decode(href[1] ?? href[2] ?? href[3]!) } : own;
}

/**
 * Reads an HTML fragment as styled text. Line breaks written in the text stay, since callers part
 * paragraphs with them; those of the markup never add up to more than one empty line.
 */
export function parseHtml(html: string, decode: (text: string) => string): Run[] {
  const runs: Run[] = [];
  const open: { tag: string; look: Look; count?: number }[] = [];
  // Breaks and list marker wait here until visible text follows, so those at the end of the
  // fragment are never written.
  let breaks = 0;
  let marker = '';

  const write = (source: string) => {
    if (open.some(({ tag }) => UNSEEN.has(tag))) return;
    let text = source.replace(/[^\S\n\u00a0]+/g, ' ');
    if (breaks || !runs.length) text = text.trimStart();
    if (!text) return;
    // Outer looks come first, so the innermost element wins.
    const look: Look = Object.assign({}, ...open.map((element) => element.look));
    const start = runs.length ? '\n'.repeat(breaks) : '';
    // A run of its own without a look, so that a link's underline does not reach the bullet.
    if (start || marker) runs.push({ text: start + marker });
    // Decoding comes after the tags are found, so an escaped angle bracket cannot turn into
    // markup.
    runs.push({ ...look, text: decode(text) });
    breaks = 0;
    marker = '';
  };

  let end = 0;
  for (const match of html.matchAll(TAG)) {
    write(html.slice(end, match.index));
    end = match.index + match[0].length;
    const tag = match[2]?.toLowerCase();
    if (!tag) continue;
    if (tag === 'br') breaks += 1;
    else breaks = Math.max(breaks, BREAKS[tag] ?? 0);
    if (match[1]) {
      // Closes the nearest such element with all that is still open inside it; an end tag without
      // a start closes nothing.
      const at = open.findLastIndex((element) => element.tag === tag);
      if (at >= 0) open.splice(at);
    } else if (!WITHOUT_END.has(tag)) {
      if (tag === 'li') {
        // The count lives on the innermost list, so a nested list numbers its own items from 1.
        const list = open.findLast((element) => element.tag === 'ul' || element.tag === 'ol');
        if (list) list.count = (list.count ?? 0) + 1;
        marker = list?.tag === 'ol' ? `${list.count}. ` : '•  ';
      }
      open.push({ tag, look: lookOf(tag, match[3]!, decode) });
    }
  }
  write(html.slice(end));
  if (runs.length) runs[runs.length - 1]!.text = runs.at(-1)!.text.trimEnd();
  return runs;
}
