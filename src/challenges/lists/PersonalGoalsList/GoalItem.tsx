/*
 * Draws a recommended goal in one of two designs and swaps it for a success card once it is set.
 * GoalItem measures the card, runs the fade and picks between DetailsCard and SuccessCard.
 * DetailsCard in turn draws a ticked card for a new member or a row with a button for the gallery.
 * The parts share one props object, made of the owner's props and what the hook adds, and pass it
 * down whole; apart from the measured height and the fade they keep no state here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import type { ViewProps } from '@/core/logic';
import { appFonts, baseColors, commonPadding, overlays, spacing } from '@/theme';
import { Checkbox, Tag, Text } from '@/ui';

import { GoalCardButton, OFF } from './GoalCardButton';
import { useCrossFade } from './useCrossFade';
import { WithGoalItemBase } from './useGoalItem';

/**
 * Also the radius of the ring on the success card, so the two change together.
 */
const ICON_SIZE = 32;

/**
 * Derived from the hook's wrapper, so a value added there reaches each part without a second
 * declaration.
 */
type Props = ViewProps<typeof WithGoalItemBase>;

/**
 * Shared by both cards, so the goal keeps the same icon size through the fade.
 */
const Icon = ({ goal }: Props) => (
  <cards.GoalIcon goal={goal} slug={goal.categorySlug} size={ICON_SIZE} onPersonalGoalCard />
);

/** A goal as the gallery offers it. */
function GalleryTexts(props: Props) {
  // Passing OFF as the opacity is what disables the button: GoalCardButton compares the value with
  // OFF. Another number, even a lower one, would fade it but leave it enabled. The layer over it
  // exists only in that state and sends the press to onDisabledPress.
  const { goal, challengeId, isSetButtonDisabled: isOff } = props;
  return (
    <>
      <Text size="mdBold">{goal.goalName}</Text>
      <cards.WeeklyGoalTag goalName={goal.goalName} />
      <Explanation {...props} />
      <cards.BonusChallengeMark goal={goal} />
      <View style={styles.button}>
        <GoalCardButton
          challengeId={challengeId}
          onPress={props.onSetPress}
          activeOpacity={isOff ? OFF : 1}
          textStyle={[{ color: baseColors.white }, props.hasLongTexts && appFonts.xsBold]}
        />
        {isOff && (
          // Over the button: one that is off swallows the press, which is to be answered.
          <Pressable
            accessible={false}
            testID={`goalItem:id/off/${goal.goalName}`}
            onPress={props.onDisabledPress}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </>
  );
}

/** A goal as a new member ticks it. */
function StarterTexts(props: Props) {
  // The ticked box takes its own presses and passes them to choose, the same handler as the
  // card's. The empty circle is a plain view, so a press on it falls to the card.
  const { goal, checked, choose } = props;
  // potentialBonusPoints goes through Boolean because a bare 0 before && would itself be rendered,
  // and React Native accepts no number outside a Text.
  return (
    <>
      <View style={styles.heading}>
        <View style={[styles.name, !props.isRestartGoal && styles.lower]}>
          <Text size="mdBold" color={baseColors.grey20}>
            {goal.goalName}
          </Text>
          <cards.WeeklyGoalTag goalName={goal.goalName} />
        </View>
        {checked ? (
          <View style={styles.mark}>
            <Checkbox
              type="rounded"
              checked
              onChange={choose}
              color={baseColors.secondary}
              onboardingNewDesign
              containerStyle={styles.bare}
              textStyle={styles.none}
            />
          </View>
        ) : (
          <View style={[styles.circle, { borderColor: baseColors.grey70 }]} />
        )}
      </View>
      <Explanation {...props} />
      {Boolean(goal.potentialBonusPoints) && <Tag label={props.bonusText} />}
    </>
  );
}

/**
 * Both lines are optional and cut off after two lines of text. The wrapper is drawn even without
 * them, so its margins always separate the name from what follows.
 */
function Explanation({ isSmartModeGoal, smartModeText, instruction }: Props) {
  return (
    <View style={styles.explanation}>
      {isSmartModeGoal && (
        <Text size="smRegular" numberOfLines={2}>
          {smartModeText}
        </Text>
      )}
      {instruction ? (
        <Text size="smRegular" color={baseColors.grey40} numberOfLines={2}>
          {instruction}
        </Text>
      ) : null}
    </View>
  );
}

function DetailsCard(props: Props) {
  // Built once for both designs. The gradient comes first and fills the card, so the icon and
  // texts are painted over it.
  const { onboardingNewDesign: isStarter, isSmartModeGoal } = props;
  const content = (
    <>
      {isSmartModeGoal && (
        <LinearGradient colors={overlays.smartMode} style={StyleSheet.absoluteFill} />
      )}
      <Icon {...props} />
      <View style={styles.texts}>
        {isStarter ? <StarterTexts {...props} /> : <GalleryTexts {...props} />}
      </View>
    </>
  );
  // For a new member the whole card is the checkbox, with its role and state on the outer element.
  // In the gallery the row itself takes no press and leaves that to the button inside.
  return isStarter ? (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: props.checked }}
      onPress={props.choose}
      style={[styles.row, styles.starter, { backgroundColor: baseColors.white }]}
    >
      {content}
    </Pressable>
  ) : (
    <View style={[styles.row, styles.line, { borderBottomColor: baseColors.grey80 }]}>
      {content}
    </View>
  );
}

/**
 * Replaces the details in either design. The button gets the same onSetPress as the one that set
 * the goal, so the handler must tell setting from undoing by the goal's state.
 */
function SuccessCard(props: Props & { minHeight: number }) {
  // minHeight is the height last measured: if the details were 180 high, this card is at least
  // 180, and the list below does not jump up.
  const { goal, minHeight } = props;
  const { white, grey80, grey90, secondary } = baseColors;
  return (
    <View
      style={[
        styles.success,
        styles.line,
        { minHeight, backgroundColor: grey90, borderBottomColor: grey80 },
      ]}
    >
      <View style={[styles.ring, { borderColor: white }]}>
        <Icon {...props} />
      </View>
      <Text style={styles.allSet}>
        <Text size="mdBold">{goal.goalName}</Text>
        {` ${props.allSetText}`}
      </Text>
      <GoalCardButton
        challengeId={props.challengeId}
        type="text"
        onPress={props.onSetPress}
        successLabel={props.undoLabel}
        textStyle={{ color: secondary }}
      />
    </View>
  );
}

/** A recommended goal: what it asks, and once it was set here, that it is. */
export const GoalItem = WithGoalItemBase(function GoalItem(props) {
  // 0 until the first layout, which sets no minimum for a goal that is already shown as set when
  // it mounts.
  const [height, setHeight] = useState(0);
  // The card drawn follows isSecondShown and not isSuccess, so the fade decides when the content
  // changes.
  const { isSecondShown, opacity } = useCrossFade(props.isSuccess);
  // Stands after the hooks, as their number and order must be the same for a hidden goal as for a
  // shown one.
  if (props.isHidden) return null;
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Animated.View style={{ opacity }}>
        {isSecondShown ? <SuccessCard {...props} minHeight={height} /> : <DetailsCard {...props} />}
      </Animated.View>
    </View>
  );
});

/**
 * The circle is 26 wide with a radius of 13, half its side, which makes it round. The ring is 36
 * wide, an icon of 32 plus a border of 2 on each side, so its radius of 32 is more than the 18
 * needed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: commonPadding, paddingVertical: spacing.s4 },
  line: { borderBottomWidth: 2 },
  starter: {
    marginHorizontal: commonPadding,
    marginVertical: spacing.s1,
    borderRadius: 8,
    shadowColor: overlays.black,
    shadowOpacity: 0.15,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
    elevation: 4,
  },
  texts: { flex: 1, marginLeft: spacing.s3 },
  heading: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s1 },
  name: { flex: 1 },
  lower: { paddingTop: spacing.s0 },
  circle: { width: 26, height: 26, borderRadius: 13, borderWidth: 1 },
  // Where the empty circle stood, so that a tick moves nothing.
  mark: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  bare: { margin: 0, marginLeft: 0, borderWidth: 0 },
  none: { display: 'none' },
  explanation: { marginVertical: spacing.s1, gap: spacing.s0 },
  button: { width: '50%', marginTop: spacing.s0 },
  success: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.s3,
    gap: spacing.s1,
  },
  ring: { borderWidth: 2, borderRadius: ICON_SIZE },
  allSet: { textAlign: 'center' },
});
