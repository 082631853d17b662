export { Svg } from 'react-native-svg';
