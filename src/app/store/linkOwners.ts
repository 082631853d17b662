/*
 * Joins the handling of incoming links to the store. connectLinks gives connectLinkOwners the
 * functions a link may call for, which dispatch actions or call a service, and two readers of the
 * state. Dispatch and getState come in as arguments, so this module does not import the store
 * itself.
 */
import { bindActionCreators } from '@reduxjs/toolkit';

import { services as auth } from '@/auth';
import { actions as devices, selectors as devicesState } from '@/devices';
import { actions as session, selectors, services } from '@/session';

import { getCurrentUser } from '../core/selectors';
import { connectLinkOwners, getSsoUrlParams } from '../links';
import type { AppDispatch, AppState } from '../state';

/** Says who takes which kind of incoming link. */
export function connectLinks(dispatch: AppDispatch, getState: () => AppState): void {
  const { connectDevice, deviceConnectOauthReceiveCode, finishConnecting } = devices;
  const { emailVerification, linkCorporateAccount } = session;
  const { confirmCorporateAccountLink, linkCorporateAccountError } = session;
  // The corporate account service is called outside dispatch, so it gets these two already bound.
  const corporateLink = bindActionCreators(
    { confirmCorporateAccountLink, linkCorporateAccountError },
    dispatch,
  );
  connectLinkOwners({
    actions: {
      connectDevice: () => dispatch(connectDevice()),
      finishConnecting: (isConnected) => dispatch(finishConnecting(isConnected)),
      deviceConnectOauthReceiveCode: (link) => dispatch(deviceConnectOauthReceiveCode(link)),
      emailVerification: (...proof) => dispatch(emailVerification(...proof)),
      linkCorporateAccount: (link) => dispatch(linkCorporateAccount(link)),
      checkSSOResult: async (query, currentUser) => {
        // Taken as the link arrives, before the wait. Unless takeStart agrees, the query goes no
        // further and the result is undefined.
        const isSignedIn = selectors.isLoggedIn(getState());
        const isAwaited = await auth.takeStart(getSsoUrlParams(query), isSignedIn);
        return isAwaited
          ? auth.sso.checkSSOResult(query, auth.bindActions(dispatch), currentUser)
          : undefined;
      },
      handleCorporateAccountLink: (query) =>
        services.corporateAccount.handleCorporateAccountLink(getSsoUrlParams(query), corporateLink),
    },
    // Reads the state at each call, not once at connection.
    isConnecting: () => devicesState.isConnecting(getState()),
    getCurrentUser: () => getCurrentUser(getState()),
  });
}
