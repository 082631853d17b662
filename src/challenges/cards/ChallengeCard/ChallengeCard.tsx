import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAttributes } from '@/core/utils/accessibilityHelper';
import { constants } from '@/challenges/model';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

import { CardContainer } from '../Card';
import { ChallengeCardHeader } from '../CardHeader';

import { ChallengeCardBody } from './ChallengeCardBody';
import { ChallengeCardFooter } from './ChallengeCardFooter';
import { CompletionAnimation } from './CompletionAnimation';
import { WithChallengeCardBase, type ChallengeCardProps } from './useChallengeCard';

const isInView = ({ slideIndex, activeSlideIndex }: ChallengeCardProps) =>
  slideIndex === activeSlideIndex;

/** A swipe concerns the card that leaves the view and the one that comes into it, and no other. */
function isSameCard(before: ChallengeCardProps, now: ChallengeCardProps): boolean {
  const names = Object.keys(now) as (keyof ChallengeCardProps)[];
  return (
    isInView(before) === isInView(now) &&
    names.every((name) => name === 'activeSlideIndex' || before[name] === now[name])
  );
}

/** A challenge or a goal, wherever it is shown: what it is, how it goes, and what the member can do. */
export const ChallengeCard = memo(
  WithChallengeCardBase(function ChallengeCard(props) {
    const { challengeId, navigation, streakDetails, isHomeCarousel } = props;
    const { snapToPrev, snapToNext, activeSlideType } = props;
    if (!props.isKnown) return null;
    return (
      <CardContainer
        onPress={props.onPress}
        isDisabled={props.isDisabled}
        containerStyle={[props.isGoal && styles.goal, props.containerStyle]}
      >
        <View {...getAttributes('', 'challengecard:id/childContainer')} style={styles.column}>
          {!props.isRestartGoalInGracePeriod && (
            <ChallengeCardHeader navigation={navigation} challengeId={challengeId} />
          )}
          {streakDetails ? (
            <Text size="smRegular" color={baseColors.primary} style={styles.streak}>
              {streakDetails}
            </Text>
          ) : null}
          <ChallengeCardBody challengeId={challengeId} />
          {props.showAnimation && <CompletionAnimation />}
          <ChallengeCardFooter
            {...{ navigation, challengeId, isHomeCarousel }}
            {...{ snapToPrev, snapToNext, activeSlideType }}
          />
        </View>
      </CardContainer>
    );
  }),
  isSameCard,
);

const styles = StyleSheet.create({
  goal: { minHeight: constants.GOAL_CARD_HEIGHT_MOBILE },
  column: { flex: 1 },
  streak: { marginLeft: spacing.s3 },
});
