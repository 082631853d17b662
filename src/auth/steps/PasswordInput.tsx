import { useState } from 'react';

import { useTranslator } from '@/app/useTranslator';
import { baseColors } from '@/theme';
import { Input, type InputProps } from '@/ui';

/** A password, hidden until an eye icon shows it. */
export function PasswordInput({ name = '', inputTextStyle, ...field }: InputProps) {
  const i18n = useTranslator();
  const [isHidden, setHidden] = useState(true);
  return (
    <Input
      {...field}
      name={name}
      secureTextEntry={isHidden}
      autoCapitalize="none"
      autoCorrect={false}
      // iOS draws the dots of a hidden text in its own font alone.
      inputTextStyle={[inputTextStyle, isHidden && { fontFamily: undefined }]}
      iconMode="custom"
      icon={{
        iconType: 'material-community',
        iconName: isHidden ? 'eye-outline' : 'eye-off-outline',
        color: baseColors.secondary,
        callback: () => setHidden(!isHidden),
        accessibilityLabel: `${name}: ${i18n.t(isHidden ? 'show' : 'hide')}`,
      }}
    />
  );
}
