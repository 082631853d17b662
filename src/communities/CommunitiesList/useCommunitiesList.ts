import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';

import { TYPES } from '../constants';
import { COMMUNITIES_DATA_BY_TYPE } from '../selectors';
import type { CommunityList } from '../types';
import { useCommunityList } from '../useCommunityList';

const TITLES: Partial<Record<CommunityList, string>> = {
  [TYPES.INVITATIONS]: 'invitedCommunities',
  [TYPES.RECENT]: 'recent',
};

export const WithCommunitiesListBase = withLogic(function useCommunitiesList({
  type,
}: {
  navigation: AppNavigation;
  type: CommunityList;
}) {
  const i18n = useTranslator();
  const known = type in COMMUNITIES_DATA_BY_TYPE ? type : TYPES.ALL;
  const title = TITLES[known];
  return { title: title && i18n.t(title), ...useCommunityList(known) };
});
