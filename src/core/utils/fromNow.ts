import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(relativeTime);

/** How long ago a moment was, in the language of the dates: "2 days ago". */
export const fromNow = (moment: dayjs.Dayjs): string => moment.fromNow();
