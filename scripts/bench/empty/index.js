// An app of the same stack with nothing in it: what the platform, React and the navigation cost alone.
import 'react-native-gesture-handler';

import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';

/**
 * The reducer hands back its state, so no action changes anything; the default makes the first
 * state an object.
 */
const store = configureStore({ reducer: (state = {}) => state });
const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();

/**
 * The start.ts bench waits for this `testID` to know that the empty app is usable; change both
 * together.
 */
const Home = () => (
  <View testID="empty">
    <Text>Hello</Text>
  </View>
);
const HomeStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="home" component={Home} />
  </Stack.Navigator>
);

// The stack draws its own header, so that of the tabs is switched off to avoid two.
registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Tab.Navigator screenOptions={{ headerShown: false }}>
        <Tab.Screen name="tab" component={HomeStack} />
      </Tab.Navigator>
    </NavigationContainer>
  </Provider>
));
