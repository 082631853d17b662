import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { components as cards } from '@/challenges/cards';
import { components as devices } from '@/devices';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon } from '@/ui';

import { CompletionBonus } from '../CompletionBonus';
import { NotificationSection } from '../NotificationSection';

import { FiguresBlock, Line } from './FiguresBlock';
import { WithProgressBase } from './useProgress';
import { WeekChart } from './WeekChart';

type Props = ViewProps<typeof WithProgressBase>;

/** The challenge has ended; while days can still be tracked, a press tells how. */
function Ended({ statusNotification: notice, explainGrace }: Props) {
  if (!notice) return null;
  const box = (
    <NotificationSection
      title={notice.title}
      text={notice.text}
      icon={
        <Icon
          name={notice.icon}
          type="regular"
          size={spacing.s5}
          color={baseColors.contextDarkest}
        />
      }
      bg={baseColors.contextLightest}
      detailColor={baseColors.contextDarkest}
      containerStyle={styles.notice}
    />
  );
  if (!explainGrace) return box;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={explainGrace}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {box}
    </Pressable>
  );
}

/** How the member is doing in a challenge. */
export const Progress = WithProgressBase(function Progress(props) {
  const { challengeId, navigation, challenge, today, period, participantsSuccess } = props;
  return (
    <View style={styles.tab}>
      <Ended {...props} />
      {today && <FiguresBlock {...today} />}
      {period && <FiguresBlock {...period} />}
      {participantsSuccess && (
        <View style={styles.participants}>
          <cards.ChallengeParticipants
            challengeId={challengeId}
            navigation={navigation}
            sizeAvatar="xmsmall"
            showOnCard
            showParticipantsCompletedPeriod
          />
          <Line runs={participantsSuccess} />
        </View>
      )}
      <View style={styles.heading}>
        <cards.ProgressTitle
          challengeId={challengeId}
          title={props.progressTitle}
          isDailyProgress
          onPress={props.openHistory}
        />
      </View>
      <WeekChart {...props} />
      {props.isBonusChallenge && (
        <CompletionBonus
          challengeId={challengeId}
          progress={challenge?.progress}
          isBonusWithPoints={props.isBonusWithPoints}
          isConnectedDevice={props.isConnectedDevice}
          challengeType={props.challengeType}
        />
      )}
      <devices.ChallengeRecommendedDevices
        recommendedTrackingApps={challenge?.recommendedTrackingApps}
        navigation={navigation}
        challenge={challenge}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  tab: { paddingBottom: spacing.s7 },
  notice: { marginTop: spacing.s4 },
  participants: { paddingHorizontal: commonPadding, marginTop: spacing.s4 },
  heading: { paddingHorizontal: commonPadding },
  pressed: { opacity: 0.5 },
});
