/*
 * Builds the column of buttons at the foot of the dialog from the caller's list. Each press goes
 * through `press`, which runs the button's own action and decides whether the dialog closes.
 */
import { appFonts, baseColors } from '@/theme';

import { DialogButton } from './DialogButton';
import type { InfoModalButton } from './types';

interface Props {
  buttons: InfoModalButton[];
  isChecked: boolean;
  press: (action?: () => void) => void;
}

/** "Yes, discard" gives "yesDiscardInfoModal". */
function getButtonId(text: string): string {
  // NFD splits an accent from its letter, so dropping the marks keeps the letter: "Não, sair"
  // gives "naoSairInfoModal". Apostrophes go first, so "Don't" stays one word.
  const [first = '', ...rest] = text
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);
  return `${first}${rest.map((word) => word[0]!.toUpperCase() + word.slice(1)).join('')}InfoModal`;
}

/** The listed buttons, one below the other. */
export function DialogButtons({ buttons, isChecked, press }: Props) {
  return buttons.map((button, index) => {
    // A button without `isDisabled` is on whatever the checkbox says; one with it follows the
    // tick, both ways.
    const isOff = Boolean(button.isDisabled) && !isChecked;
    return (
      <DialogButton
        key={button.text}
        testID={getButtonId(button.text)}
        label={button.text}
        onPress={() => press(button.onPress)}
        disabled={isOff}
        isLast={index === buttons.length - 1}
        labelStyle={{
          ...(button.isBoldText && appFonts.mdMedium),
          ...(button.isDangerText && { ...appFonts.mdMedium, color: baseColors.dangerDarker }),
          ...(isOff && { opacity: 0.5 }),
        }}
      />
    );
  });
}
