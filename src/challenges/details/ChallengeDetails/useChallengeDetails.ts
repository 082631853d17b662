/*
 * Gathers what the page of a challenge shows: the record and its loading states from the store,
 * the tabs with the selected one, and the texts. useChallengeLoads requests the data, and
 * useClosing adds its own results to the returned ones. The open tab is settled in two steps: at
 * once from the record at hand, then perhaps again when the marks left in storage have been read.
 */
import { useEffect, useState } from 'react';

import { useToday } from '@/core/hooks/useToday';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { Storage } from '@/core/utils';
import { actions, constants, selectors, services, type Id } from '@/challenges/model';

import { getFirstTab, getTabs, type TabId } from './tabs';
import { useChallengeLoads } from './useChallengeLoads';
import { useClosing } from './useClosing';

export interface ChallengeDetailsProps extends ScreenProps {
  challengeId: Id;
  /** Opens on the leaderboard. */
  isLeaderboard?: boolean;
}

const { isMember, isTeamChallenge } = services.helper;

/** Marks of other screens, each for the next page that opens. */
const MARKS: [mark: string, tab: TabId][] = [
  [constants.IS_ABOUT_TAB, 'about'],
  [constants.IS_TEAM_TAB, 'myTeam'],
];

/**
 * Reads the marks and removes each one found, so that it works for a single page. The result keeps
 * the order of MARKS, on which the choice between two marks depends.
 */
async function takeMarks(): Promise<TabId[]> {
  const taken: TabId[] = [];
  for (const [mark, tab] of MARKS) {
    if (await Storage.getItem(mark)) {
      await Storage.removeItem(mark);
      taken.push(tab);
    }
  }
  return taken;
}

export const WithChallengeDetailsBase = withLogic(function useChallengeDetails(
  props: ChallengeDetailsProps,
) {
  const { challengeId } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  useToday();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const items = useAppSelector(
    (state) => selectors.getChallengeLeaderboard(state, challengeId)?.items,
  );
  const userId = useAppSelector(core.getCurrentUserId);
  const isLoadingInfo = useAppSelector((state) =>
    selectors.isLoadingChallengeInfo(state, challengeId),
  );
  const isUnanswered = useAppSelector((state) =>
    selectors.isChallengeInfoUnanswered(state, challengeId),
  );
  const isLeaving = useAppSelector((state) => selectors.isLeavingChallenge(state, challengeId));
  const isDeleting = useAppSelector((state) => selectors.isDeletingChallenge(state, challengeId));
  useChallengeLoads(challengeId, props.navigation);

  const tabs = getTabs(challenge);
  // The choice is made in the first render and not repeated when the record arrives. Without a
  // record the tabs are about, myTeam and stream, so the page opens on about even if isLeaderboard
  // is set.
  const [chosenTab, setChosenTab] = useState<TabId>(() =>
    getFirstTab(challenge, props.isLeaderboard),
  );
  // A tab may go while it is open, as when the member leaves a team.
  const selectedTab = tabs.some(({ id }) => id === chosenTab) ? chosenTab : 'about';
  // Kept from the first render, so the effect below runs once per mount and not with each new
  // array from getTabs.
  const [firstTabs] = useState(tabs);
  useEffect(() => {
    let isShown = true;
    // The marks are for the moment in which the screen opens.
    void takeMarks().then((marks) => {
      const ids = firstTabs.map(({ id }) => id);
      // The last mark that fits wins. With both set, myTeam is chosen; if the page opened without
      // that tab, about is.
      const forced = marks.filter((tab) => ids.includes(tab)).at(-1);
      // Storage answers later, when the page may be gone already. The marks are used up even then.
      if (isShown && forced) setChosenTab(forced);
    });
    return () => {
      isShown = false;
    };
  }, [firstTabs]);

  const isOfTeams = isTeamChallenge(challenge);
  const { numChallengeParticipants } = challenge ?? {};
  // An unknown count isn't taken for zero, so no text about missing participants appears before
  // the number is there. A count of '0' as text does qualify.
  const hasNobody = numChallengeParticipants !== undefined && Number(numChallengeParticipants) < 1;
  return {
    i18n,
    challenge,
    isMember: isMember(challenge),
    tabs: tabs.map(({ id, label }) => ({ id, label: i18n.t(label) })),
    selectedTab,
    // Stores the wish alone. If that tab disappears, selectedTab falls back to about, and the wish
    // applies again should the tab return.
    onTabChange: ({ id }: { id: TabId }) => setChosenTab(id),
    isLoading: isLoadingInfo || isLeaving || isDeleting,
    hasFailed: isUnanswered,
    retry: () => void dispatch(actions.getChallenge(challengeId)),
    contentDeletedText: i18n.t('contentIsDeletedOrInappropriate'),
    zeroParticipants: hasNobody
      ? i18n.t(isOfTeams ? 'number_teams' : 'numberOfParticipants', { num: 0 })
      : undefined,
    youButtonLabel: i18n.t(isOfTeams ? 'yourTeam' : 'you'),
    /** The member, or their team, is on the leaderboard. */
    isListed: Boolean(
      items?.some((row) => row.isViewer === 1 || String(row.itemEntityId) === String(userId)),
    ),
    ...useClosing(props),
  };
});
