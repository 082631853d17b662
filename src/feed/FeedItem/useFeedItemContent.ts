import type { ReactNode } from 'react';

import { openSharedLink } from '@/core/links';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import type { Id } from '@/core/types';
import { htmlDecode, prepareHtmlText } from '@/core/utils/parsers';

import { STREAM_ITEM_TYPE_SLUGS } from '../constants';
import { getFeed } from '../selectors';
import type { StreamItem } from '../types';

const { status_update, add_activities, add_notification } = STREAM_ITEM_TYPE_SLUGS;
/** What the author has written, and the page that they share. */
export function determineContent({ streamItemTypeSlug, streamItemDisplay }: StreamItem) {
  const { link, title, description } = streamItemDisplay?.streamItemMedia ?? {};
  const text = prepareHtmlText(streamItemDisplay?.userText?.values?.text);
  switch (streamItemTypeSlug) {
    case status_update:
      return { userText: text || link || '', title, link, description };
    case add_activities:
    case add_notification:
      return { userText: text };
    default:
      return { userText: '' };
  }
}

export const WithFeedItemContentBase = withLogic(function useFeedItemContent({
  streamItemId,
}: {
  streamItemId: Id;
  /** What the post is about. */
  children?: ReactNode;
}) {
  const post = useAppSelector((state) => getFeed(state, streamItemId));
  const { userText, title, link } = determineContent(post ?? { streamItemId });
  const { type, src } = post?.streamItemDisplay?.streamItemMedia ?? {};
  return {
    userText,
    title: title ? htmlDecode(title) : '',
    link,
    image: type === 'image' || type === 'iframe' ? src : undefined,
    openLink: (address: string) => openSharedLink(address),
  };
});
