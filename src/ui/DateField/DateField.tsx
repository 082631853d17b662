import dayjs from 'dayjs';
import { useState } from 'react';

import { DATE_FORMATS, DEFAULT_DATE } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { openDateDialog, type DateChoice } from '@/platform/datePicker';

import { Input } from '../Input';

import { PickerDialog } from './PickerDialog';

export const DATE_MODES = { date: 'date', time: 'time' } as const;

type DateLike = Date | string;

export interface DateFieldProps {
  fieldName: string;
  /** Gets the chosen date; the field shows it once it comes back as `date`. */
  onDateChange: (date: Date) => void;
  date?: DateLike | null;
  dateMode?: keyof typeof DATE_MODES;
  dateFormat?: string;
  pickerTitle?: string;
  /** Stands in the field while there is no date. */
  placeholder?: string;
  min?: DateLike;
  max?: DateLike;
  error?: string;
  disabled?: boolean;
  testID?: string;
}

const toDate = (date?: DateLike) => (date ? dayjs(date).toDate() : undefined);

/** The nearest date on offer: the phone's picker shows it, but reports only what is turned to. */
function keepWithin(date: Date, min?: Date, max?: Date): Date {
  if (min && date < min) return min;
  return max && date > max ? max : date;
}

/** A date or a time, chosen in the phone's own picker. */
export function DateField(props: DateFieldProps) {
  const { fieldName, date, dateMode = DATE_MODES.date, disabled = false, error, testID } = props;
  const { dateFormat = DATE_FORMATS.monthYear, onDateChange } = props;
  const i18n = useTranslator();
  const [isOpen, setOpen] = useState(false);
  const { placeholder = i18n.t('select_date'), pickerTitle = i18n.t('datePickerTitle') } = props;

  const min = toDate(props.min);
  const max = toDate(props.max);
  const choice: DateChoice = {
    mode: dateMode,
    value: keepWithin(dayjs(date || DEFAULT_DATE).toDate(), min, max),
    min,
    max,
    locale: i18n.currentLocale(),
  };
  const cancel = () => setOpen(false);
  const confirm = (chosen: Date) => {
    setOpen(false);
    onDateChange(chosen);
  };
  const toggle = () => {
    if (disabled) return;
    if (openDateDialog) openDateDialog(choice, { onConfirm: confirm, onCancel: cancel });
    else setOpen(!isOpen);
  };

  return (
    <>
      <Input
        iconMode={dateMode}
        error={error}
        name={fieldName}
        value={date ? dayjs(date).format(dateFormat) : placeholder}
        caretHidden
        onPressInput={toggle}
        onPressIcon={toggle}
        editable={!disabled}
        testID={testID}
      />
      {isOpen && (
        <PickerDialog choice={choice} title={pickerTitle} onConfirm={confirm} onCancel={cancel} />
      )}
    </>
  );
}
