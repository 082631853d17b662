import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, spacing, windowSize } from '@/theme';
import { Avatar, Icon, Image, Text } from '@/ui';

import { GoalProgressInfo } from '../GoalProgressInfo';
import { pictures } from '../pictures';
import { UpdatingText } from '../UpdatingText';

import type { ShownRow } from './ranking';
import { WithCompetitionProgressCardBase } from './useCompetitionProgressCard';

type Props = ViewProps<typeof WithCompetitionProgressCardBase>;

const CompetitionCardLeaderboard = (props: Props) => (
  <View style={[styles.position, { borderRightColor: baseColors.grey80 }]}>
    <Image source={pictures.crown} style={styles.crown} />
    <Text size="xsMedium" color={baseColors.grey40} style={styles.heading}>
      {props.leaderboardTitle.toLocaleUpperCase()}
    </Text>
    {props.isUpdating ? (
      <UpdatingText size="mdRegular" />
    ) : (
      <Text size="lgBold" testID="competition:id/position">
        {props.leaderboardPosition ?? ''}
      </Text>
    )}
  </View>
);

const Running = (props: Props) => (
  <View style={styles.running}>
    <CompetitionCardLeaderboard {...props} />
    <View style={styles.score}>
      <GoalProgressInfo
        challengeId={props.challengeId}
        period={props.overallProgress}
        progressType="competition"
      />
    </View>
  </View>
);

const { gradientGolden_1, gradientGolden_2, gradientGolden_3 } = baseColors;
const GOLDEN = [gradientGolden_1, gradientGolden_2, gradientGolden_3] as const;
const PODIUM = 3;

function Row({ row, ...props }: Props & { row: ShownRow }) {
  const { rank, score, isAppended, isViewer } = row;
  const isBold = Boolean(isViewer) || isAppended;
  const text = { size: isBold ? 'smBold' : 'smRegular', numberOfLines: 1 } as const;
  return (
    <LinearGradient
      colors={GOLDEN}
      locations={[0, 0.5, 1]}
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0 }}
    >
      <View
        testID={`competition:id/row-${row.itemEntityId}`}
        style={[
          styles.row,
          rank === 1 && styles.firstRow,
          isAppended && [styles.appended, { backgroundColor: baseColors.white }],
        ]}
      >
        <Text {...text} color={isBold ? undefined : baseColors.grey40} style={styles.rank}>
          {rank}
        </Text>
        <Avatar
          size="xmsmall20"
          disablePress
          url={row.avatarURL}
          name={row.name}
          id={row.itemEntityId}
          style={rank <= PODIUM && !isAppended && { borderWidth: 2, borderColor: baseColors.warn }}
        />
        {isAppended && !props.isTeamChallenge && (
          <Icon name="user" type="solid" size={spacing.s2} color={baseColors.primary} />
        )}
        <Text
          {...text}
          style={[
            styles.name,
            { maxWidth: Math.max(windowSize.width - 120 - score.length * spacing.s1, spacing.s14) },
          ]}
        >
          {props.getLeaderboardItemName(row)}
        </Text>
        <Text {...text} style={styles.points}>
          {score}
        </Text>
      </View>
    </LinearGradient>
  );
}

function Ended(props: Props) {
  if (props.leaderboardItems.length) {
    return (
      <View style={styles.board}>
        {props.leaderboardItems.map((row) => (
          <Row key={`${row.itemEntityId}`} {...props} row={row} />
        ))}
        <Image source={pictures.crown} style={styles.crownAbove} />
      </View>
    );
  }
  if (props.isLoading) return null;
  return (
    <View style={styles.nobody}>
      <Image source={pictures.trophy} style={styles.trophy} />
      <Text size="smRegular" color={baseColors.grey40}>
        {props.noParticipationText}
      </Text>
    </View>
  );
}

/** How the member stands in a competition; once it has ended, who has won. */
export const CompetitionProgressCard = WithCompetitionProgressCardBase(
  function CompetitionProgressCard(props) {
    return props.isEnded ? <Ended {...props} /> : <Running {...props} />;
  },
);

const styles = StyleSheet.create({
  running: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center' },
  position: {
    minWidth: '30%',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: spacing.s2,
    borderRightWidth: 1,
  },
  heading: { letterSpacing: 0.5 },
  crown: { width: 22, height: 14 },
  score: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  board: { alignSelf: 'stretch', paddingTop: spacing.s2 },
  crownAbove: {
    position: 'absolute',
    top: 6,
    left: spacing.s9,
    width: spacing.s4,
    height: spacing.s2,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s3,
    paddingVertical: 6,
  },
  firstRow: { paddingTop: spacing.s2 },
  appended: { paddingTop: spacing.s1 },
  rank: { minWidth: spacing.s3 },
  name: { flexShrink: 1 },
  points: { marginLeft: 'auto' },
  nobody: { height: 200, alignItems: 'center', justifyContent: 'center', gap: spacing.s2 },
  trophy: { width: 68, height: 60 },
});
