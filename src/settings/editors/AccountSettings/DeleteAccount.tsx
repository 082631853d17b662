/*
 * Draws the deletion section and, once its button is pressed, a modal that asks for the member's
 * address. Only the open state lives here; the typed address belongs to the owner, which receives
 * each change and hands the value back. Confirming closes the modal and calls `deleteAccount`, and
 * it is the owner that compares the addresses and decides whether anything is deleted.
 */
import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, modalStyle, spacing } from '@/theme';
import { Button, Input, ModalKeyboardSpacer, Text } from '@/ui';

interface Props {
  /** The address as typed, which proves that the member means it. */
  email: string;
  /**
   * Called with the text of each edit, and with an empty string on cancel.
   */
  onEmailChange: (email: string) => void;
  /**
   * Takes no argument, since the owner already holds the typed address. It empties that address
   * afterwards, whether it matched or not.
   */
  deleteAccount: () => void;
}

/** The way out of the programme for good. */
export function DeleteAccount({ email, onEmailChange, deleteAccount }: Props) {
  const i18n = useTranslator();
  // The modal is mounted only while this is true, so its input is new at each opening and
  // `autoFocus` applies again.
  const [isOpen, setOpen] = useState(false);
  // Serves the cancel button and `onRequestClose`, which Android's back button triggers. The
  // address outlives the modal in the owner's state, so without the reset the next opening would
  // show the old text.
  const cancel = () => {
    setOpen(false);
    onEmailChange('');
  };
  // Closes whether the address is right or wrong; a mismatch is answered by the owner's alert, not
  // inside the modal. No reset is needed here, because `deleteAccount` does it.
  const confirm = () => {
    setOpen(false);
    deleteAccount();
  };
  const color = baseColors.dangerDarker;
  return (
    <View style={styles.section}>
      <Text role="heading" size="lgBold">
        {i18n.t('deleteAccount')}
      </Text>
      <Text color={baseColors.grey40}>{i18n.t('deleteAccountText')}</Text>
      <Button
        type="negative"
        label={i18n.t('deleteAccountButtonTitle')}
        onPress={() => setOpen(true)}
        style={styles.open}
        testID="account:id/delete"
      />
      {isOpen && (
        <Modal transparent animationType="fade" onRequestClose={cancel}>
          <View style={[styles.veil, { backgroundColor: baseColors.modalBackgroundColor }]}>
            <View style={[modalStyle.bodyContainer, styles.card]} accessibilityViewIsModal>
              <Text role="heading" size="lgMedium" style={styles.centred}>
                {i18n.t('deleteAccount')}
              </Text>
              <Text size="smRegular" color={baseColors.grey20} style={styles.centred}>
                {i18n.t('confirmDeleteAccount')}
              </Text>
              <Input
                placeholder={i18n.t('email')}
                value={email}
                onChangeText={onEmailChange}
                keyboardType="email-address"
                autoCapitalize="none"
                autoCorrect={false}
                autoFocus
                testID="account:id/deletionEmail"
              />
              <View style={styles.buttons}>
                <Button
                  type="text"
                  size="medium"
                  label={i18n.t('button_cancel')}
                  onPress={cancel}
                  style={styles.button}
                />
                <Button
                  type="text"
                  size="medium"
                  label={i18n.t('button_delete')}
                  onPress={confirm}
                  textStyle={{ color }}
                  style={styles.button}
                  testID="account:id/confirmDeletion"
                />
              </View>
            </View>
            <ModalKeyboardSpacer />
          </View>
        </Modal>
      )}
    </View>
  );
}

/**
 * Both buttons have `flex: 1` in a row, so they share the card's width equally however long their
 * labels are.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.s1 },
  open: { marginTop: spacing.s3 },
  veil: { flex: 1, justifyContent: 'center', padding: spacing.s3 },
  card: { gap: spacing.s2 },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row' },
  // A long word needs the whole half on a narrow phone.
  button: { flex: 1, paddingHorizontal: 0 },
});
