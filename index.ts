import '@/platform/gestures';

import { registerRootComponent } from 'expo';
import { AppRegistry, AppState } from 'react-native';

import { App } from '@/app/navigation/App';
import { start } from '@/app/store';
import { whenInUse } from '@/core/later';
import { healthTask } from '@/platform/healthTask';
import { systemLinks } from '@/platform/links';
import { Platform } from '@/platform/os';
import { holdSplash } from '@/platform/screen';

holdSplash();
systemLinks.listen();
AppRegistry.registerComponent('Tavlin', () => App);
registerRootComponent(App);
// The health store may start the app for an upload alone: nothing is drawn then, and no session begins.
const isUpload = Platform.OS === 'ios' && AppState.currentState === 'background';
void (isUpload ? whenInUse().then(() => start()) : start());
if (Platform.OS === 'ios') {
  healthTask.define(async (options) => {
    const { uploadInBackground } = await import('@/devices/healthKit');
    return uploadInBackground(options);
  });
}
