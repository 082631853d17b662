import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { modalStyle, spacing } from '@/theme';
import { Button, Text } from '@/ui';

interface Props {
  onCancel: () => void;
  onSkip: () => void;
}

const WithSkipTourModalBase = withLogic((_props: Props) => ({ i18n: useTranslator() }));

/** Asks before the rest of a tour is left out. */
export const SkipTourModal = WithSkipTourModalBase(function SkipTourModal(props) {
  const { i18n, onCancel, onSkip } = props;
  return (
    <View style={modalStyle.screenContainer}>
      <View style={modalStyle.bodyContainer}>
        <Text role="heading" size="lgBold" style={styles.title}>
          {i18n.t('productTour.skip.title')}
        </Text>
        <Text size="smRegular" style={styles.text}>
          {i18n.t('productTour.skip.body')}
        </Text>
        <View style={styles.buttons}>
          <Button
            isMedium
            type="whiteOutline"
            label={i18n.t('button_cancel')}
            onPress={onCancel}
            style={styles.button}
          />
          <Button isMedium label={i18n.t('skip')} onPress={onSkip} style={styles.button} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  text: { textAlign: 'center', marginVertical: spacing.s3 },
  buttons: { flexDirection: 'row', gap: spacing.s1 },
  button: { flex: 1, paddingHorizontal: spacing.s1 },
});
