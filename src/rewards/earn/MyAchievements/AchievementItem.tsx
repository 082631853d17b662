import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, elements, spacing } from '@/theme';
import { Image, ProgressBar, Text } from '@/ui';

import { WithAchievementItemBase } from './useAchievementItem';

/** A badge in the list. */
export const AchievementItem = memo(
  WithAchievementItemBase(function AchievementItem(props) {
    const { achievement, subtitle, optionalText } = props;
    if (!achievement) return null;
    return (
      <Pressable
        testID={`achievement:id/${achievement.id}`}
        accessibilityRole="button"
        onPress={props.open}
        style={({ pressed }) => [
          styles.row,
          { borderBottomColor: baseColors.grey80 },
          pressed && { backgroundColor: baseColors.grey85 },
        ]}
      >
        <Image
          source={achievement.iconUrl ? { uri: achievement.iconUrl } : null}
          contentFit="contain"
          style={styles.badge}
        />
        <View style={styles.texts}>
          <Text style={elements.header3}>{achievement.name}</Text>
          {props.hasDate ? (
            optionalText !== '' && (
              <Text size="smRegular" color={baseColors.grey40}>
                {optionalText}
              </Text>
            )
          ) : (
            <ProgressBar
              height={spacing.s0}
              filledColor={baseColors.primary}
              filledPercentage={props.percentFilled}
            />
          )}
          {subtitle !== '' && (
            <Text size="smBold" color={baseColors.grey40}>
              {subtitle}
            </Text>
          )}
        </View>
      </Pressable>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s3,
    borderBottomWidth: 1,
  },
  badge: { width: spacing.s11, height: spacing.s11 },
  texts: { flex: 1, gap: spacing.s0 },
});
