/** The back key of Android phones. */
export { BackHandler } from 'react-native';
