type Values = Record<string, string>;

/** The parameters of a query that begins with "?"; their values stay encoded. */
export function parseQueryString(query?: string): Values {
  const pieces = query ? query.slice(1).split('&') : [];
  const pairs = pieces
    .map((piece) => [piece.slice(0, Math.max(piece.indexOf('='), 0)), piece] as const)
    .filter(([name]) => name);
  return Object.fromEntries(pairs.map(([name, piece]) => [name, piece.slice(name.length + 1)]));
}

/** A query without its "?". */
export const encodeQueryData = (data: Record<string, unknown>): string =>
  Object.entries(data)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join('&');

/** The decoded parameters of a text like "a=1&b=2"; a malformed percent sign throws. */
export const decodeURI = (text: string): Values =>
  Object.fromEntries(
    text.split('&').map((piece) => {
      const [name = '', value = ''] = piece.split('=');
      return [name, decodeURIComponent(value)];
    }),
  );
