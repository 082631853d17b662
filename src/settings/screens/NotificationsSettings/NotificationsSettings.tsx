/*
 * Draws two tabs of switches, one for notifications and one for e-mails, from the rows that the
 * logic prepares for the active tab. Both tabs share the same markup, as their records arrive in
 * one row shape. Turning a switch calls the row's own turn function, and its new state comes back
 * through the props.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { LoadingFailed, ScrollableTabs, Text } from '@/ui';

import { SettingsPage } from '../../SettingsPage';
import { SwitchRow } from '../../SwitchRow';

import { WithNotificationsSettingsBase } from './useNotificationsSettings';

/** Which notifications and which e-mails the member gets. */
export const NotificationsSettings = WithNotificationsSettingsBase(
  function NotificationsSettings(props) {
    const { navigation, title, heading, tabs, activeTab, onTab, rows, isLoading } = props;
    // The tabs must stay the first child, since isFirstSticky speaks of the first one. They have
    // their own background so that rows passing beneath don't show through. The tab is part of
    // each testID because the two lists number their records independently.
    return (
      <SettingsPage navigation={navigation} title={title} isLoading={isLoading} isFirstSticky>
        <View
          style={[
            styles.tabs,
            { backgroundColor: baseColors.white, borderBottomColor: baseColors.grey70 },
          ]}
        >
          <ScrollableTabs tabs={tabs} activeTab={activeTab} onPress={onTab} />
        </View>
        {props.hasFailed && <LoadingFailed onRetry={props.retry} />}
        {rows.length > 0 && (
          <Text size="mdMedium" style={styles.heading}>
            {heading}
          </Text>
        )}
        {rows.map(({ id, label, isOn, turn }) => (
          <SwitchRow
            key={id}
            label={label}
            isOn={isOn}
            onTurn={turn}
            testID={`settings:id/${activeTab}/${id}`}
          />
        ))}
      </SettingsPage>
    );
  },
);

/**
 * The line under the tabs runs the full width, while the heading keeps to the page margin.
 */
const styles = StyleSheet.create({
  tabs: { borderBottomWidth: 1 },
  heading: { marginHorizontal: commonPadding, marginTop: spacing.s5, marginBottom: spacing.s1 },
});
