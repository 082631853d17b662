/*
 * Shows one privacy area as a switch with a text on its present state. Turning the switch only
 * calls `ask`, so `isOn` keeps following the stored setting until that changes.
 */
import { StyleSheet } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

import { SettingsPage } from '../../SettingsPage';
import { SwitchRow } from '../../SwitchRow';

import { WithPrivacySettingsItemBase } from './usePrivacySettingsItem';

/** Whether others see the member in one area. */
export const PrivacySettingsItem = WithPrivacySettingsItemBase(function PrivacySettingsItem({
  navigation,
  setting,
  isLoading,
  ask,
}) {
  // Until the setting is found in the store, the page stands without switch or text.
  return (
    <SettingsPage navigation={navigation} title="" isLoading={isLoading}>
      {setting && (
        <>
          <SwitchRow
            label={setting.name}
            isOn={setting.isVisible}
            onTurn={ask}
            testID="settings:id/visible"
          />
          <Text size="smRegular" color={baseColors.grey40} style={styles.state}>
            {setting.text}
          </Text>
        </>
      )}
    </SettingsPage>
  );
});

/**
 * `marginTop` overrides the general margin on that one side.
 */
const styles = StyleSheet.create({
  state: { margin: commonPadding, marginTop: spacing.s3 },
});
