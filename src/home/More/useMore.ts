import dayjs from 'dayjs';
import { useEffect, useState } from 'react';

import { selectors as core } from '@/core';
import { LIST_AGE, useReturn } from '@/core/hooks/useReturn';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { global } from '@/core/sessionRecord';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import { fromNow } from '@/core/utils/fromNow';
import { openUrl } from '@/core/utils/links';
import { webView } from '@/core/utils/webView';
import { actions as devices, selectors as deviceSelectors } from '@/devices';
import { actions as onboarding, selectors as onboardingSelectors } from '@/onboarding';
import { actions as session, selectors as sessionSelectors } from '@/session';
import { actions as settings, selectors as settingsSelectors } from '@/settings';
import { ActionSheet } from '@/ui';

type RowRoute = 'settings' | 'appsDevices' | 'reachGoal' | 'feedback';

export interface MoreRow {
  id: string;
  /** The key of its text. */
  title: string;
  route?: RowRoute;
  icon?: string;
}

const settingsRow: MoreRow = { id: 'settings', title: 'settings', route: 'settings', icon: 'cog' };
const appsDevicesRow: MoreRow = {
  id: 'appsAndDevices',
  title: 'appsAndDevices.header',
  route: 'appsDevices',
  icon: 'watch-fitness',
};
const assistanceRow: MoreRow = {
  id: 'EAP',
  title: 'eapSavingWithoutDataToast.danger.title',
  route: 'reachGoal',
  icon: 'hands-helping',
};
const helpSupportId = 'helpAndSupport';
const termsServiceId = 'termsService';
const privacyPolicyId = 'privacyPolicy';
const sectionTwo: MoreRow[] = [
  { id: 'feedback', title: 'feedback', route: 'feedback' },
  { id: helpSupportId, title: 'helpAndSupport' },
  { id: termsServiceId, title: 'termsOfService' },
  { id: privacyPolicyId, title: 'privacyPolicy' },
];

const LIST_ITEM_TYPES = { faq: 'faq', help: 'help' };

/** Whether the employer offers assistance comes with the survey's status, also where there is no survey. */
const loadAssistance = (): AppThunk => (dispatch, getState) => {
  const { userId } = core.getCurrentUser(getState());
  if (userId) void dispatch(onboarding.getHealthSurveyResultStatus(userId));
};

const loadMore = (): AppThunk => (dispatch, getState) => {
  const { companyId, partnerId } = core.getCurrentUser(getState());
  void dispatch(
    session.getTermsOfService(companyId ? { companyId } : { partnerId, isRetail: true }),
  );
  if (companyId) {
    void dispatch(settings.getCompanyTasks(companyId));
    void dispatch(settings.getCompanyFeatures(companyId));
  }
  dispatch(settings.updatePrivacyInformationText(global.isHiddenPrivacyInformationText));
  void dispatch(devices.getAppsDevices());
  dispatch(loadAssistance());
  void dispatch(settings.getFeedbackMetadata(partnerId));
};

export const WithMoreBase = withLogic(function useMore({
  navigation,
}: Pick<ScreenProps, 'navigation'>) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isEAPEnabled = useAppSelector(onboardingSelectors.isEAPEnabled);
  const numDevices = useAppSelector(deviceSelectors.getNumberOfConnectedDevices);
  const lastSync = useAppSelector(deviceSelectors.getLastSyncDate);
  const metadata = useAppSelector(settingsSelectors.getFeedbackMetadata);
  const partnerId = useAppSelector(core.getCurrentUserPartnerId);
  const termsOfServiceUrl = useAppSelector(sessionSelectors.getTermsOfService)?.terms_url;

  useEffect(() => tracker.logEvent('MorePage'), []);
  // The platform's help and documents come in the member's language.
  useEffect(() => dispatch(loadMore()), [dispatch, i18n]);

  // Members look here to see whether their watch still sends. The same answer is older by now.
  const [, redraw] = useState({});
  useReturn(navigation, LIST_AGE, () => {
    void dispatch(devices.getAppsDevices()).then(() => redraw({}));
    dispatch(loadAssistance());
  });

  const getHelpOptions = (items: typeof metadata) =>
    (Array.isArray(items) ? items : [])
      .filter(({ type }) => type === LIST_ITEM_TYPES.faq || type === LIST_ITEM_TYPES.help)
      .map((item) => ({
        title: item.title ?? '',
        onPress: () =>
          item.type === LIST_ITEM_TYPES.faq && item.url
            ? webView(navigation, { url: item.url }, ROUTES.settings())
            : navigateFrom(navigation, ROUTES.feedback(), { option: item }),
      }));
  const openHelp = async () => {
    // What failed to come with the tab is asked for again; a toast tells when it fails once more.
    const items = metadata?.length
      ? metadata
      : await dispatch(settings.getFeedbackMetadata(partnerId));
    if (items && navigation.isFocused()) {
      ActionSheet.open(getHelpOptions(items), null, null, navigation);
    }
  };
  const goToLegal = (legalType: 'terms' | 'policy') => {
    if (legalType === 'terms' && termsOfServiceUrl) openUrl(termsOfServiceUrl);
    else navigateFrom(navigation, ROUTES.legals(), { legalType });
  };

  const synced = lastSync ? fromNow(dayjs(lastSync)) : '--';
  return {
    i18n,
    sectionOne: [settingsRow, appsDevicesRow, ...(isEAPEnabled ? [assistanceRow] : [])],
    sectionTwo,
    subtitles: {
      [appsDevicesRow.id]: `${i18n.t('number_connected', { numDevices })} • ${i18n.t('lastSync')} ${synced}`,
    } as Record<string, string | undefined>,
    handlePress({ id, route }: MoreRow) {
      if (route) navigateFrom(navigation, ROUTES[route](), { myTab: true });
      else if (id === helpSupportId) void openHelp();
      else goToLegal(id === termsServiceId ? 'terms' : 'policy');
    },
  };
});
