import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, SkeletonContent, SkeletonRect, Text } from '@/ui';

import { WithMyDayBase } from './useMyDay';

const CONTAINER_HEIGHT = 210;
const SKELETON_WIDTH = 61;
const SKELETON_HEIGHT = 24;
const TRACK_ACTIVITY_BTN_WIDTH = 156;

/** The points and steps of today, and the way to track more. */
export const MyDay = WithMyDayBase(function MyDay(props) {
  return (
    <View style={styles.card}>
      <Text size="lgBold">{props.title}</Text>
      <View style={styles.figures}>
        {props.figures.map(({ icon, value, label }) => (
          <View key={icon} style={styles.figure}>
            <Icon name={icon} type="light" size={spacing.s6} color={baseColors.primary} />
            {props.isLoading ? (
              <SkeletonContent width={SKELETON_WIDTH} height={SKELETON_HEIGHT}>
                <SkeletonRect width={SKELETON_WIDTH} height={SKELETON_HEIGHT} />
              </SkeletonContent>
            ) : (
              <Text size="lgBold">{value}</Text>
            )}
            <Text size="smRegular" color={baseColors.grey40}>
              {label}
            </Text>
          </View>
        ))}
      </View>
      <Button
        label={props.buttonText}
        icon={<Icon name="plus-circle" type="light" size={spacing.s4} color={baseColors.white} />}
        onPress={props.onTrackActivity}
        style={styles.button}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    minHeight: CONTAINER_HEIGHT,
    padding: commonPadding,
    justifyContent: 'space-between',
  },
  figures: { flexDirection: 'row', justifyContent: 'space-evenly' },
  figure: { alignItems: 'center', gap: spacing.s0 },
  button: { alignSelf: 'center', minWidth: TRACK_ACTIVITY_BTN_WIDTH },
});
