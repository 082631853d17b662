import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { DateWheels, type DateChoice } from '@/platform/datePicker';
import { baseColors, modalStyle, spacing } from '@/theme';

import { Button } from '../Button';
import { Dialog } from '../Dialog';
import { Text } from '../Text';

interface Props {
  choice: DateChoice;
  title: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

/** Holds the wheels until the member confirms what they show. */
export function PickerDialog({ choice, title, onConfirm, onCancel }: Props) {
  const i18n = useTranslator();
  const [date, setDate] = useState(choice.value);
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={[styles.veil, { backgroundColor: baseColors.modalBackgroundColor }]}>
        <Dialog onEscape={onCancel}>
          <View style={[modalStyle.bodyContainerNoPadding, styles.card]}>
            <Text role="heading" size="lgMedium" style={styles.title}>
              {title}
            </Text>
            <DateWheels {...choice} value={date} onChange={setDate} />
            <View style={[styles.footer, { borderTopColor: baseColors.grey80 }]}>
              <Button
                type="text"
                size="medium"
                label={i18n.t('datePickerCancel')}
                onPress={onCancel}
                testID="datePicker:id/cancel"
                style={styles.button}
              />
              <Button
                type="text"
                size="medium"
                label={i18n.t('datePickerConfirm')}
                onPress={() => onConfirm(date)}
                testID="datePicker:id/confirm"
                style={styles.button}
              />
            </View>
          </View>
        </Dialog>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  veil: { flex: 1 },
  card: {
    alignSelf: 'stretch',
    // The wheels keep room for the longest month.
    marginHorizontal: spacing.s3,
    overflow: 'hidden',
  },
  title: { padding: spacing.s4, textAlign: 'center' },
  footer: { flexDirection: 'row', marginTop: spacing.s4, borderTopWidth: 1 },
  button: { flex: 1, minHeight: 50, borderWidth: 0, borderRadius: 0 },
});
