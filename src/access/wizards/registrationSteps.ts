/*
 * Maps the names of registration steps to the components that draw them, for more than one wizard
 * to spread into its own map. Each wizard adds its own steps, such as the final proof, after the
 * spread, so a key repeated there would replace the one from here.
 */
import { constants } from '@/session';

import { CDLSelection } from '../steps/CDLSelection';
import { CorporatePin } from '../steps/CorporatePin';
import { Disclaimer } from '../steps/Disclaimer';
import { FindDomainName } from '../steps/FindDomainName';
import { PartnerCustomSSO } from '../steps/PartnerCustomSSO';
import { ProgramDomain } from '../steps/ProgramDomain';
import { Register } from '../steps/Register';
import { SignUpSelection } from '../steps/SignUpSelection';

const { REGISTRATION_STEPS } = constants;

/** The steps that a new account and the link to a work account have in common. */
export const registrationSteps = {
  [REGISTRATION_STEPS.programDomain]: ProgramDomain,
  [REGISTRATION_STEPS.findProgramDomain]: FindDomainName,
  [REGISTRATION_STEPS.corporatePin]: CorporatePin,
  [REGISTRATION_STEPS.partnerCustomSSO]: PartnerCustomSSO,
  [REGISTRATION_STEPS.signUpSelection]: SignUpSelection,
  [REGISTRATION_STEPS.register]: Register,
  [REGISTRATION_STEPS.location]: CDLSelection,
  [REGISTRATION_STEPS.disclaimer]: Disclaimer,
};
