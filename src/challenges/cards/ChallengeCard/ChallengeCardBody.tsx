import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, spacing } from '@/theme';
import { Avatar, Icon, Image, Text } from '@/ui';

import { AboutChallenge } from '../AboutChallenge';
import { BonusChallengeMark } from '../BonusChallengeMark';
import { CardBody, CardTitle } from '../Card';
import { CompetitionProgressCard } from '../CompetitionProgress';
import { GoalProgress } from '../GoalProgress';
import { pictures } from '../pictures';
import { WeeklyGoalTag } from '../WeeklyGoalTag';

import { WithChallengeCardBodyBase } from './useChallengeCardBody';

type Props = ViewProps<typeof WithChallengeCardBodyBase>;

const CHECK_ICON_SIZE = 18;

const Invitation = ({ challengeId, invitedBy, invitedByText }: Props) => (
  <>
    {invitedBy && (
      <View style={styles.inviter}>
        <Avatar size="xmsmall" disablePress {...invitedBy} />
        <Text size="smRegular" color={baseColors.grey40} style={styles.shrinking}>
          {invitedByText}
        </Text>
      </View>
    )}
    <CardBody isGrey={false}>
      <AboutChallenge isCard challengeId={challengeId} />
    </CardBody>
  </>
);

const Confetti = ({ isMirrored }: { isMirrored?: boolean }) => (
  <Image source={pictures.confetti} style={[styles.confetti, isMirrored && styles.mirrored]} />
);

function Bonus({ challengeId, summary }: Props) {
  if (!summary?.isBonusEarned) return null;
  const { achievedDoubleBonus, bonusEarnedText } = summary;
  const icon = { type: 'regular', size: CHECK_ICON_SIZE };
  return (
    <View style={styles.bonus}>
      <BonusChallengeMark
        challengeId={challengeId}
        isChallengeCard
        hasBottomMargin={false}
        showDoubleBonusTag={achievedDoubleBonus}
      />
      {achievedDoubleBonus && <Icon name="watch-fitness" {...icon} color={baseColors.grey40} />}
      <Icon name="check" {...icon} color={baseColors.success} />
      <Text size="smRegular" color={baseColors.grey40}>
        {bonusEarnedText}
      </Text>
    </View>
  );
}

/** How an ended goal went. */
function Summary(props: Props) {
  const { summary, challengeId } = props;
  if (!summary) return null;
  const { hasSuccessPeriods, totalPeriodsString } = summary;
  return (
    <CardBody isGrey={false}>
      {props.isRestartGoal && (
        <View style={styles.week}>
          <Text size="smRegular" color={baseColors.grey40}>
            {props.weekFinishedText}
          </Text>
          <CardTitle size="mdBold" style={styles.centred}>
            {props.challengeName}
          </CardTitle>
          <WeeklyGoalTag challengeId={challengeId} />
        </View>
      )}
      <View style={styles.figures}>
        {hasSuccessPeriods && <Confetti />}
        <Text size="xxxxlBold" style={styles.figure}>
          {summary.userTotalValue}
        </Text>
        {hasSuccessPeriods && <Confetti isMirrored />}
      </View>
      {totalPeriodsString ? <Text>{totalPeriodsString}</Text> : null}
      <Text
        size="xsBold"
        color={baseColors.grey40}
        style={[styles.label, styles.centred, !totalPeriodsString && styles.below]}
      >
        {summary.successLabel}
      </Text>
      <Bonus {...props} />
    </CardBody>
  );
}

/** The middle of a card: what a challenge asks for, how far the member is, or how it went. */
export const ChallengeCardBody = memo(
  WithChallengeCardBodyBase(function ChallengeCardBody(props) {
    const { challengeId } = props;
    switch (props.panel) {
      case 'invitation':
        return <Invitation {...props} />;
      case 'competition':
        return (
          <CardBody isGrey={false} style={styles.competition}>
            <CompetitionProgressCard challengeId={challengeId} />
          </CardBody>
        );
      case 'goal':
        return (
          <CardBody isGrey={false}>
            <GoalProgress isCurrentPeriod challengeId={challengeId} />
          </CardBody>
        );
      case 'summary':
        return <Summary {...props} />;
      default:
        return null;
    }
  }),
);

const styles = StyleSheet.create({
  inviter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingTop: spacing.s1,
    paddingHorizontal: spacing.s3,
  },
  shrinking: { flexShrink: 1 },
  competition: { paddingLeft: 0, paddingRight: 0, marginTop: spacing.s1 },
  week: { alignItems: 'center', gap: spacing.s0 },
  centred: { textAlign: 'center' },
  figures: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  figure: { fontSize: 48, lineHeight: 58 },
  confetti: { width: 40, height: 40 },
  mirrored: { transform: [{ scaleX: -1 }] },
  label: { letterSpacing: 1, marginTop: spacing.s0 },
  below: { marginTop: spacing.s1 },
  bonus: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s0,
    marginTop: spacing.s2,
  },
});
