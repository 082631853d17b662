/** HTML knows no button within a button. */
export const CARD_ROLE = undefined;
