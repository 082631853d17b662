// Has to be evaluated before anything that draws.
import 'react-native-gesture-handler';
