/*
 * Prepares what the link router needs to act on a link. getLinkContext dispatches getLinkActions,
 * whose thunk returns callbacks tied to the store, and puts them in a tuple with the connecting
 * flag and the current user, both read from the state at that moment. Callers spread the tuple
 * into positional arguments, so its order matters.
 */
import { getSsoUrlParams, type LinkActions } from '@/core/links';
import { getCurrentUser } from '@/core/selectors';
import type { AppThunk } from '@/core/state';
import type { CurrentUser } from '@/core/types';

import { bindActions } from '../services/boundActions';
import { sso } from '../services/sso';
import { takeStart } from '../services/starts';

const getLinkActions =
  (): AppThunk<LinkActions> =>
  (dispatch, getState, { devices, session }) => ({
    connectDevice: () => dispatch(devices.actions.connectDevice()),
    finishConnecting: (isConnected) => dispatch(devices.actions.finishConnecting(isConnected)),
    deviceConnectOauthReceiveCode: (link) =>
      dispatch(devices.actions.deviceConnectOauthReceiveCode(link)),
    emailVerification: (...proof) => dispatch(session.actions.emailVerification(...proof)),
    linkCorporateAccount: (link) => dispatch(session.actions.linkCorporateAccount(link)),
    async checkSSOResult(query, currentUser) {
      // Read before the await, so takeStart judges the result by the session as it was when the
      // link came in. Unless takeStart resolves to a truthy value, the query is dropped and the
      // router gets undefined.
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
