import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { NAME_KEYBOARD_TYPE } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import type { ProfileField } from '@/session';
import { Input } from '@/ui';

const MOST_CHARACTERS = 200;

interface Props {
  fields: ProfileField[];
  errors: Record<string, string | undefined>;
  updateUserValue: (field: ProfileField) => (text: string) => void;
  /** Runs at the return key of the last field. */
  onSubmit?: () => void;
}

/** The fields of the member's names; the return key goes from one to the next. */
export function NameFields({ fields, errors, updateUserValue, onSubmit }: Props) {
  const i18n = useTranslator();
  const inputs = useRef<Partial<Record<string, { focus(): void } | null>>>({});
  return fields.map((field, index) => {
    const { stateKey, name, value, readOnly } = field;
    const next = fields.slice(index + 1).find((other) => !other.readOnly);
    return (
      <Input
        key={stateKey}
        name={i18n.t(name)}
        value={value}
        error={errors[stateKey]}
        maxLength={MOST_CHARACTERS}
        editable={!readOnly}
        disabled={readOnly}
        keyboardType={NAME_KEYBOARD_TYPE}
        onChangeText={updateUserValue(field)}
        returnRef={(input) => {
          inputs.current[stateKey] = input;
        }}
        returnKeyType={next ? 'next' : 'done'}
        blurOnSubmit={!next}
        onSubmitEditing={() => {
          if (next) inputs.current[next.stateKey]?.focus();
          else {
            onSubmit?.();
            Keyboard.dismiss();
          }
        }}
        testID={`profile:id/${stateKey}`}
      />
    );
  });
}
