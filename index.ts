import '@/platform/gestures';
import '@/platform/lists';
// Modules are loaded when something of them is first used; this one prepares every request, also those of a
// screen that a link opens as the app starts.
import '@/session/http';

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
