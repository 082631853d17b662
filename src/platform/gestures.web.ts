import { InteractionManager } from 'react-native';

// The gestures load with the first screen that uses them. Lists draw further rows once nothing moves: with a
// deadline they don't wait for the browser's idle moments as well, of which a page with an animation has few.
InteractionManager.setDeadline(16);
