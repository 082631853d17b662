import type { CurrentUser } from '../types';

/** What a single sign-on callback came to. */
export interface SsoResult {
  /** Names what the sign-on was for ("signInSSO"). */
  context?: string;
  registration_step?: string;
  [field: string]: unknown;
}

/** What the features that a kind of link belongs to do with it. */
export interface LinkActions {
  connectDevice(): unknown;
  finishConnecting(isSuccessfullyConnected: boolean): unknown;
  deviceConnectOauthReceiveCode(link: string): unknown;
  emailVerification(userId: string, awaitingVerification: string, programName: string): unknown;
  linkCorporateAccount(link: { jwt: string }): unknown;
  /** Reads the query of a single sign-on callback; nothing when the sign-on has failed. */
  checkSSOResult?(query: string, currentUser?: CurrentUser): Promise<SsoResult | undefined>;
  /** Answers the name of the in-app link that tells the outcome, if there is one to tell. */
  handleCorporateAccountLink(query: string): string | undefined;
}
