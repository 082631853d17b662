import { useTranslator } from '@/core/hooks/useTranslator';
import { Button, type InputProps } from '@/ui';

import { PasswordInput } from './PasswordInput';

interface Props {
  ref?: InputProps['ref'];
  password: string;
  setPassword: (password: string) => void;
  errorMessage?: string;
  isLogining: boolean;
  signIn: () => void;
  /** On the button. */
  label: string;
  useQuarnColors?: boolean;
  onForgotPassword: () => void;
}

/** The password that signs a member in, and the way to a new one. */
export function PasswordEntry({ ref, ...props }: Props) {
  const { isLogining, signIn } = props;
  const i18n = useTranslator();
  return (
    <>
      <PasswordInput
        ref={ref}
        name={i18n.t('password')}
        value={props.password}
        onChangeText={props.setPassword}
        editable={!isLogining}
        error={props.errorMessage}
        autoComplete="current-password"
        returnKeyType="go"
        onSubmitEditing={signIn}
        testID="signin:id/passwordInput"
      />
      <Button
        label={props.label}
        type={isLogining ? 'processing' : 'primary'}
        useQuarnColors={props.useQuarnColors}
        onPress={signIn}
        testID="signin:id/signIn"
      />
      <Button
        type="text"
        size="small"
        label={i18n.t('forgotpassword')}
        onPress={props.onForgotPassword}
      />
    </>
  );
}
