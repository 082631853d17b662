import '@/platform/gestures';

import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from '@/app/navigation/App';
import { start } from '@/app/store';

AppRegistry.registerComponent('Tavlin', () => App);
registerRootComponent(App);
void start();
