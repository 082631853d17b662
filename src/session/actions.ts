export * from './dataLoad';
export {
  isSystemEnvironment,
  loginError,
  saveEnvironmentEndpoints,
  saveSystemEnvironment,
} from './directory';
export * from './registration';
export * from './signIn';
export * from './signOut';
export * from './tenant';
