import { useEffect } from 'react';

import { withLogic, type ViewProps } from '@/core/logic';
import { isFernwise, isQuarn } from '@/core/selectors';
import { appEvents, type InAppDeepLink } from '@/core/eventBus';
import type { SsoResult } from '@/core/links';
import type { AppNavigation, ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { global } from '@/core/sessionRecord';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';

import { useIncomingLinks } from '../../links/useIncomingLinks';
import { useUnfinishedRegistration } from '../../wizards/signInEvents';

import { useEnvironment } from './useEnvironment';

const { EXTERNAL_SERVICES, QUARN_SSO_TYPE, REGISTRATION_STEPS, SSO_CONTEXT } = constants;
const ERROR_DURATION = 3000;

/**
 * Brings back the programme that a sign-on was begun for, which is gone when the app has ended behind the
 * browser. Answers whether it is there.
 */
const loadStartedProgram = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { systemSubdomain: programName } = global;
  const isThere = () => {
    const { enteredProgramName, subdomain } = selectors.getCompany(getState());
    return [enteredProgramName, subdomain].includes(programName);
  };
  if (!isThere()) await dispatch(actions.getProgramConfigurations({ programName }));
  return isThere();
};

/** Opens the wizard that goes on from a sign-on in the browser. */
function useSsoReturn(navigation: AppNavigation, isQuarnBuild: boolean) {
  const dispatch = useAppDispatch();
  const { setTimeout } = useTimers();
  useEffect(() => {
    const clearQuarnCreateAccountError = () =>
      setTimeout(() => dispatch(actions.clearCreateAccountError()), ERROR_DURATION);
    const onLink = ({ link, payload }: InAppDeepLink) => {
      const { context, ssotype } = (payload || {}) as SsoResult;
      if (ssotype === EXTERNAL_SERVICES.saml && navigation.isFocused()) {
        // The wizard that waited for it ended with the app, behind the browser.
        navigation.push(ROUTES.signInFlow());
        return;
      }
      const isQuarnMember = isQuarnBuild || ssotype === QUARN_SSO_TYPE;
      // Their account was created just now, before this screen could be drawn with what came of it.
      const hasQuarnCreateAccountError =
        isQuarnMember &&
        dispatch((_, getState) => Boolean(selectors.getCreateAccountError(getState())));
      if (isQuarnBuild && hasQuarnCreateAccountError) {
        clearQuarnCreateAccountError();
        return;
      }
      if (link !== SSO_CONTEXT.signUp || context !== SSO_CONTEXT.signUp) return;
      const { location, register } = REGISTRATION_STEPS;
      if (isQuarnMember && !hasQuarnCreateAccountError) {
        navigation.push(ROUTES.signup(), { step: location });
      } else {
        // Without its programme the registration begins with naming one.
        void dispatch(loadStartedProgram()).then((isThere) =>
          navigation.push(ROUTES.signup(), isThere ? { step: register } : {}),
        );
      }
    };
    appEvents.on('InAppDeepLink', onLink);
    return () => appEvents.off('InAppDeepLink', onLink);
  }, [dispatch, isQuarnBuild, navigation, setTimeout]);
}

export const WithWelcomeBase = withLogic(function useWelcome({ navigation }: ScreenProps) {
  const i18n = useTranslator();
  const isFernwiseBuild = useAppSelector(isFernwise);
  const isQuarnBuild = useAppSelector(isQuarn);
  const isLoadingCompany = useAppSelector(selectors.isLoadingCompany);
  const isBusy = useAppSelector(
    (state) =>
      selectors.isLoggingIn(state) ||
      selectors.isCreatingAccount(state) ||
      selectors.isLoadingProgramDetails(state),
  );
  const isLoggingInQuarn = isQuarnBuild && isBusy;
  const { environment, delayLongPress, changeEnv } = useEnvironment();

  useIncomingLinks(navigation);
  useSsoReturn(navigation, isQuarnBuild);
  useUnfinishedRegistration(navigation, (step) => step !== REGISTRATION_STEPS.verify);
  useEffect(() => tracker.logEvent('PreLogin_View_Page1'), []);

  const open = (route: string) => () => {
    if (!isLoadingCompany && !isLoggingInQuarn) navigation.push(route);
  };
  return {
    slides: useAppSelector(selectors.getSlides),
    isFernwise: isFernwiseBuild,
    isQuarn: isQuarnBuild,
    signinLabel: i18n.t('signin') + (environment === 'live' ? '' : ` ${environment}`),
    signupLabel: i18n.t('signup'),
    isLoggingInQuarn,
    delayLongPress,
    changeEnv,
    onSignIn: open(ROUTES.signInFlow()),
    onSignUp: open(ROUTES.signup()),
  };
});

export type WelcomeLogic = ViewProps<typeof WithWelcomeBase>;
