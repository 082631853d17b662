/*
 * Draws a settings page with one switch and an explanation under it. The texts, the switch
 * position and the handler come as props from the hook behind WithSmartModeSettingsBase, so the
 * component keeps no state, and turning the switch does no more than call `ask`.
 */
import { StyleSheet } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

import { SettingsPage } from '../../SettingsPage';
import { SwitchRow } from '../../SwitchRow';

import { WithSmartModeSettingsBase } from './useSmartModeSettings';

/** Whether the member's step goal follows their activity from week to week. */
export const SmartModeSettings = WithSmartModeSettingsBase(function SmartModeSettings(props) {
  return (
    <SettingsPage navigation={props.navigation} title={props.title}>
      <SwitchRow
        label={props.label}
        isOn={props.isOn}
        onTurn={props.ask}
        testID="settings:id/smartMode"
      />
      <Text size="smRegular" color={baseColors.grey40} style={styles.description}>
        {props.description}
      </Text>
    </SettingsPage>
  );
});

const styles = StyleSheet.create({
  description: { margin: commonPadding, marginTop: spacing.s3 },
});
