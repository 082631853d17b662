/** What a card is that answers presses and may hold buttons of its own. */
export const CARD_ROLE = 'button';
