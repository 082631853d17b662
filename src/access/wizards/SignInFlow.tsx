/*
 * Runs the sign-in wizard: a finished step calls openNextPage with its name and the member's
 * choice, and determineRegistrationStep picks the name of the next step from these and from facts
 * in the store. The hook then opens that step, starts an automatic sign-on or goes over to the
 * sign-up wizard. The last two are also told by step names, but these have no view in the map at
 * the end, so they must be caught before openStep.
 */
import { isFernwise } from '@/core/selectors';
import { navigateFrom, type RouteParams } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { constants, selectors } from '@/session';

import { useBoundActions } from '../services/boundActions';
import { isSocial, sso } from '../services/sso';
import { CorporatePin } from '../steps/CorporatePin';
import { FindDomainName } from '../steps/FindDomainName';
import { ProgramDomain } from '../steps/ProgramDomain';
import { SignIn } from '../steps/SignIn';
import { SignInEmail } from '../steps/SignInEmail';
import { SignInPassword } from '../steps/SignInPassword';
import { SignInSelection } from '../steps/SignInSelection';

import { createWizardView, withWizard, type Advance, type WizardProps } from './wizard';

const { LOGIN_ITEM_IDS, LOGIN_STEPS, REGISTRATION_STEPS, SAML_SSO_STATUSES } = constants;

interface Facts {
  isPartnerDomain: boolean;
  /** What a SAML sign-on came to. */
  samlStatus?: string;
}

/** Where a SAML sign-on leads; after any other outcome the member can start over. */
function afterSaml(step: string, samlStatus?: string): string {
  // A status that is still undefined matches neither case and gives `step` back, so the member
  // stays with the step they came from.
  if (samlStatus === SAML_SSO_STATUSES.login) return LOGIN_STEPS.autoLogin;
  return samlStatus === SAML_SSO_STATUSES.registration ? LOGIN_STEPS.register : step;
}

export function determineRegistrationStep(
  step: string | undefined,
  choice: string,
  { isPartnerDomain, samlStatus }: Facts,
): string | undefined {
  switch (step) {
    case LOGIN_STEPS.programDomain:
      // Tested before the partner domain, so a member can look up a programme's name on a partner
      // domain too.
      if (choice === LOGIN_ITEM_IDS.findProgramDomain) return LOGIN_STEPS.findProgramDomain;
      return isPartnerDomain ? LOGIN_STEPS.corporatePin : LOGIN_STEPS.signInSelection;
    case LOGIN_STEPS.findProgramDomain:
      return LOGIN_STEPS.programDomain;
    case LOGIN_STEPS.corporatePin:
      return LOGIN_STEPS.signInSelection;
    case LOGIN_STEPS.signInSelection:
      if (choice === LOGIN_ITEM_IDS.advanced) return LOGIN_STEPS.programDomain;
      // A social choice needs no SAML status; only the SAML choice below depends on what the store
      // says of it.
      if (isSocial(choice)) return LOGIN_STEPS.autoLogin;
      return choice === LOGIN_ITEM_IDS.saml ? afterSaml(step, samlStatus) : LOGIN_STEPS.signIn;
    case LOGIN_STEPS.signInEmail:
      if (choice === LOGIN_ITEM_IDS.register) return LOGIN_STEPS.register;
      return choice === LOGIN_ITEM_IDS.saml
        ? afterSaml(step, samlStatus)
        : LOGIN_STEPS.signInPassword;
    // signIn and signInPassword have no case and end here, as does a missing step.
    default:
      return undefined;
  }
}

function useSignInFlow({ navigation, route, step: given }: WizardProps, openStep: Advance) {
  const isFernwiseBuild = useAppSelector(isFernwise);
  const ssoDetails = useAppSelector(selectors.getSsoDetails);
  const company = useAppSelector(selectors.getCompany);
  const isPartnerDomain = useAppSelector(selectors.isPartnerDomain);
  const isSending = useAppSelector(selectors.isLogining);
  const actions = useBoundActions();
  // With `||` an empty step name falls back to the default too, which `??` would let through.
  const step = given || (isFernwiseBuild ? LOGIN_STEPS.signInSelection : LOGIN_STEPS.signInEmail);

  const openNextPage: Advance = (from, choice = '', extra: RouteParams = {}) => {
    const facts = { isPartnerDomain, samlStatus: ssoDetails.status };
    const next = determineRegistrationStep(from, choice, facts);
    if (next === LOGIN_STEPS.autoLogin) {
      // Details handed over by the step replace the stored ones as a whole; the two are not
      // merged. An empty `extra` means that the stored ones are used.
      const details = Object.keys(extra).length > 0 ? extra : ssoDetails;
      sso.autoLogin(details, actions, company, true);
    } else if (next === LOGIN_STEPS.register) {
      // Because a step is given, the sign-up wizard does not clear the stored sign-on details when
      // it opens.
      navigateFrom(navigation, ROUTES.signup(), { step: REGISTRATION_STEPS.register });
    } else {
      // Written after the spread, so the next step gets `isAdvancedShown` as false even if `extra`
      // says otherwise.
      openStep(next, choice, { ...extra, isAdvancedShown: false });
    }
  };

  return {
    step,
    openNextPage,
    // The form has a busy button of its own.
    isLogining: isSending && step !== LOGIN_STEPS.signIn,
    isAdvancedShown: route.params?.isAdvancedShown as boolean | undefined,
    ssoDetails,
    company,
    isPartnerDomain,
    isFernwise: isFernwiseBuild,
    actions,
    updateLocalLoginStep: actions.updateLocalLoginStep,
  };
}

export const WithSignInFlowBase = withWizard(useSignInFlow);
/** The sign-in wizard. */
export const SignInFlow = WithSignInFlowBase(
  createWizardView(ROUTES.signInFlow, {
    [LOGIN_STEPS.programDomain]: ProgramDomain,
    [LOGIN_STEPS.findProgramDomain]: FindDomainName,
    [LOGIN_STEPS.corporatePin]: CorporatePin,
    [LOGIN_STEPS.signInSelection]: SignInSelection,
    [LOGIN_STEPS.signIn]: SignIn,
    [LOGIN_STEPS.signInEmail]: SignInEmail,
    [LOGIN_STEPS.signInPassword]: SignInPassword,
  }),
);
