/*
 * Shows a modal of two pages: congratulations with the points earned, then a legend of the looks a
 * day's tile can have. The hook's screenIndex chooses the page together with the button's label
 * and action, so the first button leads on and the second one ends the whole. Both pages receive
 * the same props and take their wording from the same set of labels.
 */
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { constants } from '@/challenges/model';
import { baseColors, spacing } from '@/theme';
import { Icon, InfoModal, Text } from '@/ui';

import { WithCongratsFirstTrackChallengeBase } from './useCongratsFirstTrackChallenge';

/**
 * Derived from the hook, so a label that is renamed or removed there shows up as a type error in
 * the pages.
 */
type Props = ViewProps<typeof WithCongratsFirstTrackChallengeBase>;

const CHECK_ICON_SIZE = 80;
const { PROGRESS_SQUARE_SIZE } = constants;

/**
 * pointsEarned arrives already formatted with its unit, so it is printed as it is.
 */
const Congratulations = ({ labels, pointsEarned }: Props) => (
  <View style={styles.congratulations}>
    <Text role="heading" size="lgMedium" style={styles.centred}>
      {labels.titleFist}
    </Text>
    <Text color={baseColors.grey40} style={styles.centred}>
      {labels.subtitleFirst}
    </Text>
    <Icon
      name="check"
      type="light"
      size={CHECK_ICON_SIZE}
      color={baseColors.primary}
      containerStyle={styles.check}
    />
    <Text color={baseColors.grey40}>{labels.youEarnedText}</Text>
    <Text size="xlBold" color={baseColors.secondary}>
      {pointsEarned}
    </Text>
  </View>
);

interface Look {
  icon: string;
  text: string;
  color: string;
  border: string;
  /**
   * Left out by looks that stand on white, which is the default when the list is drawn.
   */
  ground?: string;
}

/** The looks of a day's tile, and what each says. */
function Looks({ labels }: Props) {
  const { grey50, grey70, secondary, success, white } = baseColors;
  // The two looks with a check differ by colour alone: secondary on white for something tracked,
  // white on success for a goal reached. The text also serves as the React key, so no two looks
  // may share the same wording.
  const looks: Look[] = [
    { icon: 'lock', text: labels.cannotTrackText, color: grey50, border: grey70 },
    { icon: 'plus', text: labels.nothingTrackedText, color: secondary, border: secondary },
    { icon: 'check', text: labels.trackedSomethingText, color: secondary, border: secondary },
    {
      icon: 'check',
      text: labels.reachedGoalText,
      color: white,
      border: success,
      ground: success,
    },
  ];
  return (
    <View style={styles.looks}>
      <Text role="heading" size="lgMedium" style={styles.centred}>
        {labels.titleSecond}
      </Text>
      {looks.map(({ icon, text, color, border, ground = white }) => (
        <View key={text} style={styles.look}>
          <View style={[styles.tile, { borderColor: border, backgroundColor: ground }]}>
            <Icon name={icon} type="light" size={spacing.s4} color={color} />
          </View>
          <Text color={baseColors.grey40} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** Explains the day tiles after the first tracking from one. */
export const CongratsFirstTrackChallenge = WithCongratsFirstTrackChallengeBase(
  function CongratsFirstTrackChallenge(props) {
    const { screenIndex, labels, navigation } = props;
    // Index 0 is falsy and 1 is truthy, and the same test picks the page, the label and the
    // handler. A third page would need a real comparison in all three places.
    const Page = screenIndex ? Looks : Congratulations;
    // The key changes with the page, so React mounts a new modal instead of updating the old one,
    // and no state held inside it carries over to the second page.
    return (
      <InfoModal
        key={screenIndex}
        navigation={navigation}
        iconName="question"
        renderText={() => <Page {...props} />}
        buttonTitle={screenIndex ? labels.closeButtonLabel : labels.nextButtonLabel}
        onButtonPress={screenIndex ? props.gotIt : props.next}
      />
    );
  },
);

const styles = StyleSheet.create({
  congratulations: { alignItems: 'center', gap: spacing.s1, paddingBottom: spacing.s4 },
  centred: { textAlign: 'center' },
  check: { marginTop: spacing.s5, marginBottom: spacing.s1 },
  looks: { gap: spacing.s3, paddingBottom: spacing.s4 },
  look: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  tile: {
    width: PROGRESS_SQUARE_SIZE,
    height: PROGRESS_SQUARE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: spacing.s10,
  },
  text: { flex: 1 },
});
