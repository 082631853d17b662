import { LINKS } from '../../data/posts';
import type { SharedLink } from '../../shared/posts';
import { pictureOf } from '../../shared/pictures';
import type { World } from '../../world';

/** A web address; its scheme may be missing. */
const LINK = /(?:https?:\/\/)?(?:[\w-]+\.)+[a-z]{2,}(?::\d+)?(?:[/?#]\S*)?/i;
const LAST_WORD = /(^|\s)(\S+)$/;

export const findLink = (text: string): string | undefined => LINK.exec(text)?.[0];

/** A link that ends a text, and the text without it. */
export function splitLink(typed: string): { text: string; link?: string } {
  const [ending, , word = ''] = LAST_WORD.exec(typed) ?? [];
  if (ending === undefined || findLink(word) !== word) return { text: typed };
  return { text: typed.slice(0, typed.length - ending.length), link: word };
}

const SCENES = ['hills', 'road', 'lake', 'city'];

/** What a page tells of itself. No page is fetched here, so its host stands for its title. */
export function previewOf(url: string): SharedLink {
  const known = LINKS.find((link) => link.url === url);
  const { hostname, pathname } = new URL(/^https?:/i.test(url) ? url : `https://${url}`);
  return {
    url,
    title: known?.title ?? hostname.replace(/^www\./, ''),
    description: known ? '' : pathname.replace(/[/_-]+/g, ' ').trim(),
    picture: SCENES[url.length % SCENES.length]!,
    isVideo: known?.isVideo,
  };
}

/** The same in the shape of a post. */
export function presentPreview(world: World, url: string) {
  const { title, description, picture } = previewOf(url);
  const streamItemMedia = { src: pictureOf(world, picture), link: url, title, description };
  return { streamItemDisplay: { streamItemMedia } };
}
