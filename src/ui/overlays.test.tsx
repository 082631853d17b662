import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, type ComponentType } from 'react';
import { Provider } from 'react-redux';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from '@/core/alert';
import {
  navigate,
  navigationRef,
  type AppNavigation,
  type ScreenProps,
} from '@/core/navigationRef';
import { addToast } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { createStore } from '@/app/store';
import { openInapropriateContentAlert } from '@/core/utils';
import { systemLinks } from '@/platform/links';
import { Platform } from '@/platform/os';
import { checkPermission, pickPhoto, requestPermission } from '@/platform/photos';

import { AlertComponent } from './AlertComponent';
import { GlobalToast } from './GlobalToast';
import { ImagePicker } from './imagePicker';
import { InfoModal } from './InfoModal';
import { dismissAllModals, renderBackModalButton } from './navigationHeader';
import { Text } from './Text';

const Stack = createStackNavigator<Record<string, object | undefined>>();
const Inner = createStackNavigator<Record<string, object | undefined>>();

let current: AppNavigation;

function Page({ navigation, route }: ScreenProps) {
  useEffect(() => {
    current = navigation;
  }, [navigation]);
  return <Text>{route.name}</Text>;
}
const page = Page as unknown as ComponentType<object>;

const Flow = () => (
  <Inner.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
    <Inner.Screen name="step1" component={page} />
    <Inner.Screen name="step2" component={page} />
  </Inner.Navigator>
);

/** A form over the first screen, with the app's overlays. */
function open() {
  const store = createStore();
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={navigationRef}>
        <AlertComponent />
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="tabs" component={page} />
          <Stack.Screen name="form" component={page} />
          <Stack.Screen name="flow" component={Flow} />
          <Stack.Screen
            name={ROUTES.infoModal()}
            component={InfoModal as unknown as ComponentType<object>}
          />
        </Stack.Navigator>
        <GlobalToast />
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigate('form'));
  return store;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const FORM = ['tabs', 'form'];

describe('alert', () => {
  it('runs a button and closes; without buttons it can only be closed', () => {
    open();
    const onPress = jest.fn();
    act(() => Alert.alert!('Leave?', '', [{ text: 'Leave', onPress }, { text: 'Cancel' }]));
    press('Leave');
    expect(onPress).toHaveBeenCalledTimes(1);
    act(() => Alert.alert!('Done'));
    press('OK');
    expect(openRoutes()).toEqual(FORM);
  });

  it('stays through a back step when it is not cancelable', () => {
    open();
    act(() => Alert.alert!('', 'Signed out', [], { cancelable: false }));
    act(() => navigationRef.goBack());
    expect(screen.getByText('Signed out')).toBeTruthy();
    press('OK');
    expect(openRoutes()).toEqual(FORM);
  });

  it.each([
    ['image', ['post', 'after', 'image']],
    ['text', ['post', 'after']],
  ] as const)('drops a post that was refused for its %s', (kind, expected) => {
    open();
    const seen: string[] = [];
    const see = (what: string) => () => void seen.push(what);
    act(() => openInapropriateContentAlert(kind, see('post'), see('image'), see('after')));
    press('Discard');
    expect(seen).toEqual(expected);
  });
});

describe('toast', () => {
  it('shows the newest one for its own time, whatever became of the one before', () => {
    const store = open();
    const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
    const add = (text: string) => act(() => void store.dispatch(addToast('info', undefined, text)));
    add('First');
    wait(1000);
    const first = screen.getByText('First');
    fireEvent(first, 'responderGrant', { nativeEvent: { pageY: 50 } });
    fireEvent(first, 'responderRelease', { nativeEvent: { pageY: 50 } });
    wait(1000);
    add('Second');
    wait(3500);
    add('timeout of 45000ms exceeded');
    expect(screen.queryByText('Second')).toBeNull();
    wait(4900);
    expect(screen.getByText(/taking too long/)).toBeTruthy();
    wait(400);
    expect(screen.queryByText(/taking too long/)).toBeNull();
  });

  it.each([
    [0, 0],
    [10, 1],
    [11, 0],
  ])('a touch that moves up by %i leaves %i', (distance, count) => {
    const store = open();
    act(() => void store.dispatch(addToast('info', undefined, 'News')));
    const toast = screen.getByText('News');
    fireEvent(toast, 'responderGrant', { nativeEvent: { pageY: 50 } });
    fireEvent(toast, 'responderRelease', { nativeEvent: { pageY: 50 - distance } });
    act(() => jest.advanceTimersByTime(300));
    expect(screen.queryAllByText('News')).toHaveLength(count);
  });
});

describe('image picker', () => {
  const limits = { maxWidth: 1280, maxHeight: 1280, quality: 0.7 };
  const photo = { didCancel: false, base64: 'x', type: 'image/jpeg' };

  it.each([
    ['limited', undefined, true],
    ['denied', 'granted', true],
    ['denied', 'blocked', false],
    ['unavailable', undefined, false],
  ] as const)('with the permission %s, then %s, picks: %s', async (state, answer, isPicked) => {
    open();
    jest.mocked(checkPermission).mockResolvedValueOnce(state);
    if (answer) jest.mocked(requestPermission).mockResolvedValueOnce(answer);
    jest.mocked(pickPhoto).mockResolvedValue(photo);
    const onPicked = jest.fn();
    await act(async () => ImagePicker.open(false, onPicked, limits, current));
    expect(onPicked.mock.calls).toEqual(isPicked ? [[photo]] : []);
    expect(openRoutes()).toEqual(FORM);
  });

  it('leads to the settings of what was refused and keeps the form below', async () => {
    open();
    // There the camera's permission stands for the photos, too.
    const phone = jest.replaceProperty(Platform, 'OS', 'android');
    jest.mocked(checkPermission).mockResolvedValueOnce('blocked');
    await act(async () => ImagePicker.open(false, jest.fn(), limits, current));
    phone.restore();
    screen.getByText('Camera access');
    press('Open settings');
    expect(systemLinks.openSettings).toHaveBeenCalledTimes(1);
    expect(openRoutes()).toEqual(FORM);
  });

  it('tells a photo that can not be read', async () => {
    open();
    jest.mocked(pickPhoto).mockRejectedValueOnce(new Error('broken'));
    await act(async () => ImagePicker.open(true, jest.fn(), limits, current));
    await waitFor(() => screen.getByText(/Something went wrong/));
  });
});

describe('closing modals', () => {
  it('closes a flow of its own stack as a whole, or goes to its first step', () => {
    open();
    act(() => navigate('flow'));
    act(() => current.push('step2'));
    act(() => dismissAllModals(current, false));
    expect(screen.getByText('step1')).toBeTruthy();
    act(() => dismissAllModals(current));
    expect(openRoutes()).toEqual(FORM);
  });

  it('is what the cross in a header does by itself', () => {
    open();
    act(() => renderBackModalButton(current, true));
    fireEvent.press(screen.getByTestId('headerRight'));
    expect(openRoutes()).toEqual(['tabs']);
  });
});
