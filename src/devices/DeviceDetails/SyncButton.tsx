import { Animated, StyleSheet } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Button, Icon } from '@/ui';

interface Props {
  label: string;
  isRefreshing: boolean;
  /** Goes from 0 to 1 with each turn of the icon. */
  turned: Animated.Value;
  onPress: () => void;
}

/** Its icon turns for as long as the device's data is on its way. */
export function SyncButton({ label, isRefreshing, turned, onPress }: Props) {
  const rotate = turned.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '450deg'] });
  return (
    <Button
      testID="device:id/sync"
      type="whiteOutline"
      label={label}
      accessibilityState={{ busy: isRefreshing }}
      onPress={onPress}
      style={styles.button}
      icon={
        <Animated.View style={{ transform: [{ perspective: 1000 }, { rotate }] }}>
          <Icon name="sync" type="regular" size={spacing.s4} color={baseColors.secondary} />
        </Animated.View>
      }
    />
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center', minWidth: 200 } });
