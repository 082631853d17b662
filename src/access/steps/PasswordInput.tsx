import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors } from '@/theme';
import { Input, type InputProps } from '@/ui';

interface Props extends InputProps {
  /** Given by a form that shows and hides all of its passwords together. */
  isShown?: boolean;
  toggle?: () => void;
}

/** A password, hidden until an eye icon shows it. */
export function PasswordInput({ name = '', inputTextStyle, isShown, toggle, ...field }: Props) {
  const i18n = useTranslator();
  const [isOwnShown, setOwnShown] = useState(false);
  const isHidden = !(isShown ?? isOwnShown);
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
        callback: toggle ?? (() => setOwnShown(!isOwnShown)),
        accessibilityLabel: `${name}: ${i18n.t(isHidden ? 'show' : 'hide')}`,
      }}
    />
  );
}
