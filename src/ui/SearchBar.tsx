import { useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { localFont } from '@/core/localFont';
import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { dimmed } from './press';
import { Text } from './Text';
import { useHandle } from './useHandle';

export interface SearchBarHandle {
  focus: () => void;
  /** Drops the keyboard. */
  blur: () => void;
}

export interface SearchBarProps {
  value?: string;
  /** Gets the text without the blanks around it, which are no part of what is searched. */
  onChangeText?: (text: string) => void;
  onClear?: () => void;
  placeholder?: string;
  autoFocus?: boolean;
  onFocus?: () => void;
  /** Shows a "Cancel" beside the field. */
  onCancel?: () => void;
  onRef?: (handle: SearchBarHandle) => void;
  testID?: string;
}

/** The field by which a list is searched. */
export function SearchBar(props: SearchBarProps) {
  const { value = '', onClear, onCancel, onFocus } = props;
  const [typed, setTyped] = useState(value);
  // The field keeps what was typed, as long as that is what the list is searched by.
  const shown = typed.trim() === value.trim() ? typed : value;
  const i18n = useTranslator();
  const field = useRef<TextInput>(null);
  const [isFocused, setFocused] = useState(false);
  useHandle(props.onRef, {
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  });
  const placeholder = props.placeholder ?? i18n.t('search');
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.field,
          {
            backgroundColor: isFocused ? baseColors.white : baseColors.grey85,
            borderColor: isFocused ? baseColors.secondary : baseColors.grey85,
          },
        ]}
      >
        <Icon name="search" type="regular" size={spacing.s4} color={baseColors.grey50} />
        <TextInput
          ref={field}
          testID={props.testID}
          accessibilityRole="search"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={baseColors.grey40}
          value={shown}
          onChangeText={(text) => {
            setTyped(text);
            if (text.trim() !== value) props.onChangeText?.(text.trim());
          }}
          autoFocus={props.autoFocus}
          autoCorrect={false}
          returnKeyType="search"
          onFocus={() => {
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => setFocused(false)}
          style={localFont([styles.input, { color: baseColors.black }])}
        />
        {shown.length > 0 && (
          <Icon
            name="times-circle"
            type="solid"
            size={spacing.s4}
            color={baseColors.grey50}
            accessibilityLabel={i18n.t('remove')}
            onPress={() => {
              setTyped('');
              onClear?.();
            }}
          />
        )}
      </View>
      {onCancel && (
        <Pressable
          accessibilityRole="button"
          onPress={onCancel}
          style={({ pressed }) => [styles.cancel, pressed && dimmed]}
        >
          <Text size="mdMedium" color={baseColors.secondary}>
            {i18n.t('button_cancel')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  field: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s2,
    borderWidth: 1,
    borderRadius: spacing.s1,
  },
  input: {
    ...appFonts.mdRegular,
    lineHeight: undefined,
    flex: 1,
    minWidth: 0,
    paddingVertical: spacing.s1,
    outlineStyle: 'none',
  } as object,
  cancel: { minHeight: 44, justifyContent: 'center' },
});
