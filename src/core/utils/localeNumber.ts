const formats = new Map<string, Intl.NumberFormat>();

function createFormat(tag: string): Intl.NumberFormat {
  try {
    return new Intl.NumberFormat(tag);
  } catch {
    // A server record may carry a tag that is none.
    return new Intl.NumberFormat();
  }
}

/** A number as people of that language write it. Formats are kept, since making one is slow. */
export function formatNumber(value: number, tag: string): string {
  const format = formats.get(tag) ?? createFormat(tag);
  formats.set(tag, format);
  return format.format(value);
}
