import { parsers } from '@/core/utils';

/** What members wrote about a challenge, which may hold markup, as the plain text of a card. */
export const toPlainText = (text = ''): string =>
  parsers.htmlDecode(parsers.replaceBrAndATagsWithItsHref(text));
