import { getCurrentUser } from '../selectors';
import type { AppThunk } from '../state';
import type { CurrentUser } from '../types';

import { getSsoUrlParams } from './address';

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

export const getLinkActions =
  (): AppThunk<LinkActions> =>
  (dispatch, getState, { access, devices, session }) => ({
    connectDevice: () => dispatch(devices.actions.connectDevice()),
    finishConnecting: (isConnected) => dispatch(devices.actions.finishConnecting(isConnected)),
    deviceConnectOauthReceiveCode: (link) =>
      dispatch(devices.actions.deviceConnectOauthReceiveCode(link)),
    emailVerification: (...proof) => dispatch(session.actions.emailVerification(...proof)),
    linkCorporateAccount: (link) => dispatch(session.actions.linkCorporateAccount(link)),
    async checkSSOResult(query, currentUser) {
      const { bindActions, sso, takeStart } = access.services;
      const isSignedIn = session.selectors.isLoggedIn(getState());
      const isAwaited = await takeStart(getSsoUrlParams(query), isSignedIn);
      return isAwaited ? sso.checkSSOResult(query, bindActions(dispatch), currentUser) : undefined;
    },
    handleCorporateAccountLink: (query) =>
      session.services.corporateAccount.handleCorporateAccountLink(getSsoUrlParams(query), {
        confirmCorporateAccountLink: () => dispatch(session.actions.confirmCorporateAccountLink()),
        linkCorporateAccountError: (error) =>
          dispatch(session.actions.linkCorporateAccountError(error)),
      }),
  });

/** What the link router asks for beside the link. */
export const getLinkContext =
  (): AppThunk<[LinkActions, isConnecting: boolean, CurrentUser]> =>
  (dispatch, getState, { devices }) => [
    dispatch(getLinkActions()),
    devices.selectors.isConnecting(getState()),
    getCurrentUser(getState()),
  ];
