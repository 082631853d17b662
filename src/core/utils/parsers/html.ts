import { settings } from '@/platform/settings';

const TAG = /<\/?\w[^>]*>/g;
const LINK_ADDRESS = /<a\s+(?:[^>]*?\s+)?href=(["'])(.*?)\1/;
const LINK_ELEMENT = /<a[^>]+>[^<]+<\/a>/gi;
const QUOTED_ADDRESS = /href="([^"]+)"/;

const VIEWER = `https://${settings.documentViewerHost}/gview?embedded=true&url=`;
const IMAGE_PROXY = `https://${settings.imageProxyHost}?url=`;
/** The local platform's pictures, which no proxy reaches. */
const LOCAL = `http://${settings.localDomain}/`;

/** Addresses by the texts of their links are lost once the tags are gone; this keeps them. */
export type LinkTexts = Record<string, string>;

export const replaceAllBr = (text: string): string => text.replace(/<br ?\/>/gi, '\n');

export const getAllHtmlTags = (text: string): string[] | null => text.match(TAG);

/** Puts its address in place of each opening link tag. */
export const replaceUrlsFromAllHref = (text: string): string =>
  text.replace(TAG, (tag) => LINK_ADDRESS.exec(tag)?.[2] ?? tag);

export const removeAllHtmlTags = (text: string): string => text.replace(TAG, '');

/** The text without tags; links keep their texts. */
export const replaceATagsWithItsHref = removeAllHtmlTags;

export const replaceBrAndATagsWithItsHref = (text: string): string =>
  removeAllHtmlTags(replaceAllBr(text));

/** Shows each link by its address, and tells the text that it had. */
export function replaceATagsAndReturnLinks(text: string): { text: string; links: LinkTexts } {
  const links: LinkTexts = {};
  const shown = text.replace(LINK_ELEMENT, (element) => {
    const start = element.indexOf('>') + 1;
    const end = element.indexOf('<', start);
    const address = QUOTED_ADDRESS.exec(element.slice(0, start))?.[1];
    if (!address) return element;
    links[address] = element.slice(start, end);
    return element.slice(0, start) + address + element.slice(end);
  });
  return { text: shown, links };
}

export function replaceBrAndATagsWithItsHrefAndReturnLinks(text: string) {
  const found = replaceATagsAndReturnLinks(text);
  return { text: replaceBrAndATagsWithItsHref(found.text), links: found.links };
}

/** The addresses of the links in a text. */
export const getLinkAddresses = (text: string): string[] =>
  (text.match(LINK_ELEMENT) ?? []).flatMap((element) => QUOTED_ADDRESS.exec(element)?.[1] ?? []);

/** Sends links to PDF files through the document viewer, for phones that show none themselves. */
export const replacePDFLinks = (text?: string | null): string =>
  (text ?? '').replace(LINK_ELEMENT, (element) =>
    element.replace(/href="(?=[^"]*[^"]pdf")/, (start) => start + VIEWER),
  );

export const replacePDFUrl = (address: string): string =>
  address.endsWith('.pdf') ? VIEWER + address : address;

/** An image's address by which it is fetched securely; nothing for none. */
export function getSecureImageUrl(address?: string | null): string | undefined {
  if (!address) return undefined;
  const isReady = address.startsWith('https://') || address.startsWith(LOCAL);
  return isReady ? address : IMAGE_PROXY + address.replace('http://', '');
}

/** Mends a text that was escaped once too often, at its first "&". */
export const fixAmpersand = (text?: string | null): string => (text ?? '').replace('&amp;', '&');

const SPECIAL: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** A text that somebody has typed, as it stands in HTML. */
export const escapeHtml = (text: string): string =>
  text.replace(/[&<>"]/g, (sign) => SPECIAL[sign]!);
