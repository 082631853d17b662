import { useTranslator } from '@/app/useTranslator';
import type { InputProps } from '@/ui';

import { PasswordInput } from './PasswordInput';

type Props = Pick<
  InputProps,
  'ref' | 'value' | 'onChangeText' | 'editable' | 'error' | 'onSubmitEditing'
>;

/** The password that signs a member in. */
export function PasswordField(props: Props) {
  const i18n = useTranslator();
  return (
    <PasswordInput
      {...props}
      name={i18n.t('password')}
      autoComplete="current-password"
      returnKeyType="go"
      testID="signin:id/passwordInput"
    />
  );
}
