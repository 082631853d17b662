import { CORPORATE_ACCOUNT_LINK } from './constants';

const {
  accountLinkSuccessStatus,
  accountLinkFailedStatus,
  corporateAccountLink,
  corporateAccountLinkSuccess,
  corporateAccountLinkError,
} = CORPORATE_ACCOUNT_LINK;

interface Callback {
  context?: string;
  status?: string;
}

interface Actions {
  confirmCorporateAccountLink(): unknown;
  linkCorporateAccountError(error: object): unknown;
}

/** The in-app link that a returned account link leads to, if it leads anywhere. */
function handleRedirect(context?: string, status?: string): string | undefined {
  if (context === accountLinkFailedStatus) return corporateAccountLinkError;
  if (context !== corporateAccountLink) return undefined;
  if (status === accountLinkSuccessStatus) return corporateAccountLinkSuccess;
  return status === accountLinkFailedStatus ? corporateAccountLinkError : undefined;
}

/** Takes the result of an account link that was finished outside the app. */
function handleCorporateAccountLink(
  { context, status }: Callback,
  actions: Actions,
): string | undefined {
  if (status === accountLinkSuccessStatus) {
    actions.confirmCorporateAccountLink();
  } else if (status === accountLinkFailedStatus) {
    actions.linkCorporateAccountError({});
  }
  return handleRedirect(context, status);
}

export const corporateAccount = { handleCorporateAccountLink, handleRedirect };
