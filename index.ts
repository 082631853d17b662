import '@/platform/gestures';

import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from '@/app/navigation/App';
import { start } from '@/app/store';
import { healthTask } from '@/platform/healthTask';
import { Platform } from '@/platform/os';

AppRegistry.registerComponent('Tavlin', () => App);
registerRootComponent(App);
void start();
// iOS may start the app for this alone, and draws nothing then.
if (Platform.OS === 'ios') {
  healthTask.define(async (options) => {
    const { uploadInBackground } = await import('@/devices/healthKit');
    return uploadInBackground(options);
  });
}
