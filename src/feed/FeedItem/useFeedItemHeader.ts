import dayjs from 'dayjs';

import { selectors as core } from '@/core';
import { ENTITIES } from '@/core/constants';
import { useMinute } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import type { Id } from '@/core/types';
import { fromNow } from '@/core/utils/fromNow';
import { generateStringWithValuesStyled } from '@/core/utils/parsers';
import { selectors as session } from '@/session';
import { appFonts, baseColors } from '@/theme';
import { Text } from '@/ui';

import { STREAM_ITEM_TYPE_SLUGS } from '../constants';
import { getFeed } from '../selectors';
import type { GeneratedValues, StreamItem } from '../types';

interface Props {
  streamItemId: Id;
  navigation: AppNavigation;
  onEntityDetails: (event?: unknown, placeholder?: string) => void;
  onUserDetails: (id?: Id) => void;
}

const ENTITY_NAMES = ['group_name', 'event_name', 'challenges.name', 'events.name', 'groups.name'];
const ABOUT_ENTITIES: (string | null | undefined)[] = [
  ENTITIES.group,
  ENTITIES.challenge,
  ENTITIES.event,
];

const getFullName = (owner: StreamItem['owner']) =>
  [owner?.firstName, owner?.lastName].filter(Boolean).join(' ');

/** The author goes by the name that their record has now. */
function withAuthor(values: GeneratedValues, name: string): GeneratedValues {
  const { list_of_user_names: names, user } = values;
  if (names) return { ...values, list_of_user_names: [name, ...names.split(',').slice(1)].join() };
  return user?.name ? { ...values, user: { ...user, name } } : values;
}

/** Colours are those of the company, which may come after this module. */
function getStyles() {
  const entity = { ...appFonts.mdBold, color: baseColors.secondary };
  return {
    'user.name': { ...appFonts.mdBold, color: baseColors.primary },
    ...Object.fromEntries(ENTITY_NAMES.map((name) => [name, entity])),
  };
}

export const WithFeedItemHeaderBaseBase = withLogic(function useFeedItemHeader({
  streamItemId,
  onEntityDetails,
  onUserDetails,
}: Props) {
  useMinute();
  const i18n = useTranslator();
  const post = useAppSelector((state) => getFeed(state, streamItemId));
  const user = useAppSelector(core.getCurrentUser);
  const isFernwise = useAppSelector(core.isFernwise);
  const isWhitelabel = useAppSelector(session.isWhitelabel);
  const programName = useAppSelector(session.getProgramName);
  const customPoints = useAppSelector(core.getCustomPointsUnit);

  const { owner, relationTypeSlug, streamItemTypeSlug, streamItemDisplay } = post ?? {};
  const { template, values } = streamItemDisplay?.generatedText ?? {};
  const name = getFullName(owner);

  const isRegistration = streamItemTypeSlug === STREAM_ITEM_TYPE_SLUGS.add_user;
  const ownProgramName =
    isRegistration && isWhitelabel && !isFernwise
      ? programName || (user.fullProgramName as string | undefined)
      : undefined;
  const sentence =
    template && values
      ? generateStringWithValuesStyled(
          template,
          withAuthor(values, name),
          getStyles(),
          ABOUT_ENTITIES.includes(relationTypeSlug) ? onEntityDetails : null,
          Text,
          false,
          ownProgramName,
        )
      : null;
  const hasPoints =
    streamItemTypeSlug === STREAM_ITEM_TYPE_SLUGS.add_activities && Boolean(values?.points);

  return {
    name,
    avatarURL: post?.avatarURL,
    authorId: owner?.userId,
    isOwn: String(owner?.userId) === String(user.userId),
    sentence,
    points: hasPoints ? ` (${values!.points} ${i18n.t('activityPoints', { customPoints })})` : '',
    date: post?.timestampCreated ? fromNow(dayjs.unix(post.timestampCreated)) : '',
    onlyMeText: post?.private === 1 ? i18n.t('visibleOnlyToMe') : '',
    goToUserDetails() {
      onUserDetails(owner?.userId);
      tracker.logEvent('view', { entity: relationTypeSlug, stream: true });
    },
  };
});
