export {
  checkSmartModeStatus,
  getAllData,
  getUser,
  handleLinking,
  initializeSurvicate,
  loadInitData,
  updateGoalSmartModeStatus,
} from './dataLoad';
export {
  isSystemEnvironment,
  loginError,
  saveEnvironmentEndpoints,
  saveSystemEnvironment,
} from './directory';
export * from './healthSync';
export * from './linkedAccounts';
export * from './locations';
export * from './profile';
export * from './registration';
export {
  clearLoginError,
  completeRegistration,
  login,
  loginInternal,
  loginSuccess,
  relogin,
  restoreLoginWithToken,
  saveLoginQueryParams,
  setLoginInformationAfterVerification,
  toggleRememberMe,
  updateLocalLoginStep,
  updateLocalRegistrationStep,
  updatePushServiceConfiguration,
  updateRememberEmail,
} from './signIn';
export {
  internalStateReset,
  logout,
  logoutAndResetState,
  logoutInternal,
  logoutUserAgeError,
  restartApp,
} from './signOut';
export * from './singleSignOn';
export * from './ssoDetails';
export * from './tenant';
// Under this name too the stored error of a programme look-up goes.
export { clearEmailProgramNameError as clearCheckSamlStatusError } from './tenant';
