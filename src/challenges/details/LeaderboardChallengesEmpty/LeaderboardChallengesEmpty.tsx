/*
 * Shows a translated message on a page of its own for a member who takes part in no challenge.
 */
import { StyleSheet } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { baseColors, spacing } from '@/theme';
import { EmptyListSimple, ScrollView } from '@/ui';

/**
 * The logic runs while the component renders, so calling a hook in it is allowed. Its parameter is
 * unused and only gives the component the props of a screen.
 */
const WithLeaderboardChallengesEmptyBase = withLogic((_: ScreenProps) => ({
  i18n: useTranslator(),
}));

/** Stands in for the list of challenges with a leaderboard, where the member takes part in none. */
export const LeaderboardChallengesEmpty = WithLeaderboardChallengesEmptyBase(
  function LeaderboardChallengesEmpty({ i18n }) {
    return (
      <ScrollView
        style={{ backgroundColor: baseColors.white }}
        contentContainerStyle={styles.content}
      >
        <EmptyListSimple message={i18n.t('notParticipantingInAnyChallenges')} />
      </ScrollView>
    );
  },
);

/**
 * Read on rendering only, so it can stand below the component.
 */
const styles = StyleSheet.create({ content: { paddingTop: spacing.s5 } });
