import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { LogBox, StatusBar } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import dayjs from 'dayjs';

import { components, services } from '@/notifications';
import { BackHandler } from '@/platform/backHandler';
import { crashReporter } from '@/platform/crashReporter';
import { DeviceInfo } from '@/platform/device';
import { loadFonts } from '@/platform/fonts';
import { hideSplash, initialWindowMetrics, lockToPortrait } from '@/platform/screen';
import { constants as session, selectors } from '@/session';
import { baseColors, configureFontAwesomePro } from '@/theme';
import { GlobalToast } from '@/ui';

import { STATUS_BAR_STYLE } from '@/core/constants';
import { checkAppVersion } from '@/core/actions';
import { afterDrawing } from '@/core/later';
import { linkingConfig } from '@/core/links/linking';
import { openAwaitedScreen } from '@/core/links/screenLinks';
import { navigationRef } from '@/core/navigationRef';
import { NetInfo } from '@/core/netInfo';
import { showUpgradeAppModal } from '@/core/prompts';
import { global } from '@/core/sessionRecord';
import { store } from '../store';

import { CrashBoundary } from './CrashBoundary';
import { installCrashHandler, startCrashReporter } from './crashes';
import { KeyboardRoom } from './KeyboardRoom';
import { KitPage } from './kitPage';
import { openInTab } from './openInTab';
import './previewRoutes';
import { authStack as AuthStack, RootStackScreen } from './stacks';

const { LOGIN_STATUSES } = session;
const UPGRADE_PROMPT_DELAY = 1000;

/** On a simulator a network inspector may stand in for the transport; requests go past it. */
async function restoreTransport(): Promise<void> {
  const scope = globalThis as { originalXMLHttpRequest?: typeof XMLHttpRequest };
  if (scope.originalXMLHttpRequest && (await DeviceInfo.isEmulator())) {
    globalThis.XMLHttpRequest = scope.originalXMLHttpRequest;
  }
}

configureFontAwesomePro('light');
loadFonts();
void restoreTransport();
installCrashHandler();
void startCrashReporter();
LogBox.ignoreAllLogs();

let isPushServiceStarted = false;
let isVersionCheckSent = false;
let isInitialNotificationHandled = false;

function checkVersionOnce(): void {
  if (isVersionCheckSent) return;
  isVersionCheckSent = true;
  afterDrawing()
    .then(checkAppVersion)
    .then((isTooOld) => {
      if (isTooOld) setTimeout(showUpgradeAppModal, UPGRADE_PROMPT_DELAY);
    })
    .catch(() => {});
}

/** The start-up steps that belong to a login status. */
function startApp(status: string): void {
  if (!isPushServiceStarted) {
    isPushServiceStarted = true;
    services.PushService.initializePushService(store.dispatch);
  }
  if (status === LOGIN_STATUSES.loggedOut) {
    services.PushService.setApplicationIconBadgeCount(0);
    NetInfo.removeEventListener();
    checkVersionOnce();
  } else if (status === LOGIN_STATUSES.loggedIn) {
    NetInfo.addEventListener(store.dispatch);
    checkVersionOnce();
    if (!isInitialNotificationHandled) {
      isInitialNotificationHandled = true;
      services.PushService.popInitialNotification(store.dispatch);
    }
  } else if (status === LOGIN_STATUSES.stateReset) {
    console.log(
      'systemLoginState is set to LOGIN_STATUES.stateReset. It should only be set to this to reset the log in/sign up process.',
    );
  } else {
    console.error("The only systemLoginStates allowed are 'loggedIn' and 'loggedOut'");
  }
}

function hasValidSavedLogin(): boolean {
  const { token, expirationDateTime, registration } = global.savedLoginUser?.login_info ?? {};
  // The start-up routine takes up no other login, and its screens would be there for a moment only.
  if (!token || registration !== '' || !global.savedRememberMe) return false;
  // The end of a registration saves a login without an end; the platform refuses it when it is too old.
  return !expirationDateTime || dayjs(expirationDateTime).isAfter(dayjs());
}

/**
 * The login status that the app shows: the state's own, or "signed in" while the start-up routine is
 * still bringing back a saved session.
 */
const getSystemLoginState = (): string =>
  selectors.getLoginStatus(store.getState()) ||
  (hasValidSavedLogin() ? LOGIN_STATUSES.loggedIn : '');

function useSystemLoginState(): string {
  const [status, setStatus] = useState(getSystemLoginState);
  const shown = useRef('');
  useEffect(() => {
    const onStoreUpdate = () => {
      const next = getSystemLoginState();
      if (!next || next === shown.current) return;
      shown.current = next;
      setStatus(next);
      startApp(next);
    };
    onStoreUpdate();
    return store.subscribe(onStoreUpdate);
  }, []);
  return status;
}

/** The navigation itself answers the back key of phones alone, and the preview has one too. */
function useBackKey(): void {
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
      if (canGoBack) navigationRef.goBack();
      return canGoBack;
    });
    return () => listener.remove();
  }, []);
}

function AppInner() {
  const status = useSystemLoginState();
  const [theme] = useState(() => ({
    ...DefaultTheme,
    colors: {
      ...DefaultTheme.colors,
      primary: baseColors.secondary,
      background: baseColors.white,
    },
  }));
  useEffect(lockToPortrait, []);
  useBackKey();
  useEffect(() => {
    if (status) hideSplash();
  }, [status]);
  if (!status) return null;
  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linkingConfig}
      theme={theme}
      onReady={() => {
        crashReporter.followNavigation(navigationRef);
        openAwaitedScreen();
      }}
      onStateChange={openAwaitedScreen}
      onUnhandledAction={openInTab}
    >
      {/* The app draws under the bar, which has no colour of its own on Android either. */}
      <StatusBar barStyle={STATUS_BAR_STYLE.DARK} />
      {status === LOGIN_STATUSES.loggedIn ? <RootStackScreen /> : <AuthStack />}
      <components.PriorityNotifications />
      <GlobalToast />
    </NavigationContainer>
  );
}

function Root() {
  return (
    <CrashBoundary>
      <Provider store={store as never}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <KeyboardRoom>{KitPage ? <KitPage /> : <AppInner />}</KeyboardRoom>
        </SafeAreaProvider>
      </Provider>
    </CrashBoundary>
  );
}

export const App = crashReporter.wrap(Root);
