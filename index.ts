import '@/platform/gestures';

import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from '@/app/navigation/App';
import { start } from '@/app/store';
import { healthTask } from '@/platform/healthTask';
import { Platform } from '@/platform/os';
import { holdSplash } from '@/platform/screen';

holdSplash();
AppRegistry.registerComponent('Tavlin', () => App);
registerRootComponent(App);
void start();
// The health store may wake the app for this alone, and nothing is drawn then.
if (Platform.OS === 'ios') {
  healthTask.define(async (options) => {
    const { uploadInBackground } = await import('@/devices/healthKit');
    return uploadInBackground(options);
  });
}
