/*
 * Reads the bonus configuration from the core state and picks the challenges for the bonus list. A
 * missing configuration counts as an empty one, so the title and description fall back to empty
 * strings and the switch to 0.
 */
import { selectors as core } from '@/core';
import type { AppState } from '@/core/state';

import * as rules from '../rules';

import { getBonusChallenges, getChallenges } from './lists';
import { remember } from './remember';

interface BonusConfiguration {
  enabled?: boolean | number;
  title?: string;
  description?: string;
}

const getConfiguration = (state: AppState): BonusConfiguration =>
  (core.getBonusChallengesConfiguration(state) as BonusConfiguration | null | undefined) ?? {};

export const getIsBonusChallengesEnabled = (state: AppState) =>
  getConfiguration(state).enabled ?? 0;
export const getBonusChallengesTitle = (state: AppState) => getConfiguration(state).title ?? '';
export const getBonusChallengesDescription = (state: AppState) =>
  getConfiguration(state).description ?? '';

/** With fewer running goals of the programme than this, those to come fill the list. */
const FEW = 3;

/** The bonus challenges, or in their place the goals that the programme has set. */
export const getBonusChallengesToDisplay = remember(
  (state: AppState, limit?: number) => [
    getBonusChallenges(state),
    getChallenges(state),
    limit,
    rules.today(),
  ],
  (bonus, challenges, limit) => {
    // No limit and a limit of 0 both mean the whole list.
    const most = limit || Infinity;
    if (bonus.length) return bonus.slice(0, most);
    const goals = challenges.filter(rules.isProgramGoal);
    const running = goals
      .filter((goal) => !rules.isCompleted(goal))
      .sort(rules.byDay('challengeDeadline'));
    if (limit && running.length >= FEW) return running.slice(0, most);
    const upcoming = goals.filter(rules.isUpcoming).sort(rules.byDay('startDate'));
    // `running` holds all goals not completed, including those yet to start, so such a goal can be
    // in both lists. The Set keeps its first place, and with it the order by deadline.
    return [...new Set([...running, ...upcoming])].slice(0, most);
  },
);
