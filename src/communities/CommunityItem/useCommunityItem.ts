import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { hideKeyboardBeforePush } from '@/core/utils/modals';

import { inviterOf, pictureOf } from '../picture';
import * as selectors from '../selectors';
import type { Id } from '../types';

export interface CommunityItemProps {
  id: Id;
  navigation: AppNavigation;
  /** Hears of a press before the community opens. */
  locationChangeCallback?: () => void;
}

export const WithCommunityItemBase = withLogic(function useCommunityItem({
  id,
  navigation,
  locationChangeCallback,
}: CommunityItemProps) {
  const i18n = useTranslator();
  const community = useAppSelector((state) => selectors.getSingleCommunity(state, id));
  const { isInvitation, numEvents = 0 } = community ?? {};
  return {
    community,
    picture: pictureOf(community),
    inviter: isInvitation ? inviterOf(community) : undefined,
    invitationType: i18n.t('invitationCommunity'),
    events: numEvents > 0 ? i18n.t('communityEvents', { numberOfEvents: numEvents }) : '',
    open() {
      locationChangeCallback?.();
      hideKeyboardBeforePush(ROUTES.communityDetails(), { id }, navigation);
    },
  };
});
