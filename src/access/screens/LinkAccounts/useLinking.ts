/*
 * Offers three ways to link an account: a social login, the corporate wizard and a partner's
 * single sign-on. They share unlessLinked, which shows a notice instead of starting when the
 * service is among linkedNames. A social login hands its token to the store, the corporate way
 * stores ids and navigates, and the partner way passes the partner's address to sso. An
 * explanatory modal may come before the partner way.
 */
import { getCurrentUserId } from '@/core/selectors';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors } from '@/session';
import { Alert, type InfoModalParams } from '@/ui';

import { getPartnerText } from '../../services/partnerText';
import { sso } from '../../services/sso';
import {
  SOCIAL_SERVICES,
  useSocialSignIn,
  type Failure,
  type SocialService,
} from '../../services/useSocialSignIn';

const { EXTERNAL_SERVICES, EXTERNAL_SERVICES_NO_MODAL, SSO_CONTEXT } = constants;

/** The ways to link an account; one that is linked already says so. */
export function useLinking(navigation: AppNavigation, linkedNames: string[]) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const partnerSSO = useAppSelector(selectors.getPartner).sso;
  const modal = useAppSelector(selectors.getPartnerSsoLinkingModal);
  const partnerId = useAppSelector(selectors.getPartnerId);
  const userId = useAppSelector(getCurrentUserId);
  const { failureOf } = useSocialSignIn();

  const unlessLinked = (service: string, link: () => void) => {
    if (linkedNames.includes(service)) Alert.alert?.('', i18n.t('auth.linkAccount.alreadyLinked'));
    else link();
  };

  // The service matters to the linked check alone; the sign-on target is the partner's one uri,
  // whichever service was tapped. Without a uri there is nothing to open, and the member is told
  // that the feature is not enabled.
  const linkPartner = (service: string) =>
    unlessLinked(service, () => {
      if (partnerSSO?.uri) sso.triggerSSO({ target: partnerSSO.uri }, SSO_CONTEXT.accountLink);
      else Alert.alert?.('', i18n.t('core.featureNotEnabled'));
    });

  return {
    linkSocial: (ssotype: SocialService) =>
      unlessLinked(ssotype, () => {
        // Only what the member can put right is worth a word here.
        const onFailure: Failure = (error) => error?.displayMessage && failureOf(ssotype)(error);
        // The outcome arrives through the two callbacks, so the call is not awaited. The access
        // token goes to ssoLinkUser under the key token, next to the service it came from.
        void SOCIAL_SERVICES[ssotype].login(
          ({ accessToken: token }) => void dispatch(actions.ssoLinkUser({ token, ssotype })),
          onFailure,
        );
      }),

    linkCorporate: () =>
      unlessLinked(EXTERNAL_SERVICES.corporate, () => {
        const data = { partner_id: partnerId, user_id: userId };
        // Dispatched before the navigation, so that the link data is updated ahead of the wizard's
        // opening.
        dispatch(actions.updateCorporateAccountLinkData(data, true));
        navigateFrom(navigation, ROUTES.corporateAccountLink());
      }),

    /** Some partners first explain what is going to happen. */
    linkService(service: string) {
      if (!modal || !EXTERNAL_SERVICES_NO_MODAL.includes(service)) {
        linkPartner(service);
        return;
      }
      // The early return above guarantees that modal is set here. The language is asked for when
      // the service is tapped, so the texts follow the current choice.
      const textOf = (name: string) => getPartnerText(modal[name], i18n.acceptLanguage());
      const params: InfoModalParams = {
        iconName: 'user',
        title: textOf('title_string'),
        text: textOf('first_string'),
        textSecondLine: textOf('second_string'),
        isButtonVisible: false,
        buttons: [
          { text: i18n.t('got_it'), isBoldText: true, onPress: () => linkPartner(service) },
          { text: i18n.t('button_cancel') },
        ],
      };
      // Linking waits for the modal's first button, and the check for an already linked account
      // runs at that press. The cancel button has no handler and so starts nothing.
      navigateFrom(navigation, ROUTES.infoModal(), { ...params });
    },
  };
}
