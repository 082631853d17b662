/*
 * Prepares the rows of a leaderboard and tells which one is the member's. The rows come from the
 * store as they are; if the member ranks below those sent, a row is built from the progress and
 * added at the end. One timer after mounting lets the screen decide about its button.
 */
import { useEffect, useMemo } from 'react';
import type { View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { numbers, useTimers } from '@/core/utils';
import { selectors, services, type Id, type LeaderboardEntry } from '@/challenges/model';

import { isOfGroups } from '../contestants';

/** The platform sends so many rows. */
const TOP = 100;
/**
 * In milliseconds after mounting.
 */
const FIRST_TEST = 1000;

export interface LeaderboardProps {
  challengeId: Id;
  navigation: AppNavigation;
  /** Lets the screen decide whether to offer the way to the member's row. */
  youButtonShow: () => void;
  saveLeaderboardCurrentUserItemRef: (row: View | null) => void;
  leaderboardCurrentUserItemOnLayout: () => void;
}

const { getCurrentUserLeaderboardInfo, getCurrentUserLeaderBoardTeamInfo, getCustomPointsName } =
  services.helper;

/**
 * One shared array, since a new one on each render would make the memo below run again each time.
 */
const NO_ROWS: LeaderboardEntry[] = [];

export const WithLeaderboardBase = withLogic(function useLeaderboard({
  challengeId,
  youButtonShow,
}: LeaderboardProps) {
  const i18n = useTranslator();
  const stored = useAppSelector((state) => selectors.getChallengeLeaderboard(state, challengeId));
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const user = useAppSelector(core.getCurrentUser);
  const pointsName = useAppSelector(core.getCustomPointsName);
  const items = stored?.items ?? NO_ROWS;
  const { userEntity, progress } = challenge ?? {};
  // Undefined as long as the challenge or its userEntity is missing; no row matches then, as the
  // ids of rows are made strings.
  const ownId = userEntity && String(userEntity.id);

  const rows = useMemo(() => {
    const { rank = 0, overallUserValue = 0 } = progress ?? {};
    const isListed = items.some((row) => String(row.itemEntityId) === ownId);
    // Rank 140, not among 100 rows, gets a row of its own as the 101st. Rank 100 or better adds
    // none, and neither does missing progress, whose rank counts as 0.
    if (!stored || !userEntity || rank <= TOP || isListed) return items;
    const unit = getCustomPointsName(pointsName);
    const score = numbers.numberWithCommas(Math.round(overallUserValue));
    // Where groups compete, the own row stands for the team and is built from userEntity;
    // otherwise it is built from the user.
    const own = isOfGroups(challenge)
      ? getCurrentUserLeaderBoardTeamInfo(userEntity, rank, score, unit)
      : getCurrentUserLeaderboardInfo(user, rank, score, unit);
    return [...items, own];
  }, [challenge, items, ownId, pointsName, progress, stored, user, userEntity]);

  const { setTimeout } = useTimers();
  // Lets the timer call the latest youButtonShow without starting again when the caller passes a
  // new function.
  const showButton = useEffectEvent(youButtonShow);
  useEffect(() => void setTimeout(() => showButton(), FIRST_TEST), [setTimeout]);

  // The count is that of the stored items, so an added own row doesn't raise it: 101 rows still
  // give 100.
  return {
    rows,
    isCurrentUser: (row: LeaderboardEntry) => String(row.itemEntityId) === ownId,
    leaderboardItemsCount: items.length,
    nothingToShowText: i18n.t('nothingToShow'),
  };
});
