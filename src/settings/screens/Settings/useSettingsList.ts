/*
 * Builds the rows of the settings menu in two groups, from what the member's account and programme
 * allow. The rows are written out in full at each render, then those that don't apply are filtered
 * out and the rest get their title, key and action. On mount it also loads the member's privacy
 * settings, whose presence in the store decides on some of the rows.
 */
import { useEffect } from 'react';

import { LIST_OPTION_TYPES } from '@/core/constants';
import { appStoreUrl } from '@/core/editions';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import {
  getCurrentUserId,
  isFernwise,
  isFriendsAndFamilyEnabled,
  rememberMeEnabled,
} from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getFullAppVersion } from '@/core/version';
import { actions, selectors } from '@/session';

import { getCurrentUserPrivacySettings as loadPrivacySettings } from '../../actions';
import { ICONS } from '../../constants';
import { getCurrentUserPrivacySettings } from '../../selectors';

const { ACTION_BUTTON, EXTERNAL_LINK_BUTTON, SWITCH_BUTTON } = LIST_OPTION_TYPES;

/**
 * One row as it is written down below, before translation; most fields may be left out and get
 * their default when the list is built.
 */
interface Row {
  /** The key of its title. */
  title: string;
  /** Without one, the row draws its own picture. */
  icon?: string;
  /**
   * Left out means shown; only false removes the row.
   */
  isShown?: boolean;
  /**
   * Left out means a plain row that is pressed.
   */
  type?: (typeof LIST_OPTION_TYPES)[keyof typeof LIST_OPTION_TYPES];
  /**
   * The screen a press leads to; without one, the row's action does nothing.
   */
  route?: string;
  /**
   * The address for a row that leads out of the app.
   */
  link?: string;
  rightTitle?: string;
  switchSettings?: object;
}

export const WithSettingsListBase = withLogic(function useSettingsList({
  navigation,
}: {
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(getCurrentUserId);
  // False until the load below has brought at least one record, so the rows that depend on it can
  // appear after the menu is first drawn.
  const hasPrivacySettings = useAppSelector(getCurrentUserPrivacySettings).length > 0;
  const isSso = useAppSelector(selectors.isSso);
  const hasAccountsToLink = useAppSelector(selectors.hasAccountsToLink);
  const isRemembered = useAppSelector(selectors.getRememberMe);
  const hasFriends = useAppSelector(isFriendsAndFamilyEnabled);
  const isSmartModeOptionShown = !useAppSelector(isFernwise);
  const hasRememberMe = useAppSelector(rememberMeEnabled);

  // Runs again when the user changes, as the settings belong to one member.
  useEffect(() => void dispatch(loadPrivacySettings(userId)), [dispatch, userId]);

  // The order written here is the order on the screen. Changing the password needs both loaded
  // privacy settings and an account without single sign-on.
  const rows: Row[][] = [
    [
      { title: 'account', icon: ICONS.user, route: ROUTES.account() },
      {
        title: 'notificationsSettingsTitle',
        icon: ICONS.bell,
        route: ROUTES.notificationsEmailsSettings(),
      },
      {
        title: 'privacySettingsTitle',
        icon: ICONS.eye,
        route: ROUTES.privacySettings(),
        isShown: hasPrivacySettings,
      },
      {
        title: 'changePasswordTitle',
        icon: ICONS.password,
        route: ROUTES.changePassword(),
        isShown: hasPrivacySettings && !isSso,
      },
      {
        title: 'linkAccounts',
        icon: ICONS.userCircle,
        route: ROUTES.linkAccounts(),
        isShown: hasAccountsToLink,
      },
      {
        title: 'invitation.findFriendsAndFamily',
        icon: ICONS.userPlus,
        route: ROUTES.findFriendsAndFamily(),
        isShown: hasFriends,
      },
      {
        title: 'goalSmartMode.title',
        route: ROUTES.smartModeSettings(),
        isShown: isSmartModeOptionShown,
      },
    ],
    [
      {
        title: 'updateApp',
        icon: ICONS.update,
        type: EXTERNAL_LINK_BUTTON,
        link: appStoreUrl,
        rightTitle: i18n.t('updateAppRight', { version: getFullAppVersion() }),
      },
      {
        title: 'keep_me_signed_in',
        icon: ICONS.badge,
        type: SWITCH_BUTTON,
        isShown: hasRememberMe,
        switchSettings: {
          switchButton: true,
          switched: isRemembered,
          // Carries no value: the action toggles what the store holds, and the switch follows
          // through isRemembered.
          onSwitch: () => dispatch(actions.toggleRememberMe()),
        },
      },
    ],
  ];
  // isShown and route are taken out of the row, so the drawn component doesn't get them. The
  // untranslated title serves as the key, which stays the same in any language and must be unique
  // within its group. For cutBorder, 'account' in group 0 gives true, the smart mode row there
  // gives false, and 'updateApp' in group 1 gives false.
  return {
    optionsList: rows.map((group, groupIndex) =>
      group
        .filter(({ isShown = true }) => isShown)
        .map(({ title, route, type = ACTION_BUTTON, isShown: _, ...row }) => ({
          ...row,
          type,
          key: title,
          title: i18n.t(title),
          action: () => route && navigateFrom(navigation, route),
          // The line under the first group goes from edge to edge, and so do those of the second.
          cutBorder: !groupIndex && title !== 'goalSmartMode.title',
        })),
    ),
  };
});
