import { StyleSheet, View } from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';
import { ListItem } from '@/ui';

import { SettingsPage } from '../../SettingsPage';

import { WithProfileEditorBase } from './useProfileEditor';

/** The menu of what the programme knows of a member's wellbeing. */
export const ProfileEditor = WithProfileEditorBase(function ProfileEditor({
  navigation,
  title,
  items,
}) {
  const band = { borderColor: baseColors.grey85 };
  return (
    <SettingsPage navigation={navigation} title={title}>
      {items.map(({ id, onPress, ...texts }, index) => (
        <View
          key={id}
          style={[band, !index && styles.first, index === items.length - 1 && styles.last]}
        >
          <ListItem
            {...texts}
            titleStyle={appFonts.mdMedium}
            rightIcon={{ name: 'angle-right', type: 'light', size: spacing.s4 }}
            bottomDivider={index > 0 && index < items.length - 2}
            onPress={onPress}
            testID={`profile:id/${id}`}
          />
        </View>
      ))}
    </SettingsPage>
  );
});

const styles = StyleSheet.create({
  first: { borderBottomWidth: spacing.s1 },
  last: { borderTopWidth: spacing.s1 },
});
