import { StyleSheet, View } from 'react-native';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { contentTabbarHeight, tabBarIconWidth } from '@/theme';

import { menuState } from './menuState';
import { Plus } from './Plus';

/** Takes the place of a tab's icon and label, and opens the create menu. */
export const PlusTab = ({ navigation }: { navigation: AppNavigation }) => (
  <View style={plusPlace}>
    <Plus
      onPress={() => {
        if (menuState.open()) navigateFrom(navigation, ROUTES.plusTabModal());
      }}
    />
  </View>
);

/** Where the button stands in the tab bar, above the phone's own bottom inset. */
export const { plusPlace } = StyleSheet.create({
  plusPlace: {
    width: tabBarIconWidth,
    height: contentTabbarHeight,
    marginTop: 'auto',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
