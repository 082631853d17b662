/*
 * Draws one slide of the goal carousel: icon, name, description and a button. The hook turns the
 * goal into flat props such as name, buttonLabel and onPress, and the view picks styles from them.
 * The same layout serves a goal already set and one that can be set.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { baseColors, overlays, spacing } from '@/theme';
import { Button, Text } from '@/ui';

import { WithGoalCarouselItemBase } from './useGoalCarouselItem';

const CAROUSEL_ITEM_HEIGHT = 218;

/**
 * Props are compared shallowly: a slide is drawn again for a new goal, slug or navigation, or when
 * store values its hook reads change.
 */
export const GoalCarouselItem = memo(
  WithGoalCarouselItemBase(function GoalCarouselItem(props) {
    const { goal, slug, challengeId, name, isGoalSet, isSetting } = props;
    // A set goal keeps its outline even while a request runs under its name; isSettingGoals
    // switches the button off on every slide meanwhile.
    const kind = isGoalSet ? 'whiteOutline' : isSetting ? 'processing' : 'primary';
    // A goal not yet set has no challengeId, so its tag is looked up by name.
    const identity = challengeId ? { challengeId } : { goalName: name };
    return (
      <View style={styles.slide}>
        <cards.Card.Container containerStyle={styles.frame} shadowStyle={styles.shadow}>
          <View style={styles.card}>
            <View style={styles.heading}>
              <cards.GoalIcon goal={goal} slug={slug} size={spacing.s7} />
              <View style={styles.names}>
                <Text size="mdBold" numberOfLines={1}>
                  {name}
                </Text>
                <cards.WeeklyGoalTag {...identity} />
              </View>
            </View>
            <Text size="smRegular" color={baseColors.grey40} numberOfLines={2} style={styles.text}>
              {props.description}
            </Text>
            <cards.BonusChallengeMark challengeId={challengeId ?? name} isSmallerSize />
            <Button
              isSmall
              type={kind}
              label={props.buttonLabel}
              disabled={props.isSettingGoals}
              onPress={props.onPress}
            />
          </View>
        </cards.Card.Container>
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  slide: { flex: 1, paddingLeft: spacing.s3, paddingVertical: spacing.s1 },
  frame: { minHeight: CAROUSEL_ITEM_HEIGHT },
  shadow: {
    shadowColor: overlays.black,
    shadowRadius: 6,
    shadowOpacity: 0.25,
    shadowOffset: { width: 0, height: 3 },
    elevation: 4,
  },
  card: { flex: 1, padding: spacing.s3 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1, marginLeft: spacing.s2 },
  // Takes what room there is, so that all buttons stand in one line.
  text: { flexGrow: 1, marginVertical: spacing.s2 },
});
