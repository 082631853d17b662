import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, modalStyle, spacing } from '@/theme';

import { Button } from './Button';
import { Checkbox } from './Checkbox';
import { Dialog } from './Dialog';
import { isFunction, isFunctionOrNone, routeScreen, type RouteScreenProps } from './routeScreen';
import { Text } from './Text';
import { useCloseOnce } from './useCloseOnce';

export interface DeletionWarningParams {
  /** What is to be deleted. */
  name: string;
  description?: string;
  checkboxLabel?: string;
  confirmButton?: string;
  onConfirm: () => void;
  /** Told of a deletion without an argument; on "Cancel" it closes the warning with the one it gets. */
  onClose?: (goBack?: () => void) => void;
}

type Props = DeletionWarningParams & RouteScreenProps;

const WithDeletionWarningBase = withLogic(function useDeletionWarning({
  navigation,
  onConfirm,
  onClose,
}: Props) {
  const [isChecked, setChecked] = useState(false);
  const close = useCloseOnce(navigation);
  return {
    isChecked,
    onCheckbox: () => setChecked((wasChecked) => !wasChecked),
    onConfirm() {
      if (!close()) return;
      onConfirm();
      onClose?.();
    },
    onCancel: () => (onClose ? onClose(close) : close()),
  };
});

/** Asks for a tick before something is deleted for good. */
export const DeletionWarning = routeScreen(
  WithDeletionWarningBase(function DeletionWarning(props) {
    const { name, description, checkboxLabel, isChecked, onCheckbox, onConfirm, onCancel } = props;
    const i18n = useTranslator();
    const line = { borderColor: baseColors.grey80 };
    return (
      <Dialog onEscape={onCancel}>
        <View style={[modalStyle.bodyContainerNoPadding, styles.card]}>
          <View style={[styles.header, line]}>
            <Text role="heading" size="lgBold" numberOfLines={2}>
              {name}
            </Text>
          </View>
          <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
            {description ? (
              <Text color={baseColors.grey20} style={styles.description}>
                {description}
              </Text>
            ) : null}
            <Checkbox
              checked={isChecked}
              onChange={onCheckbox}
              label={checkboxLabel}
              color={baseColors.dangerDarker}
              textStyle={[appFonts.smMedium, { color: baseColors.dangerDarker }]}
              containerStyle={styles.checkbox}
            />
          </ScrollView>
          <View style={[styles.footer, line]}>
            <Button
              type="whiteOutline"
              size="medium"
              testID="deletionWarning:id/cancel"
              label={i18n.t('discardAlert.cancel')}
              onPress={onCancel}
              style={styles.button}
            />
            <Button
              type={isChecked ? 'negative' : 'disabled'}
              size="medium"
              testID="deletionWarning:id/confirm"
              label={props.confirmButton}
              disabled={!isChecked}
              onPress={onConfirm}
              style={styles.button}
            />
          </View>
        </View>
      </Dialog>
    );
  }),
  ({ onConfirm, onClose }: DeletionWarningParams) =>
    isFunction(onConfirm) && isFunctionOrNone(onClose),
);

const styles = StyleSheet.create({
  card: { width: 340, maxWidth: '95%', flexShrink: 1 },
  header: { padding: spacing.s3, borderBottomWidth: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  description: { padding: spacing.s3, paddingBottom: 0 },
  checkbox: { justifyContent: 'flex-start', margin: spacing.s3 },
  footer: { flexDirection: 'row', gap: spacing.s2, padding: spacing.s3, borderTopWidth: 1 },
  button: { flex: 1, paddingHorizontal: spacing.s1 },
});
