/*
 * Draws the reward of an event as a tag with at most one icon beside it: a check once the event is
 * over or, before that and if asked for, a help icon that opens the explanation. The logic wrapper
 * supplies the texts and the conditions.
 */
import { StyleSheet, View } from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';
import { Icon, Tag } from '@/ui';

import { WithEventBonusBase } from './useEventBonus';

const ICON_SIZE = 14;
const ICON_NAME = 'check';
const INFO_ICON_SIZE = 16;

/** What attending an event earns, with a check once the event is over. */
export const EventBonus = WithEventBonusBase(function EventBonus(props) {
  const { hasReward, isCompleted, showInfoButton } = props;
  // Null and not an empty View, which would still take up the top margin of the line.
  if (!hasReward) return null;
  return (
    <View style={styles.line}>
      <Tag label={props.bonusLabel} chipStyle={styles.pill} chipTextStyle={appFonts.smMedium} />
      {isCompleted && (
        <Icon name={ICON_NAME} type="regular" size={ICON_SIZE} color={baseColors.success} />
      )}
      {showInfoButton && !isCompleted && (
        <Icon
          name="question-circle"
          type="solid"
          size={INFO_ICON_SIZE}
          color={baseColors.grey50}
          accessibilityLabel={props.infoLabel}
          testID="event:id/bonusInfo"
          onPress={props.openInfo}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, marginTop: spacing.s1 },
  pill: { paddingVertical: 2 },
});
