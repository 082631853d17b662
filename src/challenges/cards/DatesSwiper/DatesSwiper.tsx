import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { DATE_FORMATS } from '@/core/constants';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { services, type DayProgressCell, type Id } from '@/challenges/model';
import { baseColors, layoutStyle, spacing } from '@/theme';
import { Icon, Text } from '@/ui';
import { dimmed } from '@/ui/press';

import { TrackActivityButton } from './TrackActivityButton';
import { WithDatesSwiperBase } from './useDatesSwiper';
import { useTaps } from './useTaps';

interface TileProps {
  challengeId: Id;
  cell: DayProgressCell;
  letter: string;
  number: string;
  isMarked: boolean;
  hasIndicator: boolean;
  /** Says so; its taps are still counted. */
  isResting: boolean;
  onTap: (cell: DayProgressCell, isDoubleTap: boolean, isResting: boolean) => void;
}

function getFontColor({ enable, today }: DayProgressCell): string {
  if (!enable) return baseColors.grey50;
  return today ? baseColors.black : baseColors.grey40;
}

/** One day: which it is, and what was tracked. */
const Tile = memo(function Tile({ cell, isMarked, onTap, ...props }: TileProps) {
  const press = useTaps((isDoubleTap) => onTap(cell, isDoubleTap, props.isResting));
  const text = { size: cell.today ? 'smBold' : 'smRegular', color: getFontColor(cell) } as const;
  const content = (
    <>
      <View
        style={[
          styles.indicator,
          cell.today && props.hasIndicator && { backgroundColor: baseColors.primary },
        ]}
      />
      <Text {...text}>{props.letter}</Text>
      <Text {...text}>{props.number}</Text>
      {isMarked && (
        <View style={styles.marker}>
          {cell.enable ? (
            <TrackActivityButton progress={cell} challengeId={props.challengeId} />
          ) : (
            <Icon name="lock" type="light" size={spacing.s3} color={baseColors.grey70} />
          )}
        </View>
      )}
    </>
  );
  const identity = {
    testID: `dateswiper:id/${cell.date}`,
    accessibilityLabel: services.helper.formatDay(cell.date, DATE_FORMATS.dayFullMonthFullDay),
  };
  if (!isMarked) {
    return (
      <View {...identity} style={styles.tile}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      {...identity}
      accessibilityRole="button"
      accessibilityState={{ disabled: props.isResting }}
      onPress={press}
      style={({ pressed }) => [styles.tile, pressed && dimmed]}
    >
      {content}
    </Pressable>
  );
});

/** A week in seven tiles, from which a member tracks a day straight away. */
export const DatesSwiper = WithDatesSwiperBase(function DatesSwiper(props) {
  const { isShowTodayIndicator = true, isShowIcons = true } = props;
  if (!props.days) return null;
  return (
    <Pressable
      {...getAttributes('', 'challenge:id/dateSwiperContainer')}
      // On a card that opens at a press, a tap beside a marker is none on the card.
      tabIndex={-1}
      onPress={ignore}
      style={[styles.container, props.isDisabled && layoutStyle.opacityHalf]}
    >
      <View
        {...getAttributes('datesSwiper', 'challenge:id/dateSwiper')}
        aria-disabled={props.isDisabled}
        style={styles.row}
      >
        {props.days.map(
          (cell) =>
            cell && (
              <Tile
                key={cell.date}
                challengeId={props.challengeId}
                cell={cell}
                letter={props.dayFirstLetter(cell)}
                number={props.dayNumber(cell)}
                isMarked={isShowIcons && !props.isRestartGoalPreviousPeriods(cell)}
                hasIndicator={isShowTodayIndicator}
                isResting={Boolean(props.isDisabled)}
                onTap={props.onTap}
              />
            ),
        )}
      </View>
    </Pressable>
  );
});

const ignore = () => {};

const styles = StyleSheet.create({
  container: { width: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // As wide with a lock as with a marker, so that the days stand evenly.
  tile: { width: 40, alignItems: 'center' },
  indicator: { alignSelf: 'stretch', height: 2, marginBottom: 10, borderRadius: 1 },
  marker: {
    height: 44,
    marginTop: 2,
    minWidth: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
