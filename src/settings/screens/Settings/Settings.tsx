/*
 * Frames the settings menu with a page title, a loading state and a sign-out button in the footer.
 * The menu itself gets nothing but the navigation and gathers its own rows, so this component
 * deals only with leaving. A press on the button runs logout, after which the button turns to its
 * processing form.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button } from '@/ui';

import { SettingsPage } from '../../SettingsPage';

import { SettingsList } from './SettingsList';
import { WithSettingsBase } from './useSettings';

/** The menu of the member's own settings, and the way out. */
export const Settings = WithSettingsBase(function Settings(props) {
  const { navigation, title, isSigningOut, isShowingProgressIndicator, logout } = props;
  const i18n = useTranslator();
  // Shared by the label and the spinner, so the button keeps its colour when one gives way to the
  // other.
  const color = baseColors.dangerDarker;
  return (
    <SettingsPage
      navigation={navigation}
      title={title}
      isLoading={isShowingProgressIndicator}
      footer={
        <View style={[styles.footer, { borderTopColor: baseColors.grey70 }]}>
          <Button
            type={isSigningOut ? 'processing' : 'primary'}
            label={i18n.t('signOut')}
            onPress={logout}
            style={styles.signOut}
            textStyle={{ color }}
            spinnerColor={color}
            testID="settings:id/signOut"
          />
        </View>
      }
    >
      <SettingsList navigation={navigation} />
    </SettingsPage>
  );
});

/**
 * The transparent background and border override the look of a primary button and leave just its
 * coloured label.
 */
const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, paddingHorizontal: commonPadding, paddingVertical: spacing.s1 },
  signOut: { backgroundColor: 'transparent', borderColor: 'transparent' },
});
