import { getTimezone } from '@/platform/locale';

export { getTimezone };

/** Tells the platform which day it is for the member. */
export const getTimezoneHeader = (): Record<string, string> => ({ 'X-Timezone': getTimezone() });
