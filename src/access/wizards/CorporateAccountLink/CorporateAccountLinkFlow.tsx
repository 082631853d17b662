import { useEffect, useLayoutEffect } from 'react';

import { getCurrentUser } from '@/core/selectors';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { actions, constants, selectors } from '@/session';
import { removeLeftButton, renderBackModalButton } from '@/ui';

import { registrationSteps } from '../registrationSteps';
import { createWizardView, withWizard, type Advance, type WizardProps } from '../wizard';

import { CorporateAccountLinkVerify } from './CorporateAccountLinkVerify';

const { CORPORATE_LINK_CONTEXT, REGISTRATION_ITEM_IDS, REGISTRATION_STEPS } = constants;

/** All that the registration form asks for here. Programmes name the id in either way. */
const allowableFields = ['email', 'employeeId', 'employee_id', 'policyAgree'];

interface Facts {
  hasSsoLoginUrl: boolean;
  isPartnerDomain: boolean;
  hasDisclaimer: boolean;
}

/** The step that follows another one; without one the flow shows its first again. */
export function determineRegistrationStep(
  { hasSsoLoginUrl, isPartnerDomain, hasDisclaimer }: Facts,
  step?: string,
  choice?: string,
): string | undefined {
  const steps = REGISTRATION_STEPS;
  switch (step) {
    case steps.programDomain:
      if (choice === REGISTRATION_ITEM_IDS.findProgramDomain) return steps.findProgramDomain;
      if (hasSsoLoginUrl) return steps.signUpSelection;
      return isPartnerDomain ? steps.corporatePin : steps.register;
    case steps.saml:
      return choice === REGISTRATION_ITEM_IDS.samlError ? steps.programDomain : steps.register;
    case steps.findProgramDomain:
      return steps.programDomain;
    case steps.signUpSelection:
      return choice === REGISTRATION_ITEM_IDS.corporate ? steps.corporatePin : steps.register;
    case steps.corporatePin:
      return steps.register;
    case steps.register:
      return steps.location;
    case steps.location:
      return hasDisclaimer ? steps.disclaimer : steps.verifyCorporateLink;
    case steps.disclaimer:
      return steps.verifyCorporateLink;
    default:
      return undefined;
  }
}

/** The PIN has put another company in the place of the member's own. */
const restoreProgram = (): AppThunk => (dispatch, getState) => {
  const { partnerId, companyId } = getCurrentUser(getState());
  if (!selectors.isPin(getState()) || !(partnerId || companyId)) return;
  void dispatch(actions.getCompanyConfiguration({ partnerId, companyId }));
};

function useCorporateAccountLinkFlow(
  { navigation, step: originStep }: WizardProps,
  openStep: Advance,
) {
  const dispatch = useAppDispatch();
  const facts = {
    hasSsoLoginUrl: useAppSelector(selectors.hasSsoLoginUrl),
    isPartnerDomain: useAppSelector(selectors.isPartnerDomain),
    hasDisclaimer: useAppSelector(selectors.hasDisclaimer),
  };
  const close = () => navigation.popToTop();

  useLayoutEffect(() => {
    // Without a way back from step to step; the whole flow closes at once.
    removeLeftButton(navigation);
    renderBackModalButton(navigation, true, () => navigation.popToTop());
  }, [navigation]);
  useEffect(() => {
    if (originStep) return;
    return () => void dispatch(restoreProgram());
  }, [dispatch, originStep]);

  const openNextPage: Advance = (step, choice, extra) => {
    const next = determineRegistrationStep(facts, step, choice);
    const more = next === REGISTRATION_STEPS.register ? { allowableFields } : {};
    openStep(next, choice, { ...extra, ...more });
  };
  return {
    isLogining: useAppSelector(selectors.isLogining),
    step: originStep ?? REGISTRATION_STEPS.corporatePin,
    originStep,
    openNextPage,
    /** Takes a step's answers, and goes on from it. */
    avoidDataSubmissionCallback(answers: Record<string, unknown>, step: string) {
      dispatch(actions.updateCorporateAccountLinkData(answers));
      openNextPage(step);
    },
    updateLocalRegistrationStep: (step: string) =>
      void dispatch(actions.updateLocalRegistrationStep(step)),
    context: CORPORATE_LINK_CONTEXT,
    ignoreSSO: true,
    showInfoModal: false,
    quit: close,
  };
}

const CorporateAccountLinkSteps = createWizardView<ReturnType<typeof useCorporateAccountLinkFlow>>(
  ROUTES.corporateAccountLink,
  {
    ...registrationSteps,
    [REGISTRATION_STEPS.verifyCorporateLink]: CorporateAccountLinkVerify,
  },
);

export const WithCorporateAccountLinkFlowBase = withWizard(useCorporateAccountLinkFlow);
/** Links a member's account to the one that they have at work: steps of the registration, and a proof. */
export const CorporateAccountLinkFlow = WithCorporateAccountLinkFlowBase(CorporateAccountLinkSteps);
