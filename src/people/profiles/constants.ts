/**
 * Supplies the action type prefix; the selectors spell out the same word as their state key.
 */
export const NAME = 'other';
export const NOT_PERSISTED = false;
