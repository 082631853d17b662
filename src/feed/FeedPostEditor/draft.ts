import { hasUrlInStr } from '@/core/utils/validation';

import type { StreamItem } from '../types';

/** Whether a text is a web address as a whole; its scheme may be missing. */
export const isLink = (text: string): boolean => hasUrlInStr(text)?.[0] === text;

/** The post's text as it is sent: its link stands at the end. */
export const joinLink = (text: string, link: string): string => (link ? `${text} ${link}` : text);

export interface Draft {
  postText: string;
  validatedLink: string;
  /** The address of the photo that the post has already. */
  addedImageUrl: string;
  openingText: string;
  isEditing: boolean;
}

/** What the editor opens with: a post as it was written, or nothing. */
export function getInitConfig(post?: StreamItem): Draft {
  const display = post?.streamItemDisplay;
  const raw = display?.userText?.values?.textRaw ?? '';
  const cut = raw.lastIndexOf(' ');
  const last = raw.slice(cut + 1);
  const isLinked = cut >= 0 && isLink(last);
  const media = display?.streamItemMedia;
  return {
    postText: isLinked ? raw.slice(0, cut) : raw,
    validatedLink: isLinked ? last : '',
    addedImageUrl: (media?.type === 'image' && media.src) || '',
    openingText: raw,
    isEditing: Boolean(display),
  };
}
