/*
 * Keeps the texts and errors of the change-password form and turns them into props for the view. A
 * submit first checks the texts locally, and goes out through useSubmit only if they pass. Local
 * and server failures both end in setErrorString, which finds the field that the error code
 * belongs to and puts the message there.
 */
import { useState } from 'react';

import { withLogic } from '@/core/logic';
import { isQuarn } from '@/core/selectors';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { openUrl } from '@/core/utils/links';
import { actions, constants, selectors } from '@/session';

/** The fields in their order; the names are also the keys of their labels. */
export const PASSWORDS = {
  currentPassword: 'currentPassword',
  newPassword: 'newPassword',
  confirmNewPassword: 'confirmNewPassword',
} as const;
export type PasswordField = keyof typeof PASSWORDS;
type Texts = Record<PasswordField, string>;

interface Failure {
  errorCode?: string;
  displayMessage?: string;
}

/**
 * The starting value of both the texts and the errors, and the base to which errors are reset.
 * Updates spread it into a new object, so the shared one stays unchanged.
 */
const EMPTY: Texts = { currentPassword: '', newPassword: '', confirmNewPassword: '' };
const { currentPassword, newPassword, confirmNewPassword } = PASSWORDS;

/**
 * Keys must match the codes that validateFields returns. Undefined is allowed as a key so that a
 * failure without a code can be looked up; it finds no field.
 */
const FIELD_OF = new Map<string | undefined, PasswordField>([
  ['current_password_missing', currentPassword],
  ['new_password_missing', newPassword],
  ['confirm_password_missing', confirmNewPassword],
  ['passwords_not_matching', confirmNewPassword],
]);

/** The first thing that is wrong with the form: an error code, and the key of its text. */
function validateFields(texts: Texts): [errorCode: string, key: string] | undefined {
  // The checks follow the order of the fields and stop at the first failure, so the comparison
  // runs on filled-in texts. For example, 'a', 'b' and a blank confirmation give
  // confirm_password_missing, while 'a', 'b', 'c' give passwords_not_matching, shown at the
  // confirmation.
  if (!texts.currentPassword) return ['current_password_missing', 'currentPasswordMissing'];
  if (!texts.newPassword) return ['new_password_missing', 'newPasswordMissing'];
  if (!texts.confirmNewPassword) return ['confirm_password_missing', 'confirmPasswordMissing'];
  if (texts.newPassword === texts.confirmNewPassword) return undefined;
  return ['passwords_not_matching', 'passwordsMatch'];
}

export const WithChangePasswordBase = withLogic(function useChangePassword(_: ScreenProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const error = useAppSelector(selectors.getChangePasswordError) as Failure | undefined;
  const [texts, setTexts] = useState(EMPTY);
  const [fieldErrors, setFieldErrors] = useState(EMPTY);

  // Replaces the whole set of errors, so at most one field has a message at a time. The code
  // invalid_reference brings its own translated text and belongs to the current password; other
  // codes go through FIELD_OF with the message they came with.
  const setErrorString = ({ errorCode, displayMessage = '' }: Failure = {}) => {
    const field = FIELD_OF.get(errorCode);
    if (errorCode === 'invalid_reference') {
      const text = i18n.t('passwordChangeError.passwordIncorrect');
      setFieldErrors({ ...EMPTY, currentPassword: text });
    } else {
      setFieldErrors(field ? { ...EMPTY, [field]: displayMessage } : EMPTY);
    }
  };

  // After a success the session ends, while the screen stays for some seconds more.
  const { isSending, isSent, send } = useSubmit(() => {}, {
    onFailure: () => setErrorString(error),
  });

  return {
    isLoading: isSending,
    isChanged: isSent,
    isQuarn: useAppSelector(isQuarn),
    texts,
    fieldErrors,
    title: i18n.t('changePasswordTitle'),
    quarnInfoText: i18n.t('changePassword.quarn.info', {
      quarnVC: i18n.t('quarnHealthVirtualCare'),
    }),
    quarnButonText: i18n.t('changePassword.quarn.button', { virtualCare: i18n.t('virtualCare') }),
    // The updater form builds on the latest texts, so changes to two fields in one batch, as
    // autofill can cause, do not overwrite each other.
    onChange: (field: PasswordField) => (text: string) =>
      setTexts((before) => ({ ...before, [field]: text })),
    submitChangePassword() {
      // The button's disabled state is not enough, because the done key of the last input calls
      // this directly. Checking isSent as well stops a second request while the screen lingers
      // after a success.
      if (isSending || isSent) return;
      // The stored error belongs to an earlier attempt, so it goes even if the local check below
      // then stops this one.
      if (error) dispatch(actions.clearChangePasswordError());
      const failure = validateFields(texts);
      if (failure) {
        const [errorCode, key] = failure;
        setErrorString({ errorCode, displayMessage: i18n.t(`passwordChangeError.${key}`) });
        return;
      }
      setFieldErrors(EMPTY);
      // The confirmation is not sent; it serves the local comparison alone.
      send(() => dispatch(actions.changeUserPassword(texts.currentPassword, texts.newPassword)));
    },
    openQuarnPasswordURL: () => openUrl(constants.QUARN_CHANGE_PASSWORD_URL),
  };
});
