/*
 * Draws the groups of rows that useSettingsList has already filtered, translated and given their
 * actions. A row without an icon name gets the drawn outline in its place, at the same size.
 */
import { StyleSheet, View } from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';
import { Icon, ListOptionPopup } from '@/ui';

import { SmartModeOutline } from './SmartModeOutline';
import { WithSettingsListBase } from './useSettingsList';

/** The rows of the settings, in their groups. */
export const SettingsList = WithSettingsListBase(function SettingsList({ optionsList }) {
  // key and icon are taken out before the rest is spread: React needs the key by itself, and the
  // icon's name has to become an element. The index serves as a group's key because the groups
  // keep their number and order.
  return (
    <View style={styles.groups}>
      {optionsList.map((group, index) => (
        <View key={index}>
          {group.map(({ key, icon, ...row }) => (
            <ListOptionPopup
              key={key}
              {...row}
              rightTitleStyle={appFonts.smMedium}
              leftIcon={
                icon ? (
                  <Icon name={icon} type="light" size={spacing.s5} color={baseColors.black} />
                ) : (
                  <SmartModeOutline size={spacing.s5} />
                )
              }
              isSettingsPage
            />
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  groups: { gap: spacing.s5 },
});
