import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { placeTooltip } from './place';

/** Until the card has been laid out. */
const CARD_HEIGHT = 155;

/** Places a tooltip by the height that its card turns out to have. */
export function useTooltipPlace(options: Omit<Parameters<typeof placeTooltip>[0], 'cardHeight'>) {
  const [cardHeight, setCardHeight] = useState(CARD_HEIGHT);
  return {
    place: placeTooltip({ ...options, cardHeight }),
    onLayout: (event: LayoutChangeEvent) => setCardHeight(event.nativeEvent.layout.height),
  };
}
