import { useContext } from 'react';
import { Pressable } from 'react-native';

import { Text, type TextProps } from '@/ui/Text';

import { CardPress } from './CardContainer';

/**
 * A card's title. On a card that can be pressed it is the button that screen readers offer for that, since
 * the card itself holds other buttons.
 */
export function CardTitle(props: TextProps) {
  const onPress = useContext(CardPress);
  if (!onPress) return <Text {...props} />;
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <Text {...props} />
    </Pressable>
  );
}
