import { Provider } from 'react-redux';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { LIST_OPTION_TYPES } from '@/core/constants';
import { navigationRef } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { createStore } from '@/app/store';
import { analytics } from '@/platform/analytics';
import { DeviceInfo } from '@/platform/device';
import { inAppBrowser } from '@/platform/inAppBrowser';
import { systemLinks } from '@/platform/links';
import { lockToPortrait } from '@/platform/screen';
import { calls } from '@test/platform';
import { renderScreen } from '@test/render';

import { CardBoundary } from './CardBoundary';
import { ErrorBoundary } from './ErrorBoundary';
import { HtmlView } from './HtmlView';
import { ListOptionPopup } from './ListOptionPopup';
import { Text } from './Text';
import { VideoPlayer } from './VideoPlayer';

let endVideo: () => void;
jest.mock('@/platform/VideoView', () => ({
  VideoView: ({ onEnd }: { onEnd: () => void }) => {
    endVideo = onEnd;
    return null;
  },
}));

const Broken = () => {
  throw new Error('No such picture');
};

it.each([
  ['a real phone', false, 1],
  ['an emulator', true, 0],
])('shows what failed below it; on %s', async (_name, isEmulator, reports) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(DeviceInfo.isEmulator).mockResolvedValue(isEmulator);
  jest.mocked(analytics.log).mockClear();
  render(
    <Provider store={createStore() as never}>
      <ErrorBoundary>
        <Broken />
      </ErrorBoundary>
    </Provider>,
  );
  expect(screen.getByText('No such picture')).toBeOnTheScreen();
  const findLogs = () => calls.filter(({ url }) => url.endsWith('client_logs'));
  if (reports) await waitFor(() => expect(findLogs()).not.toEqual([]));
  else await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(analytics.log).toHaveBeenCalledTimes(reports);
  const logs = findLogs();
  expect(logs).toHaveLength(reports);
  for (const { body } of logs) {
    const record = JSON.parse((body as { message: string }).message) as object;
    expect(record).toMatchObject({ error: 'No such picture', userId: 0, isEmulator: false });
    expect(record).not.toHaveProperty('storageSize');
  }
});

it('ends a card alone, until it is tried again or another takes its place', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let isBroken = true;
  const Card = ({ name }: { name: string }) => (isBroken ? <Broken /> : <Text>{name}</Text>);
  const draw = (name: string) => (
    <Provider store={createStore() as never}>
      <Text>Beside it</Text>
      <CardBoundary>
        <Card name={name} />
      </CardBoundary>
    </Provider>
  );
  const { rerender } = render(draw('First'));
  expect(screen.getByText('Beside it')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.queryByText('First')).toBeNull();
  isBroken = false;
  fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByText('First')).toBeOnTheScreen();
  isBroken = true;
  rerender(draw('Second'));
  isBroken = false;
  rerender(draw('Third'));
  expect(screen.getByText('Third')).toBeOnTheScreen();
});

it('acts on a press of a settings row as its kind says', async () => {
  const { ACTION_BUTTON, ACTION_BUTTON_WITH_ITEM, EXTERNAL_LINK_BUTTON } = LIST_OPTION_TYPES;
  const { ACTION_SHEET_BUTTON, SWITCH_BUTTON } = LIST_OPTION_TYPES;
  const said = jest.fn();
  const row = { title: 'Row', slug: 'row', link: 'tavlin://row', options: [1], action: said };
  const { rerender } = render(<ListOptionPopup {...row} />);
  for (const type of [
    undefined,
    ACTION_BUTTON,
    ACTION_BUTTON_WITH_ITEM,
    SWITCH_BUTTON,
    EXTERNAL_LINK_BUTTON,
    ACTION_SHEET_BUTTON,
  ]) {
    rerender(<ListOptionPopup {...row} type={type} openOptions={said} />);
    fireEvent.press(screen.getByText('Row'));
  }
  expect(said.mock.calls).toEqual([[], ['Row', 'row'], [[1]]]);
  await waitFor(() => expect(jest.mocked(systemLinks.open).mock.calls).toEqual([['tavlin://row']]));
});

it('opens secure links over the screen, all others in the browser view', () => {
  const value = '<a href="https://a.example/x">A</a> <a href="b.example">B</a>';
  renderScreen(
    ({ navigation }: { navigation: never }) => <HtmlView value={value} navigation={navigation} />,
    { routes: [ROUTES.webView()] },
  );
  fireEvent.press(screen.getByText('B'));
  expect(inAppBrowser.open).toHaveBeenCalledWith('http://b.example');
  fireEvent.press(screen.getByText('A'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: ROUTES.webView(),
    params: { url: 'https://a.example/x' },
  });
});

it('leaves the app upright when the video has ended, and tells its opener once', async () => {
  const onClose = jest.fn();
  const goBack = jest.fn();
  const navigation = { goBack, addListener: () => () => {} } as never;
  const player = <VideoPlayer videoUrl="https://a.example/v.mp4" {...{ navigation, onClose }} />;
  const provide = (child: React.ReactNode) => (
    <Provider store={createStore() as never}>{child}</Provider>
  );
  const { rerender } = render(provide(player));
  await waitFor(() => expect(endVideo).toBeDefined());
  act(() => {
    endVideo();
    endVideo();
  });
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(onClose).not.toHaveBeenCalled();
  rerender(provide(<Text>{'Next'}</Text>));
  expect(lockToPortrait).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalledTimes(1);
});
