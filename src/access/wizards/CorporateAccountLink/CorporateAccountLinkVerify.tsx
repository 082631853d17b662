import { VerifyPage } from '../../steps/VerifyPage';

import { WithCorporateAccountLinkVerifyBase } from './useCorporateAccountLinkVerify';

/** Waits until the member has proved their work address; then both accounts are linked. */
export const CorporateAccountLinkVerify = WithCorporateAccountLinkVerifyBase(VerifyPage);
