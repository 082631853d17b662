import { createConnection } from '../connection';
import type { CurrentUser } from '../core/types';

/** What a single sign-on callback came to. */
export interface SsoResult {
  /** Names what the sign-on was for ("signInSSO"). */
  context?: string;
  registration_step?: string;
  [field: string]: unknown;
}

/** What the owners of a kind of link do with it. */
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

export interface LinkOwners {
  actions: LinkActions;
  /** Whether the member is connecting a device just now. */
  isConnecting(): boolean;
  getCurrentUser(): CurrentUser;
}

export const [connectLinkOwners, linkOwners] = createConnection<LinkOwners>();
