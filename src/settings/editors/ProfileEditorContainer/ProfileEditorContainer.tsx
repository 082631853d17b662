import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { LoadingFailed, Text } from '@/ui';

import { SettingsPage } from '../../SettingsPage';

import { WithProfileEditorContainerBase } from './useProfileEditorContainer';

/** The page around an editor: title, saving and leaving. */
export const ProfileEditorContainer = WithProfileEditorContainerBase(
  function ProfileEditorContainer(props) {
    const { navigation, subtitle, disclaimer, isLoading, isSaving, onRetry, children } = props;
    return (
      <SettingsPage navigation={navigation} title={subtitle} isLoading={isLoading || isSaving}>
        <View style={styles.content}>
          {disclaimer ? (
            <Text size="smRegular" color={baseColors.grey40} style={styles.disclaimer}>
              {disclaimer}
            </Text>
          ) : null}
          {onRetry ? <LoadingFailed onRetry={onRetry} /> : children}
        </View>
      </SettingsPage>
    );
  },
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: commonPadding },
  disclaimer: { marginBottom: spacing.s3 },
});
