/*
 * Shows what was tracked for one challenge on one day, with the points earned above the list of
 * activities. The hook picks the day's group out of the store and also requests the challenge
 * afresh, so stored activities can be read while newer data is on its way.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { formatPoints } from '@/core/utils/pointsHelper';
import { actions, selectors, type DateText, type Id } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { ListLoading, ScrollView, Text } from '@/ui';

import { DayActivities } from './ActivityHistoryDetailsItem';

interface Props extends ScreenProps {
  challengeId: Id;
  date: DateText;
}

export const WithCompetitionActivityHistoryDetailsBase = withLogic(
  function useCompetitionActivityHistoryDetails({ challengeId, date }: Props) {
    const i18n = useTranslator();
    const dispatch = useAppDispatch();
    const customPointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
    // Missing when the store holds no group for this date, which covers both a day without
    // tracking and a challenge not loaded yet. isLoading is what tells the two apart in the view.
    const activity = useAppSelector((state) =>
      selectors.getActivityLogsForChallengeByDayForDate(state, challengeId, date),
    );
    const isLoading = useAppSelector((state) =>
      selectors.isLoadingChallengeInfo(state, challengeId),
    );
    // Fetches on mount and for another challenge, even if one is stored. A new date alone does not
    // fetch, as it only changes what the selector picks.
    useEffect(() => {
      void dispatch(actions.getChallenge(challengeId));
    }, [challengeId, dispatch]);
    // Loading counts only while the day has no group, so a refresh puts no loader under activities
    // already on screen. Points stay undefined without a group, and the view then prints empty
    // text, not a 0.
    return {
      isLoading: isLoading && !activity,
      logs: activity?.logs ?? [],
      points: activity && formatPoints(activity.points, customPointsUnit),
      earnedText: i18n.t('you_earned'),
      emptyText: i18n.t('havent_tracked_challenge'),
    };
  },
);

/** What the member has tracked for a challenge on one day. */
export const CompetitionActivityHistoryDetails = WithCompetitionActivityHistoryDetailsBase(
  function CompetitionActivityHistoryDetails({ logs, points, ...props }) {
    return (
      <ScrollView style={{ backgroundColor: baseColors.white }}>
        <View style={styles.heading}>
          <Text color={baseColors.grey40}>{props.earnedText}</Text>
          <Text size="xxxxlBold">{points ?? ''}</Text>
        </View>
        <DayActivities logs={logs} />
        {props.isLoading && <ListLoading />}
        {!logs.length && !props.isLoading && <Text style={styles.empty}>{props.emptyText}</Text>}
      </ScrollView>
    );
  },
);

const styles = StyleSheet.create({
  heading: { alignItems: 'center', padding: spacing.s5 },
  empty: { textAlign: 'center', padding: commonPadding },
});
