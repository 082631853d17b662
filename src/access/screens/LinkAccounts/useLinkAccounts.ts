/*
 * Works out which sign-in services to list and what a tap or a swipe on them does. It requests the
 * programme details, reads the enabled and linked services from the store, and builds one row per
 * service, with link callbacks from useLinking and disconnect callbacks from useUnlinking. It
 * keeps no state of its own: the rows are derived afresh from the store at each render.
 */
import { useCallback, useEffect } from 'react';

import { withLogic } from '@/core/logic';
import { getCurrentUser, getPartnerSubdomain } from '@/core/selectors';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector, type AppState } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors } from '@/session';
import { baseColors } from '@/theme';

import { useLinking } from './useLinking';
import { useUnlinking } from './useUnlinking';

/** A service by which the member can sign in. */
export interface AccountRow {
  /**
   * Serves as the row's React key and as the name looked up among the linked accounts, so it has
   * to be unique within the list and spelled as in the store.
   */
  service: string;
  title: string;
  icon: { name: string; color: string; type: string };
  isLinked: boolean;
  link: () => void;
  disconnect: () => void;
}

const { apple, corporate, facebook, google } = constants.EXTERNAL_SERVICES;

/**
 * The programme whose services can be linked: the edition's, or the member's company. The session start
 * loads a partner's own.
 */
const getProgramToLoad = (state: AppState): string =>
  getPartnerSubdomain(state) ||
  (getCurrentUser(state).partnerSubdomain ? '' : selectors.getCompanySubdmain(state));

export const WithLinkAccountsBase = withLogic(function useLinkAccounts({
  navigation,
}: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // The edition's subdomain wins if there is one. Otherwise a member with a partnerSubdomain gives
  // an empty name, for which load sends nothing, and other members give their company's.
  const programToLoad = useAppSelector(getProgramToLoad);
  const linkedNames = useAppSelector(selectors.getEnabledExternalAccountNames);
  const partnerServices = useAppSelector(selectors.getOtherEnabledExternalServices);
  const hasServices = useAppSelector(selectors.isEnabledExternalServices);
  const isGoogleEnabled = useAppSelector(selectors.isGoogleEnabled);
  const isFacebookEnabled = useAppSelector(selectors.isFacebookEnabled);
  const isAppleEnabled = useAppSelector(selectors.isAppleEnabled);
  const isRetailUser = useAppSelector(selectors.isRetailUser);
  // The app's own name stands in when the programme has none, so that the empty message still
  // reads as a full sentence.
  const programName = useAppSelector(selectors.getProgramName) || i18n.t('appname');
  const isLinking = useAppSelector(selectors.isLinkingAccount);
  const isDeleting = useAppSelector(selectors.isDeletingAccount);
  const isLoadingProgram = useAppSelector(selectors.isLoadingProgramDetails);
  const { linkSocial, linkCorporate, linkService } = useLinking(navigation, linkedNames);
  const { unlinkService, unlinkCorporate } = useUnlinking();

  const isUnanswered = useAppSelector(selectors.isProgramDetailsUnanswered);
  // Serves both the effect below and the retry button. It has to be memoised: a new function at
  // each render would rerun the effect and request the details again and again. As it is, the
  // request goes out on mount and when the programme name changes.
  const load = useCallback(() => {
    if (programToLoad) void dispatch(actions.getProgramDetails({ programName: programToLoad }));
  }, [dispatch, programToLoad]);
  useEffect(load, [load]);

  const isLinked = (service: string) => linkedNames.includes(service);
  // The service's identifier doubles as its title here, untranslated, unlike in the corporate and
  // partner rows.
  const social = (
    service: typeof apple | typeof facebook | typeof google,
    name: string,
    color: string,
  ): AccountRow => ({
    service,
    title: service,
    icon: { name, color, type: 'brands' },
    isLinked: isLinked(service),
    link: () => linkSocial(service),
    disconnect: () => unlinkService(service),
  });
  const corporateRow: AccountRow = {
    service: corporate,
    title: i18n.t(corporate),
    icon: { name: 'briefcase', color: baseColors.black, type: 'light' },
    isLinked: isLinked(corporate),
    link: linkCorporate,
    disconnect: unlinkCorporate,
  };
  const partnerRow = (service: string): AccountRow => ({
    service,
    title: i18n.t(service),
    icon: { name: 'user-circle', color: baseColors.black, type: 'light' },
    isLinked: isLinked(service),
    link: () => linkService(service),
    disconnect: () => unlinkService(service),
  });

  // The order here is the order on the screen. A service that is switched off leaves false, which
  // the filter below removes: with Google on, Facebook and Apple off, a retail user and one
  // partner service, five entries become three rows. A linked corporate account is listed for
  // other users too, so that they can still disconnect it.
  const rows: (AccountRow | false)[] = [
    isGoogleEnabled && social(google, 'google', baseColors.google),
    isFacebookEnabled && social(facebook, 'facebook-square', baseColors.facebook),
    isAppleEnabled && social(apple, 'apple', baseColors.apple),
    (isRetailUser || isLinked(corporate)) && corporateRow,
    ...partnerServices.map(partnerRow),
  ];
  // Without enabled services the rows are emptied even if one qualified above, such as a retail
  // user's corporate row. The list and the notice about missing services therefore exclude each
  // other.
  return {
    title: i18n.t('linkAccounts'),
    emptyMessage: i18n.t('noAccountsToLink', { program_name: programName }),
    rows: hasServices ? rows.filter((row) => row !== false) : [],
    noEnabledServices: !hasServices,
    hasFailed: isUnanswered,
    retry: load,
    isLoading: isLinking || isDeleting || isLoadingProgram,
  };
});
