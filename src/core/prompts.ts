import { t } from '@/i18n';
import { systemLinks } from '@/platform/links';
import { requestStoreReview } from '@/platform/storeReview';
import { baseColors } from '@/theme';

import { APP_STORE_REVIEW_STEPS } from './constants';
import { appName, appStoreUrl } from './editions';
import { navigate } from './navigationRef';
import { ROUTES } from './routes';

/** Opens the edition's store page when the phone can. */
export async function openAppStoreUrl(): Promise<void> {
  const canOpen = await systemLinks.canOpen(appStoreUrl).catch(() => false);
  if (canOpen) await systemLinks.open(appStoreUrl).catch(() => {});
}

/** Tells the member that this version is too old to go on with. */
export const showUpgradeAppModal = (): void =>
  navigate(ROUTES.infoModal(), {
    iconName: 'download',
    text: t('core.checkAppVersion.message'),
    buttonTitle: t('core.checkAppVersion.button', { appName }),
    onButtonPress: openAppStoreUrl,
    iconBackgroundColor: baseColors.primary,
    isTextCentered: true,
    isAppUpgradeModal: true,
  });

const openRatingStep = (id: string, currentStep: string) =>
  navigate(ROUTES.appRatingAlerts(), { id, currentStep });

/** The steps by which a content member is led to the store's rating dialog. */
export const AppRatingService = {
  showAppRatingRequest: (): void =>
    openRatingStep('AppRatingEnjoy', APP_STORE_REVIEW_STEPS.ENJOYING),
  showFeedbackRequest: (): void =>
    openRatingStep('AppRatingFeedback', APP_STORE_REVIEW_STEPS.FEEDBACK),
  showAppStoreRequest: (): void =>
    openRatingStep('AppRatingAppStore', APP_STORE_REVIEW_STEPS.APP_STORE),
  showInAppFeedbackForm: (): void => navigate(ROUTES.feedback()),
  showNativeAppRating: (): void =>
    void requestStoreReview()
      .then((isAsked) => {
        if (isAsked) console.log('native app store rating request presented');
      })
      .catch(() => {}),
};
