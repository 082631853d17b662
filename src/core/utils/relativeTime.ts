import dayjs, { type ConfigType } from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago something was, in the member's language: "3 hours ago"; "" for no time. */
export function fromNow(time: ConfigType): string {
  const date = dayjs(time || null);
  return date.isValid() ? date.fromNow() : '';
}
