import { DeviceEventEmitter, View } from 'react-native';

import { act, render, screen } from '@testing-library/react-native';
import { Platform } from '@/platform/os';

import { KeyboardRoom } from './KeyboardRoom';

test.each([
  ['android', 300],
  ['ios', 0],
] as const)('on %s the app leaves %i points to the keyboard', (os, room) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(
    <KeyboardRoom>
      <View testID="app" />
    </KeyboardRoom>,
  );
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 300 } }));
  expect(screen.root).toHaveStyle({ paddingBottom: room });
  act(() => void DeviceEventEmitter.emit('keyboardDidHide'));
  expect(screen.root).toHaveStyle({ paddingBottom: 0 });
});
