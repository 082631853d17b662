/*
 * Turns a member's id into everything the profile screen draws. Each mount asks the server for the
 * profile, while a copy already in the store is shown meanwhile. Loading and failure therefore
 * count only as long as there is no copy. The answer comes back through the reducer and the
 * selector, not through the promise.
 */
import dayjs from 'dayjs';
import { useCallback, useEffect } from 'react';

import { selectors as core } from '@/core';
import { DATE_FORMATS } from '@/core/constants';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { capitalized } from '@/core/utils/capitalized';
import { htmlDecode } from '@/core/utils/parsers';
import { renderCloseModalImage } from '@/ui';

import * as actions from '../actions';
import * as selectors from '../selectors';
import type { Id, UserDetails } from '../types';

export interface UserProfileProps {
  navigation: AppNavigation;
  id: Id;
}

/** Places come in capitals, or however somebody has typed them. */
const readPlace = (place: UserDetails['location']): string =>
  capitalized(htmlDecode(place?.name ?? '').toLowerCase());

export const WithUserProfileBase = withLogic(function useUserProfile({
  id,
  navigation,
}: UserProfileProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => selectors.getUserDetails(state, id));
  const isLoading = useAppSelector(selectors.isLoadingUserProfile);
  const ownCompanyId = useAppSelector(core.getCurrentUserCompanyId);
  useEffect(() => renderCloseModalImage(navigation), [navigation]);
  const hasFailed = useAppSelector(selectors.hasUserProfileFailed);
  // `void` makes this return undefined, because an effect may return only a cleanup function. Its
  // identity changes with `id`, so the effect below loads again for another member; the retry
  // button uses the same function.
  const load = useCallback(() => void dispatch(actions.getUserData(id)), [dispatch, id]);
  useEffect(load, [load]);

  // Before the profile arrives the empty object leaves all of these undefined, and the texts below
  // come out empty instead of throwing.
  const { preferredName, firstName, lastName, dateRegistered, company } = user ?? {};
  const companyId = String(company?.id ?? '');
  // Ids are compared as strings, so 7 and "7" match. Two members without an employer both have 0
  // and must not pass as colleagues, hence the first check.
  const isColleague = companyId !== '0' && companyId === String(ownCompanyId ?? '');
  // A missing or zero timestamp gives an empty text, not a day in 1970.
  const date = dateRegistered
    ? dayjs.unix(dateRegistered).format(DATE_FORMATS.monthFullDayYearFull)
    : '';
  return {
    user,
    isLoading: Boolean(isLoading) && !user,
    hasFailed: hasFailed && !user,
    retry: load,
    name: [preferredName || firstName, lastName].filter(Boolean).join(' '),
    joined: `${i18n.t('joinSuccess')} ${date}`,
    location: readPlace(user?.location),
    department: isColleague ? readPlace(user?.department) : '',
    isColleague,
  };
});
