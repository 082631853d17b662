import { memo, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { DELAY_100 } from '@/core/constants';
import { t } from '@/i18n';
import { Platform } from '@/platform/os';
import { appFonts, baseColors, spacing, windowSize } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

export interface PinDotsHandle {
  /** Opens the keyboard, also when the field has the focus already. */
  focus(): void;
  blur(): void;
  clearText(): void;
}

export interface PinDotsProps {
  ref?: Ref<PinDotsHandle>;
  numOfDigits: number;
  /** Gets the whole text after every change. */
  callback: (text: string) => void;
  /** Shows stars in place of the digits. */
  obfuscate?: boolean;
}

const isIos = Platform.OS === 'ios';

function PinDotsView({ ref, numOfDigits, callback, obfuscate }: PinDotsProps) {
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');

  const change = (next: string) => {
    setText(next);
    callback(next);
  };
  const focus = () => {
    field.current?.blur();
    setTimeout(() => field.current?.focus(), DELAY_100);
  };
  useImperativeHandle(ref, () => ({
    focus,
    blur: () => field.current?.blur(),
    clearText() {
      field.current?.clear();
      change('');
    },
  }));

  return (
    <View style={styles.column}>
      <TextInput
        ref={field}
        accessibilityLabel={t('auth.signIn.pin')}
        testID="pinDots:id/field"
        keyboardType="numeric"
        maxLength={numOfDigits}
        value={text}
        onChangeText={change}
        clearTextOnFocus
        // A browser empties the field without a word.
        onFocus={() => isIos && text !== '' && change('')}
        caretHidden
        selectionColor={baseColors.white}
        underlineColorAndroid={baseColors.white}
        style={styles.field}
      />
      <Pressable
        accessible={false}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        tabIndex={-1}
        onPress={focus}
        style={({ pressed }) => [
          styles.row,
          pressed && { backgroundColor: isIos ? baseColors.white : baseColors.grey70 },
        ]}
      >
        {Array.from({ length: numOfDigits }, (_, index) => (
          <View
            key={index}
            style={[styles.cell, { width: (windowSize.width * 0.6) / numOfDigits }]}
          >
            {text[index] ? (
              <Text size="xxxlMedium" allowFontScaling={false}>
                {obfuscate ? '*' : text[index]}
              </Text>
            ) : (
              <Icon name="circle" type="solid" size={spacing.s3} color={baseColors.grey50} />
            )}
          </View>
        ))}
      </Pressable>
    </View>
  );
}

/** A numeric PIN: a row of dots that turn into the digits typed. */
export const PinDots = memo(PinDotsView);

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  // The cells show what is typed here.
  field: {
    color: baseColors.white,
    width: '60%',
    height: spacing.s3,
    padding: 0,
    ...({ outlineStyle: 'none' } as object),
  },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: isIos ? baseColors.white : baseColors.grey90,
  },
  cell: {
    height: appFonts.xxxlMedium.lineHeight,
    margin: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
