/*
 * Stands in for the phone's date wheels with an HTML input, which speaks in text while the app
 * uses `Date`. Values are written in local time on the way in, and the edited half is joined with
 * the untouched half on the way out.
 */
import type { DateChoice } from './datePicker';

interface Answers {
  onConfirm: (date: Date) => void;
  onCancel: () => void;
}

/**
 * There is no system dialog to open here. The cast keeps the function in the type, so callers that
 * test for it still compile.
 */
export const openDateDialog = undefined as
  ((choice: DateChoice, answers: Answers) => void) | undefined;

const pad = (part: number, length = 2) => String(part).padStart(length, '0');
/**
 * Months count from 0, so March, which is 2, is written "03". Local parts are used because
 * `toISOString` would convert to UTC and could name the neighbouring day.
 */
const dayOf = (date: Date) =>
  [pad(date.getFullYear(), 4), pad(date.getMonth() + 1), pad(date.getDate())].join('-');
const timeOf = (date: Date) => `${pad(date.getHours())}:${pad(date.getMinutes())}`;

/** The browser's own date field, in the place of the phone's wheels. */
export function DateWheels(props: DateChoice & { onChange: (date: Date) => void }) {
  const { mode, value, min, max, locale, onChange } = props;
  const write = mode === 'date' ? dayOf : timeOf;
  return (
    <input
      type={mode}
      lang={locale}
      data-testid="datePicker:id/input"
      defaultValue={write(value)}
      min={min && write(min)}
      max={max && write(max)}
      onChange={({ target }) => {
        // A cleared field reports an empty text, which would make an invalid date; the last value
        // stands instead.
        if (!target.value) return;
        // The field knows only a day or a time, so the other half comes from `value`: a new day
        // picked for 14:30 ends in "T14:30". With a time and no zone the text is parsed as local;
        // a day alone would be taken as UTC.
        const text =
          mode === 'date' ? `${target.value}T${timeOf(value)}` : `${dayOf(value)}T${target.value}`;
        onChange(new Date(text));
      }}
      style={{
        alignSelf: 'center',
        minHeight: 44,
        border: 0,
        background: 'none',
        font: '20px system-ui',
      }}
    />
  );
}
