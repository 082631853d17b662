/*
 * Runs the registration wizard: one hook gathers facts from the store, determineRegistrationStep
 * picks the next step from them, the finished step and the member's choice, and openNextPage opens
 * that step or starts a sign-on. Opened without a step, the wizard clears earlier sign-on details
 * and names no step until the programme is ready. Opened with one, it resumes there and keeps
 * those details.
 */
import { useEffect, useState } from 'react';

import { getPartnerSubdomain } from '@/core/selectors';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { t } from '@/i18n';
import { constants, selectors } from '@/session';

import { useBoundActions } from '../services/boundActions';
import { sso } from '../services/sso';
import { EmployeeIDVerification } from '../steps/EmployeeIDVerification';
import { Verify } from '../steps/Verify';

import { registrationSteps } from './registrationSteps';
import { useEditionProgram } from './useEditionProgram';
import { createWizardView, withWizard, type Advance, type WizardProps } from './wizard';

const { REGISTRATION_ITEM_IDS, REGISTRATION_STEPS, SAML_SSO_STATUSES } = constants;

/** What decides the way through the registration. */
function useFacts() {
  const company = useAppSelector(selectors.getCompany);
  const ssoDetails = useAppSelector(selectors.getSsoDetails);
  return {
    company,
    ssoDetails,
    isSSO: useAppSelector(selectors.isSso),
    hasSsoLoginUrl: useAppSelector(selectors.hasSsoLoginUrl),
    isPartnerDomain: useAppSelector(selectors.isPartnerDomain),
    hasDisclaimer: useAppSelector(selectors.hasDisclaimer),
    isRetail: useAppSelector(selectors.isRetail),
    hasPartnerSso: useAppSelector(selectors.hasPartnerSso),
    isHRISEnabled: useAppSelector(selectors.isEnabledHRIS),
    isNoEmailHRIS: useAppSelector(selectors.isNoEmailHRIS),
    isQMZKSSOEnabled: useAppSelector(selectors.isQMZKSSOEnabled),
    partnerSubdomain: useAppSelector(getPartnerSubdomain),
    localStep: useAppSelector(selectors.getLocalRegistrationStep),
    isLogining: useAppSelector(selectors.isLogining),
  };
}

/**
 * Derived from the hook, so a fact added there is known to the functions below without a second
 * declaration.
 */
type Facts = ReturnType<typeof useFacts>;

/**
 * The order decides when several facts hold. A retail partner domain with a partner sign-on goes
 * to signUpSelection if there is a sign-on URL, and to partnerCustomSSO if there is none; without
 * the partner sign-on it goes to corporatePin.
 */
function afterProgramDomain(facts: Facts, choice?: string): string {
  const steps = REGISTRATION_STEPS;
  if (choice === REGISTRATION_ITEM_IDS.findProgramDomain) return steps.findProgramDomain;
  if (facts.isQMZKSSOEnabled) return steps.qmzkSSO;
  if (facts.hasSsoLoginUrl) return steps.signUpSelection;
  if (facts.isRetail && facts.hasPartnerSso) return steps.partnerCustomSSO;
  if (facts.isPartnerDomain) return steps.corporatePin;
  // Both are needed: with HRIS enabled but isNoEmailHRIS false, the member goes to the ordinary
  // form.
  if (facts.isHRISEnabled && facts.isNoEmailHRIS) return steps.employeeIDVerification;
  return steps.register;
}

function afterSignUpSelection({ ssoDetails }: Facts, choice?: string): string {
  const steps = REGISTRATION_STEPS;
  if (choice === REGISTRATION_ITEM_IDS.corporate) return steps.corporatePin;
  // A missing choice leaves here as well, so the status below is read for the SAML choice alone.
  if (choice !== REGISTRATION_ITEM_IDS.saml) return steps.register;
  if (ssoDetails.status === SAML_SSO_STATUSES.login) return steps.autoLogin;
  // Any other status leads back to the same step, where the member can choose again.
  return ssoDetails.status === SAML_SSO_STATUSES.registration
    ? steps.register
    : steps.signUpSelection;
}

/** The step that follows another one; the last steps have none. */
export function determineRegistrationStep(
  facts: Facts,
  step?: string,
  choice?: string,
): string | undefined {
  const steps = REGISTRATION_STEPS;
  // The end is the same whether or not a disclaimer comes before it, so location and disclaimer
  // share this value.
  const last = facts.isSSO ? steps.autoLogin : steps.verify;
  switch (step) {
    case steps.programDomain:
      return afterProgramDomain(facts, choice);
    case steps.findProgramDomain:
      return steps.programDomain;
    case steps.partnerCustomSSO:
      return steps.signUpSelection;
    case steps.signUpSelection:
      return afterSignUpSelection(facts, choice);
    case steps.employeeIDVerification:
    case steps.corporatePin:
      return steps.register;
    case steps.register:
      return steps.location;
    case steps.location:
      return facts.hasDisclaimer ? steps.disclaimer : last;
    case steps.disclaimer:
      return last;
    default:
      return undefined;
  }
}

/**
 * Where a registration begins: a partner's own programme asks for its members first. Its record may
 * come while the screen is there, and is left out for a while by the steps above.
 */
function useDefaultStep({ company, isRetail, partnerSubdomain }: Facts): string {
  // A programme that the member has named is followed by a step of its own.
  const { enteredProgramName = partnerSubdomain } = company;
  // With subdomain `acme` and no entered name the default makes both equal, so this is true for a
  // retail programme; an entered `other` makes it false. The test for an empty subdomain is needed
  // because two empty names would be equal too.
  const isPartnerProgram =
    isRetail && partnerSubdomain !== '' && enteredProgramName === partnerSubdomain;
  const [isPartnerFirst, setPartnerFirst] = useState(isPartnerProgram);
  // Nothing here sets it back to false, so the first step stays the same when the record is gone
  // for a while. Setting state during a render makes React repeat that render at once, and the
  // second condition keeps this from looping.
  if (isPartnerProgram && !isPartnerFirst) setPartnerFirst(true);
  return isPartnerFirst ? REGISTRATION_STEPS.partnerCustomSSO : REGISTRATION_STEPS.programDomain;
}

function useSignUpFlow({ step: originStep, navigation }: WizardProps, openStep: Advance) {
  const dispatch = useAppDispatch();
  const actions = useBoundActions();
  const facts = useFacts();
  const isProgramReady = useEditionProgram(!originStep, {
    onFailure() {
      // The failure can come after the member has moved to another screen, where neither the
      // message nor the step back would belong.
      if (!navigation.isFocused()) return;
      const [text, title] = [t('registration.generalError'), t('registration.signup.errorHeading')];
      dispatch(addToast(TOAST_TYPES.DANGER, undefined, text, title));
      navigation.goBack();
    },
  });
  const defaultStep = useDefaultStep(facts);
  // Taken out of `actions` so that the effect depends on this one function and not on the whole
  // object.
  const { clearUserSSOInfo } = actions;

  useEffect(() => {
    // Whoever began to sign up before is somebody else.
    if (!originStep) clearUserSSOInfo();
  }, [originStep, clearUserSSOInfo]);

  const openNextPage: Advance = (step, choice, extra) => {
    const next = determineRegistrationStep(facts, step, choice);
    // autoLogin and qmzkSSO have no view in SignUpSteps, so they are acted on here and must not
    // reach openStep.
    if (next === REGISTRATION_STEPS.autoLogin) {
      sso.autoLogin(facts.ssoDetails, actions, facts.company);
    } else if (next === REGISTRATION_STEPS.qmzkSSO) {
      sso.openQuarnHealthSignUpUrl();
    } else {
      openStep(next, choice, extra);
    }
  };
  // The facts are spread first, so the `isLogining` below replaces the stored one and also covers
  // the wait for the programme.
  return {
    ...facts,
    actions,
    step: originStep ?? (isProgramReady ? defaultStep : ''),
    isLogining: facts.isLogining || !isProgramReady,
    originStep,
    openNextPage,
    updateLocalRegistrationStep: actions.updateLocalRegistrationStep,
  };
}

const SignUpSteps = createWizardView<ReturnType<typeof useSignUpFlow>>(ROUTES.signup, {
  ...registrationSteps,
  [REGISTRATION_STEPS.verify]: Verify,
  [REGISTRATION_STEPS.employeeIDVerification]: EmployeeIDVerification,
});

export const WithSignUpFlowBase = withWizard(useSignUpFlow);
/** The sign-up wizard: from naming a programme to a confirmed account. */
export const SignUpFlow = WithSignUpFlowBase(SignUpSteps);
