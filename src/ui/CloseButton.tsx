import type { ComponentProps } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, navButtonSize } from '@/theme';

import { Icon } from './Icon';

type IconProps = ComponentProps<typeof Icon>;

export interface CloseButtonProps extends Partial<IconProps> {
  /** False draws the arrow back of a page in place of a dialog's cross. */
  isModal?: boolean;
  buttonSize?: number;
}

/** Closes a dialog or leaves a page; what a press does is the caller's. */
export function CloseButton({ isModal = true, buttonSize, ...icon }: CloseButtonProps) {
  const i18n = useTranslator();
  return (
    <Icon
      name={isModal ? 'times' : 'angle-left'}
      type="light"
      size={buttonSize ?? navButtonSize}
      color={baseColors.secondary}
      accessibilityLabel={i18n.t(isModal ? 'close' : 'back')}
      {...icon}
    />
  );
}
