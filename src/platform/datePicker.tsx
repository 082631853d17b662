import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { createElement } from 'react';
import { Platform } from 'react-native';

export interface DateChoice {
  mode: 'date' | 'time';
  value: Date;
  min?: Date;
  max?: Date;
  /** The language of the months, as a tag ("fr-CA"). */
  locale?: string;
}

interface Answers {
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

/** Android asks for a date in a dialog of its own; elsewhere the app's dialog holds the wheels. */
export const openDateDialog =
  Platform.OS === 'android'
    ? ({ mode, value, min, max }: DateChoice, { onConfirm, onCancel }: Answers): void =>
        DateTimePickerAndroid.open({
          mode,
          value,
          minimumDate: min,
          maximumDate: max,
          display: 'spinner',
          onValueChange: (_event, date) => onConfirm(date),
          onDismiss: onCancel,
        })
    : undefined;

/** The wheels that turn to a date or a time. */
export function DateWheels(props: DateChoice & { onChange: (date: Date) => void }) {
  const { mode, value, min, max, locale, onChange } = props;
  return createElement(DateTimePicker, {
    mode,
    value,
    minimumDate: min,
    maximumDate: max,
    locale,
    display: 'spinner',
    // They are as wide as they like.
    style: { alignSelf: 'center' },
    // The app has no dark look, which the phone may ask for.
    themeVariant: 'light',
    onValueChange: (_event: unknown, date: Date) => onChange(date),
  });
}
