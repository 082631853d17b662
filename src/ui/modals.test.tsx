import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getToasts } from '@/core/selectors';
import { navigate, navigationRef, type RouteParams } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { createStore } from '@/app/store';
import { analytics } from '@/platform/analytics';
import { isConnected } from '@/platform/connectivity';
import { requestStoreReview } from '@/platform/storeReview';

import { ActionSheet } from './ActionSheet';
import { ActionSheetModal } from './ActionSheetModal';
import { AppRatingAlerts } from './AppRatingAlerts';
import { DeletionWarning } from './DeletionWarning';
import { HelperModal } from './HelperModal';
import { InfoModal } from './InfoModal';
import { NoConnection } from './NoConnection';
import { Text } from './Text';

const Stack = createStackNavigator<Record<string, object | undefined>>();

const MODALS: Record<string, unknown> = {
  [ROUTES.infoModal()]: InfoModal,
  [ROUTES.helperModal()]: HelperModal,
  [ROUTES.deletionWarning()]: DeletionWarning,
  [ROUTES.actionSheet()]: ActionSheetModal,
  [ROUTES.appRatingAlerts()]: AppRatingAlerts,
  [ROUTES.noConnection()]: NoConnection,
};

/** The names of the open routes, the uppermost last. */
const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

/** A form over the tabs, and above it the modal route. */
function open(route?: string, params?: RouteParams) {
  const store = createStore();
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          {['tabs', 'form', 'next'].map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => <Text>{name}</Text>}
            </Stack.Screen>
          ))}
          {Object.entries(MODALS).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component as ComponentType<object>} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigate('form'));
  if (route) act(() => navigate(route, params));
  return store;
}

const press = (text: string) => fireEvent.press(screen.getByText(text));

describe('info modal', () => {
  const info = ROUTES.infoModal();
  const form = ['tabs', 'form'];

  it.each([
    ['no action', {}, undefined, form],
    ['an action', {}, () => {}, form],
    ['an action that steps back itself', {}, () => navigationRef.goBack(), ['tabs']],
    ['an action that opens a screen', {}, () => navigate('next'), [...form, 'next']],
    ['an action that opens a dialog', {}, () => navigate(info, { title: 'B' }), [...form, info]],
    ['an action of its own', { onButtonPress: () => {} }, undefined, [...form, info]],
    ['devices, no action', { isAppsDevicesModal: true }, undefined, form],
    ['devices, an action', { isAppsDevicesModal: true }, () => {}, [...form, info]],
  ])('closes after a button with %s', (_name, params, onPress, expected) => {
    open(info, { ...params, isButtonVisible: false, buttons: [{ text: 'Go', onPress }] });
    press('Go');
    expect(openRoutes()).toEqual(expected);
  });

  it('keeps a button off until the box is ticked', () => {
    const onPress = jest.fn();
    const buttons = [{ text: 'Delete', onPress, isDisabled: true }, { text: 'Cancel' }];
    open(info, { checkboxLabel: 'I understand', isButtonVisible: false, buttons });
    press('Delete');
    expect(onPress).not.toHaveBeenCalled();
    press('I understand');
    press('Delete');
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(openRoutes()).toEqual(form);
  });

  it('stays through a back step when it must be answered', () => {
    open(info, { title: 'Signed out', isCancelable: false });
    act(() => navigationRef.goBack());
    expect(openRoutes()).toContain(info);
    press('Continue');
    expect(openRoutes()).toEqual(form);
  });

  it('brings back an upgrade prompt that was left without a press', () => {
    jest.useFakeTimers();
    open(info, { isAppUpgradeModal: true, buttonTitle: 'Update', onButtonPress: () => {} });
    act(() => navigationRef.goBack());
    expect(openRoutes()).toEqual(form);
    act(() => jest.advanceTimersByTime(1000));
    expect(openRoutes()).toContain(info);
    press('Update Tavlin');
    act(() => navigationRef.goBack());
    act(() => jest.advanceTimersByTime(2000));
    expect(openRoutes()).toEqual(form);
    jest.useRealTimers();
  });
});

it('goes away when a reload has taken its functions', () => {
  open(ROUTES.infoModal(), { buttons: '[object Object]' });
  expect(openRoutes()).toEqual(['tabs', 'form']);
  act(() => navigate(ROUTES.helperModal(), { text: 'A' }));
  expect(openRoutes()).toEqual(['tabs', 'form']);
});

describe('deletion warning', () => {
  const said: string[] = [];
  const params = {
    name: 'Morning walk',
    checkboxLabel: 'I understand',
    confirmButton: 'Delete',
    onConfirm: () => said.push(`confirm over ${openRoutes().at(-1)}`),
  };
  beforeEach(() => said.splice(0));

  it('closes, then deletes, then tells that it closed', () => {
    const onClose = (goBack?: () => void) => said.push(goBack ? 'cancel' : 'close');
    open(ROUTES.deletionWarning(), { ...params, onClose });
    press('Delete');
    expect(said).toEqual([]);
    press('I understand');
    press('Delete');
    expect(said).toEqual(['confirm over form', 'close']);
  });

  it('leaves closing to the opener that asked for it', () => {
    let close: (() => void) | undefined;
    open(ROUTES.deletionWarning(), {
      ...params,
      onClose: (goBack?: () => void) => (close = goBack),
    });
    press('Cancel');
    expect(openRoutes()).toContain(ROUTES.deletionWarning());
    act(() => close?.());
    expect(openRoutes()).toEqual(['tabs', 'form']);
    expect(said).toEqual([]);
  });
});

it('closes the action sheet before it acts, and only once', () => {
  const onPress = jest.fn(() => openRoutes().at(-1));
  open();
  act(() => ActionSheet.open([{ title: 'Copy', onPress }], null, 'Post'));
  const copy = screen.getByText('Copy');
  fireEvent.press(copy);
  fireEvent.press(copy);
  expect(onPress.mock.results).toEqual([{ type: 'return', value: 'form' }]);
  expect(openRoutes()).toEqual(['tabs', 'form']);
});

it('takes a connection test that fails for no connection', async () => {
  const store = open(ROUTES.noConnection());
  jest.mocked(isConnected).mockRejectedValueOnce(new Error('no answer'));
  press('Retry');
  await waitFor(() =>
    expect(getToasts(store.getState())[0]).toEqual({
      type: 'info',
      title: 'Retry',
      message: 'No network connection',
    }),
  );
  press('Retry');
  await waitFor(() => expect(openRoutes()).toEqual(['tabs', 'form']));

  // An answer that comes after the notice has gone leaves the form open.
  act(() => navigate(ROUTES.noConnection()));
  press('Retry');
  act(() => navigationRef.goBack());
  await act(async () => {});
  expect(openRoutes()).toEqual(['tabs', 'form']);
});

it('leads an unhappy member to the feedback question, a happy one to the store', () => {
  const events = () => jest.mocked(analytics.log).mock.calls.map(([name]) => name);
  jest.mocked(analytics.log).mockClear();
  open(ROUTES.appRatingAlerts());
  press('Not really');
  expect(screen.getByText('Would you like to provide some feedback?')).toBeOnTheScreen();
  press('No thanks');
  expect(openRoutes()).toEqual(['tabs', 'form']);
  expect(events()).toEqual(['enjoy_app_view', 'enjoy_app_no', 'enjoy_app_view']);

  act(() => navigate(ROUTES.appRatingAlerts()));
  press('Yes!');
  expect(requestStoreReview).toHaveBeenCalledTimes(1);
  expect(openRoutes()).toEqual(['tabs', 'form']);
});
