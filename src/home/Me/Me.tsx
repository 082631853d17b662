import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { components as challenges } from '@/challenges/components';
import { components as settings } from '@/settings';
import type { ViewProps } from '@/core/logic';
import { baseColors, cardBorderRadius, commonPadding, spacing } from '@/theme';
import { AvatarList, Icon, ListItem, ScrollView, Text } from '@/ui';

import { WithMeBase, type RowRoute } from './useMe';

const MOST_PICTURES = 5;
const GOAL_SIZE = 32;
const CHEVRON = { name: 'angle-right', type: 'light', size: spacing.s4 } as const;

interface StripProps extends Pick<Parameters<typeof AvatarList>[0], 'members' | 'sizeAvatar'> {
  isAchievements?: boolean;
}

/** In a row as small as achievements are, which leaves room for the title. */
const Strip = ({ members, sizeAvatar = 'xmsmall', ...kind }: StripProps) => (
  <AvatarList
    {...kind}
    members={members.slice(0, MOST_PICTURES)}
    sizeAvatar={sizeAvatar}
    membersAvatarStyle={[styles.overlapping, { borderColor: baseColors.white }]}
    isShowNumbersOfMembers={false}
  />
);

type Goals = ViewProps<typeof WithMeBase>['goals'];

const GoalStrip = ({ goals }: { goals: Goals }) => (
  <View style={styles.goals}>
    {goals.slice(0, MOST_PICTURES).map((goal) => (
      <challenges.GoalIcon key={goal.challengeId} goal={goal} size={GOAL_SIZE} onPersonalGoalCard />
    ))}
  </View>
);

interface HalfProps {
  id: string;
  count: number;
  strip: ReactNode;
  title: string;
  emptyText: string;
  onPress: () => void;
}

/** The member's goals, or their challenges. */
const Half = ({ id, count, strip, title, emptyText, onPress }: HalfProps) => (
  <Pressable
    accessibilityRole="button"
    testID={`me:id/${id}`}
    onPress={onPress}
    style={({ pressed }) => [styles.half, pressed && { backgroundColor: baseColors.grey90 }]}
  >
    {count ? (
      <>
        {strip}
        <View style={styles.count}>
          <Text size="lgBold">{count}</Text>
          <Text>{title}</Text>
          <Icon name="angle-right" type="light" size={spacing.s3} color={baseColors.grey40} />
        </View>
      </>
    ) : (
      <Text size="mdMedium" color={baseColors.secondary} style={styles.empty}>
        {emptyText}
      </Text>
    )}
  </Pressable>
);

interface Row {
  id: string;
  title: string;
  route: RowRoute;
  icon?: string;
  subtitle?: ReactNode;
  end?: ReactNode;
}

/** The member's own page. */
export const Me = WithMeBase(function Me(props) {
  const { i18n, navigation, goals, myChallenges, score } = props;
  const group1: Row[] = [
    { id: 'activityLog', title: 'activityLog', route: 'activityLog', icon: 'clipboard-check' },
    ...(props.isScoreShown
      ? [
          {
            id: 'wellbeingScore',
            title: 'wellbeing.score',
            route: 'wellbeingScore',
            icon: 'chart-line',
            subtitle: props.updated,
            end: (
              <Text size="xlRegular" color={score ? props.scoreColor : baseColors.grey40}>
                {score || '--'}
              </Text>
            ),
          } as const,
        ]
      : []),
    {
      id: 'myWellbeingProfile',
      title: 'myWellbeingProfile',
      route: 'profileEditor',
      icon: 'heart',
      subtitle: (
        <View style={styles.private}>
          <Icon name="lock" type="solid" size={spacing.s2} color={baseColors.grey40} />
          <Text size="smRegular" color={baseColors.grey40}>
            {i18n.t('private')}
          </Text>
        </View>
      ),
    },
  ];
  const group2: Row[] = [
    {
      id: 'achievements',
      title: 'my_achievements',
      route: 'myAchievements',
      end: <Strip members={props.achievements} isAchievements />,
    },
    {
      id: 'myCommunities',
      title: 'myCommunities',
      route: 'communities',
      end: <Strip members={props.communities} />,
    },
    {
      id: 'myEvents',
      title: 'myEvents',
      route: 'eventsAll',
      end: <Strip members={props.events} />,
    },
  ];
  return (
    <SafeAreaView edges={['top']} style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={styles.content}
      >
        <settings.ProfileOverview navigation={navigation} showBorder={false} />
        <View style={[styles.summary, { borderColor: baseColors.grey80 }]}>
          <Half
            id="goal"
            count={goals.length}
            strip={<GoalStrip goals={goals} />}
            title={props.goalsChallengesTitle(goals, true)}
            emptyText={i18n.t('set_a_goal')}
            onPress={props.openGoals}
          />
          <View style={[styles.line, { backgroundColor: baseColors.grey80 }]} />
          <Half
            id="challenges"
            count={props.numChallenges}
            strip={<Strip members={myChallenges} sizeAvatar="xlsmall" />}
            title={props.goalsChallengesTitle(myChallenges, false)}
            emptyText={i18n.t('join_a_challenge')}
            onPress={props.openChallenges}
          />
        </View>
        {[group1, group2].map((rows, group) => (
          <View key={group} style={[styles.group, { borderColor: baseColors.grey80 }]}>
            {rows.map(({ id, title, route, icon, subtitle, end }, index) => (
              <ListItem
                key={id}
                testID={`me:id/${id}`}
                title={i18n.t(title)}
                subtitle={subtitle}
                leftIcon={
                  icon && (
                    <Icon name={icon} type="light" size={spacing.s5} color={baseColors.secondary} />
                  )
                }
                rightElement={end}
                chevron={CHEVRON}
                bottomDivider={index < rows.length - 1}
                onPress={() => props.openRow(route)}
              />
            ))}
          </View>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: spacing.s7, gap: spacing.s3 },
  summary: {
    flexDirection: 'row',
    marginHorizontal: commonPadding,
    borderWidth: 1,
    borderRadius: cardBorderRadius,
    overflow: 'hidden',
  },
  half: {
    flex: 1,
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1,
    padding: spacing.s2,
  },
  line: { width: 1 },
  count: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
  empty: { textAlign: 'center' },
  goals: { flexDirection: 'row', gap: spacing.s0 },
  overlapping: { marginLeft: -10, borderWidth: 1 },
  private: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
  group: {
    marginHorizontal: commonPadding,
    borderWidth: 1,
    borderRadius: cardBorderRadius,
    overflow: 'hidden',
  },
});
