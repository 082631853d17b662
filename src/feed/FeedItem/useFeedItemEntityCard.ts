import dayjs from 'dayjs';

import { DATE_FORMATS, ENTITIES } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import type { Id } from '@/core/types';
import type { Translator } from '@/i18n';

import { STREAM_ITEM_TYPE_SLUGS } from '../constants';
import { getFeed } from '../selectors';
import type { RelatedItem, StreamItem } from '../types';

interface Props {
  streamItemId: Id;
  navigation: AppNavigation;
  onEntityDetails: () => void;
}

interface Content {
  name?: string;
  image?: string;
  icon?: string;
  additionalData?: string;
}

const SLUGS = STREAM_ITEM_TYPE_SLUGS;

const isMember = ({ relationTypeSlug, isMember: own, viewer }: StreamItem): boolean =>
  own !== undefined && relationTypeSlug === ENTITIES.group
    ? Boolean(own)
    : Boolean(viewer?.isMember);

type Count = 'numMembers' | 'numEventAttendees' | 'numChallengeParticipants';

/** "March 05 @ 3pm • "; the last sign parts it from the number of people. */
function formatEventDate(dateTime?: string): string {
  if (!dateTime) return '';
  const date = dayjs(dateTime);
  const { monthFullDayShortTime, monthFullDayTwelveHoursTime } = DATE_FORMATS;
  return date.format(date.minute() ? monthFullDayShortTime : monthFullDayTwelveHoursTime);
}

/** The platform has one kind of post for all that people join; its card is that of what they have joined. */
const JOINED: Record<string, string | undefined> = {
  [ENTITIES.group]: SLUGS.add_group,
  [ENTITIES.challenge]: SLUGS.group_join_challenge,
};
const getKind = ({ streamItemTypeSlug: kind, relationTypeSlug }: StreamItem) =>
  (kind === SLUGS.join_event_group_challenge && JOINED[relationTypeSlug ?? '']) || kind;

/** What the card tells of a community, an event or a challenge. */
export function determineContent(post: StreamItem, i18n: Pick<Translator, 't'>): Content {
  const details = (post.relatedItemDetails ?? {}) as RelatedItem;
  const count = (field: Count, withUser: string, others: string) =>
    i18n.t(isMember(post) ? withUser : others, { num: post[field] || details[field] || 0 });

  switch (getKind(post)) {
    case SLUGS.add_group: {
      const values = post.streamItemDisplay?.generatedText?.values;
      const name = details.groupName ?? values?.group_name;
      const content = { icon: 'users', image: details.groupImageURL };
      if (!Object.keys(details).length) {
        return { ...content, name: i18n.t('entityHasBeenDeleted', { name: name ?? '' }) };
      }
      const people = count('numMembers', 'numberOfMembersWithUser', 'numberOfMembers');
      return { ...content, name, additionalData: people };
    }
    case SLUGS.add_event:
    case SLUGS.add_company_event: {
      const people = details.numEventAttendees
        ? count('numEventAttendees', 'numberOfAttendeesWithUser', 'numberOfAttendees')
        : '';
      return {
        icon: 'calendar-alt',
        name: details.eventName,
        image: details.eventImageURL,
        additionalData: formatEventDate(details.eventDateTime) + people,
      };
    }
    case SLUGS.join_event_group_challenge:
      return {
        icon: 'trophy-alt',
        name: details.eventName,
        image: details.eventImageURL,
        additionalData: details.numEventAttendees
          ? count('numEventAttendees', 'numberOfAttendeesWithUser', 'numberOfAttendees')
          : '',
      };
    case SLUGS.add_challenge:
    case SLUGS.group_join_challenge:
      return {
        icon: 'trophy-alt',
        name: details.challengeName,
        image: details.challengeImageURL,
        additionalData: details.numChallengeParticipants
          ? count(
              'numChallengeParticipants',
              'numberOfParticipantsWithUser',
              'numberOfParticipants',
            )
          : '',
      };
    default:
      return {};
  }
}

export const WithFeedItemEntityCardBaseBase = withLogic(function useFeedItemEntityCard({
  streamItemId,
}: Props) {
  const i18n = useTranslator();
  const stream = useAppSelector((state) => getFeed(state, streamItemId));
  return { stream, ...(stream && determineContent(stream, i18n)) };
});
