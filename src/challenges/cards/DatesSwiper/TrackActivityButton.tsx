import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { constants, selectors, services, type DayProgressCell, type Id } from '@/challenges/model';
import { baseColors, spacing, windowSize } from '@/theme';
import { Icon } from '@/ui';

interface Props {
  /** The day that is marked. */
  progress: DayProgressCell;
  challengeId: Id;
}

/** All of a day's target. */
const WHOLE = 100;

export const WithTrackActivityButtonBase = withLogic(function useTrackActivityButton({
  progress,
  challengeId,
}: Props) {
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const value = challenge?.userActivityLogs?.length ? progress.value : 0;
  // Only a daily target can be reached on one day.
  const isFullyTracked = value >= WHOLE && challenge?.frequency === constants.FREQUENCY.daily;
  return {
    isNotTracked: value <= 0,
    isFullyTracked,
    isTrackByDevice: services.helper.isTrackByDevice(challenge),
  };
});

/** Tells of a day whether nothing, something or all of it was tracked. */
export const TrackActivityButton = WithTrackActivityButtonBase(function TrackActivityButton(props) {
  const { isNotTracked, isFullyTracked } = props;
  const { secondary, success, white } = baseColors;
  const outline = { borderColor: secondary };
  const disc = { borderColor: success, backgroundColor: success };
  return (
    <View style={[styles.marker, isFullyTracked ? disc : outline]}>
      {isNotTracked && props.isTrackByDevice ? null : (
        <Icon
          name={isNotTracked ? 'plus' : 'check'}
          type="light"
          size={spacing.s4}
          color={isFullyTracked ? white : secondary}
        />
      )}
    </View>
  );
});

const SIDE = Math.min(windowSize.width * 0.09 + 4, constants.PROGRESS_SQUARE_SIZE);

const styles = StyleSheet.create({
  marker: {
    width: SIDE,
    height: SIDE,
    marginHorizontal: 2,
    borderWidth: 1,
    borderRadius: SIDE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
