/*
 * Puts together the sheet for choosing days: a header, the months with their legend, and the
 * footer. One animated value, fullness, follows whether the most days are chosen; the footer uses
 * it directly and the days through the derived ink, so both change in step. The calendar is
 * mounted just after the sheet, with a loading view in its place until then.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { useNativeDriver } from '@/platform/animation';
import { baseColors, commonPadding, spacing } from '@/theme';
import { CloseButton, ListLoading, Sheet, Text } from '@/ui';

import { sheetHeight } from '../screenSize';

import { FADED, TrackedDot } from './Day';
import { Footer } from './Footer';
import { Months } from './Months';
import { withTrackActivityDatepickerBase } from './useTrackActivityDatepicker';

const DURATION = 200;

/** Runs between 0 and 1 as the most days are chosen, or fewer again. */
function useFullness(isFull: boolean): Animated.Value {
  // Starts at its end if the sheet opens with the most days already chosen, so nothing slides or
  // fades on opening.
  const [fullness] = useState(() => new Animated.Value(isFull ? 1 : 0));
  useEffect(() => {
    // A new timing on the same value ends the running one and goes on from where it stood, so a
    // quick change of mind doesn't jump.
    Animated.timing(fullness, {
      toValue: isFull ? 1 : 0,
      duration: DURATION,
      useNativeDriver,
    }).start();
  }, [fullness, isFull]);
  return fullness;
}

/** A sheet on which the member picks up to seven days of the last months. */
export const TrackActivityDatepicker = withTrackActivityDatepickerBase(
  function TrackActivityDatepicker(props) {
    const i18n = useTranslator();
    const fullness = useFullness(props.areMaxDaysSelected);
    // Turns fullness round for the unchosen days: 0 gives 1, 1 gives 0.45, and halfway gives
    // 0.725. Kept in state because a new object at each render would redraw every memoized day.
    const [ink] = useState(() =>
      fullness.interpolate({ inputRange: [0, 1], outputRange: [1, FADED] }),
    );
    const [showCalendar, setShowCalendar] = useState(false);
    useEffect(() => {
      // The sheet comes up first; its hundred days follow.
      const timer = setTimeout(() => setShowCalendar(true), 0);
      // Keeps a sheet that is closed at once from setting state after it has gone.
      return () => clearTimeout(timer);
    }, []);

    // The footer stands outside the condition, so the count and the OK button are there while the
    // calendar is still to come.
    return (
      <Sheet close={props.dismissModal} style={styles.sheet}>
        <View style={styles.header}>
          <Text role="heading" size="lgMedium" numberOfLines={1} style={styles.title}>
            {i18n.t('selectDates')}
          </Text>
          <CloseButton
            buttonSize={spacing.s5}
            onPress={props.dismissModal}
            containerStyle={styles.close}
            testID="datepicker:id/close"
          />
        </View>
        <View style={styles.body}>
          {showCalendar ? (
            <>
              <Months {...props} ink={ink} />
              <View style={styles.legend}>
                <TrackedDot />
                <Text size="smRegular" color={baseColors.grey40}>
                  {i18n.t('activityTracked')}
                </Text>
              </View>
            </>
          ) : (
            <ListLoading />
          )}
        </View>
        <Footer {...props} fullness={fullness} />
      </Sheet>
    );
  },
);

/**
 * The title's side margins equal the header's height and leave room for the close button, while
 * keeping the title centred. The body takes the height that is left, so the footer stays at the
 * bottom during loading too.
 */
const styles = StyleSheet.create({
  sheet: { height: sheetHeight, overflow: 'hidden' },
  header: { height: spacing.s11, justifyContent: 'center' },
  title: { textAlign: 'center', marginHorizontal: spacing.s11 },
  close: { position: 'absolute', right: commonPadding },
  body: { flex: 1 },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: commonPadding,
    paddingTop: spacing.s1,
  },
});
