import { StyleSheet } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Button, Icon } from '@/ui';

import { WithFeedItemOptionsBase } from './useFeedItemOptions';

/** The button of a post's menu. */
export const FeedItemOptions = WithFeedItemOptionsBase(function FeedItemOptions(props) {
  const { isOptionsAvailable, openOptions, label, streamItemId } = props;
  if (!isOptionsAvailable) return null;
  return (
    <Button
      type="text"
      isNavigationButton
      accessibilityLabel={label}
      testID={`optionsBtn:id/${streamItemId}`}
      onPress={openOptions}
      style={styles.button}
      icon={
        <Icon name="ellipsis-h" type="regular" size={spacing.s4} color={baseColors.secondary} />
      }
    />
  );
});

// Beside the first line, however large the space around it that takes presses.
const styles = StyleSheet.create({ button: { marginTop: -spacing.s1, marginRight: -spacing.s2 } });
