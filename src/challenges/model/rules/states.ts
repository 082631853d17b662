import { CHALLENGE_ENTITY_TYPES } from '../constants';
import { toNumber, toWhole } from '../numbers';
import type { Challenge, DateText, TeamEntry } from '../types';

import { today } from './days';
import { isGoal, isRestarting, type Given } from './kinds';

type Question = (challenge: Given<Challenge>) => boolean;

export const isMember: Question = (challenge) => Boolean(challenge?.isMember);
/** Listed for the member, who has not joined. */
export const isInvite: Question = (challenge) => challenge?.isMember === 0;
export const isFeatured: Question = (challenge) => Boolean(Number(challenge?.isFeatured));
export const isCompleted: Question = (challenge) => Boolean(challenge?.isCompleted);
export const isAfterDeadline: Question = (challenge) => Boolean(challenge?.isEnded);
export const isFeaturedChallenge: Question = (challenge) =>
  isFeatured(challenge) && !isMember(challenge) && !isAfterDeadline(challenge);

/** The days in which an ended challenge still accepts tracking. */
export const getDaysLeftToTrack = (challenge: Given<Challenge>): number =>
  Math.max(toNumber(challenge?.track_deadline?.days_left), 0);

/** Ended, while missed days may still be tracked. */
export const isInGracePeriod: Question = (challenge) =>
  isAfterDeadline(challenge) && getDaysLeftToTrack(challenge) !== 0;
export const isCompletedNotInGracePeriod: Question = (challenge) =>
  isAfterDeadline(challenge) && getDaysLeftToTrack(challenge) === 0;
/** An ended personal goal that does not start again. */
export const isPreviousNotWeeklyGoal: Question = (challenge) =>
  isCompletedNotInGracePeriod(challenge) && isGoal(challenge) && !isRestarting(challenge);

export const isUnstarted: Question = (challenge) => String(challenge?.startDate ?? '') > today();
export const isUpcoming = isUnstarted;
export const isStarted: Question = (challenge) => !isUnstarted(challenge);
export const isTodayFirstDayOfChallenge: Question = (challenge) => challenge?.startDate === today();
export const isUnstartedWeeklyGoal: Question = (challenge) =>
  isRestarting(challenge) && isUnstarted(challenge);

export function isWeeklyGoalGracePeriodEnded(challenge: Given<Challenge>): boolean {
  const closing = challenge?.track_deadline?.deadline_timestamp;
  if (!closing || !isRestarting(challenge)) return false;
  return Math.floor(Date.now() / 1000) > closing;
}

/** Whether a day lies between the first and the last one, both included. */
export const isDateInChallengeRange = (date: DateText, challenge: Given<Challenge>): boolean =>
  Boolean(challenge?.startDate && challenge.challengeDeadline) &&
  date >= challenge!.startDate! &&
  date <= challenge!.challengeDeadline!;

/** The member's team has fewer people than the challenge asks for. */
export function isTeamSizeIncorrect(challenge: Given<Challenge>): boolean {
  const { userEntity, minTeamMembers = 0 } = challenge ?? {};
  const isTeam = userEntity?.entityType === CHALLENGE_ENTITY_TYPES.group;
  return isTeam && Number(userEntity?.numberOfUsers ?? 0) < minTeamMembers;
}

/** Negative for a team that holds more people than it may. */
export function teamSpotsLeft(team: Given<TeamEntry>): number {
  const most = team?.groupInfo?.maxTeamMembers;
  return most ? toWhole(most) - toWhole(team?.userCount) : 0;
}

export const isTeamFull = (team: Given<TeamEntry>): boolean => teamSpotsLeft(team) === 0;

export const isJoinTeamVisible = (challenge: Given<Challenge>, team: Given<TeamEntry>): boolean =>
  !isCompleted(challenge) && !isTeamFull(team);
