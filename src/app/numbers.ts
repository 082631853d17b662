const MOST_SHOWN = 9;

/** The text of an unread badge. */
export const getBadgeNumber = (count: number): string =>
  count > MOST_SHOWN ? `${MOST_SHOWN}+` : String(count);

export const getBadgeWidth = (count: number): number => (count > MOST_SHOWN ? 26 : 18);
