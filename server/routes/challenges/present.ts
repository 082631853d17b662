import type { ActivityUnitDetail, Challenge } from '../../../src/challenges/model/types';
import { keyOf, say, type Language } from '../../data/activities';
import { RECOMMENDED_GOALS } from '../../data/challengeGoals';
import { DEVICES } from '../../data/devices';
import { dayText, startOfDay, WEEKDAYS } from '../../days';
import { roundOf } from '../../data/scenes';
import { connectionOf } from '../../shared/devices';
import { isHidden, personOf } from '../../shared/people';
import { pictureOf } from '../../shared/pictures';
import type { World } from '../../world';

import type { Book } from './book';
import { isStranger } from './people';
import { dailyAverage, flag, presentLog, presentProgress } from './presentProgress';
import { accountOf, periodsOf } from './progress';
import {
  amountOf,
  daysLeft,
  GRACE,
  isCompleted,
  isEnded,
  teamOf,
  type ChallengeRecord,
  type Target,
  type Team,
} from './records';
import { completedBy, isOfTeams } from './standings';
import { isInvited, type Viewer } from './viewer';

const AVATARS = 10;

function presentTarget(
  target: Target,
  { isDeviceOnly }: ChallengeRecord,
  language: Language,
): ActivityUnitDetail {
  const { unit, category, quantity } = target;
  const amount = amountOf(target);
  if (category) {
    return {
      unit_id: category.id,
      unit_type: 'activity_category',
      show_in_tracker: '1',
      amount,
      target_quantity: quantity,
      unit: 'points',
      unit_singular: 'point',
      activity_id: 0,
      activityCategory: keyOf(category),
    };
  }
  const { activity, names, points, id } = unit!;
  return {
    unit_id: id,
    unit_type: 'activity_unit',
    show_in_tracker: isDeviceOnly || activity.isDeviceOnly ? '0' : '1',
    points,
    amount,
    target_quantity: quantity,
    unit: names[language][0],
    unit_singular: names[language][1],
    activity_id: activity.id,
    activityCategory: keyOf(activity.category),
  };
}

const nameOfTarget = ({ unit, category }: Target, language: Language) =>
  unit ? unit.activity.name[language] : say(category!.name, language);

function presentInvitation(viewer: Viewer, challenge: ChallengeRecord) {
  const { world, userId } = viewer;
  const invitedBy = challenge.invitations
    .filter((invitation) => invitation.userId === userId)
    .map(({ id, byUserId, teamId }) => {
      const team = challenge.teams.find((one) => one.id === teamId);
      return {
        ...personOf(world, world.memberOf(byUserId)),
        invitationId: id,
        entityType: team ? 'group' : 'challenge',
        entityId: team?.id ?? challenge.id,
        entityName: team?.name ?? say(challenge.name, viewer.language),
      };
    });
  const [first] = invitedBy;
  return {
    isInvited: flag(first),
    invitedBy,
    ...(first && {
      invitationId: first.invitationId,
      entityType: first.entityType,
      entityId: first.entityId,
      entityName: first.entityName,
    }),
  };
}

export const presentTeam = (book: Book, { id, name, picture, members }: Team) => ({
  id,
  entityId: id,
  name,
  imageURL: pictureOf(book.world, picture),
  userCount: String(members.size),
});

const isPrivate = (world: World, userId: number) =>
  isHidden(world, userId, 'challenges_participation');

/** The people of a challenge who don't keep out of its lists. */
export const openPeople = ({ world }: Book, people: Iterable<number>, userId: number): number[] =>
  [...people].filter((id) => id === userId || !(isStranger(id) || isPrivate(world, id)));

function presentPeople({ world }: Viewer, ids: number[]) {
  return ids.slice(0, AVATARS).map((id) => personOf(world, world.memberOf(id)));
}

/** The small round picture of a recommended goal, also once it is set; "" for any other challenge. */
export function iconOf(world: World, goalId?: number): string {
  const goal = RECOMMENDED_GOALS.find(({ id }) => id === goalId);
  return goal ? pictureOf(world, roundOf(goal.picture)) : '';
}

type Served = Challenge & Record<string, unknown>;

/** A challenge as the viewer gets it; the light form leaves out what only its own screens show. */
export function presentChallenge(
  viewer: Viewer,
  challenge: ChallengeRecord,
  isLight = false,
): Served {
  const { world, book, userId, today, language, zone } = viewer;
  const { targets, people, restart, start, end } = challenge;
  const account = accountOf(book, challenge, userId, today);
  const isMember = people.has(userId);
  const team = teamOf(challenge, userId);
  const names = targets.map((target) => nameOfTarget(target, language));
  const type = targets[0]!.category ? 'category' : 'unit';
  const completed = completedBy(book, challenge, today);
  const open = isLight ? [] : openPeople(book, people, userId);
  const isDoubled =
    challenge.bonusPoints > 0 &&
    account.percent >= 85 &&
    account.logs.every(({ inputDevice }) => inputDevice !== 'web');
  return {
    challengeId: challenge.id,
    challengeName: say(challenge.name, language),
    challengeInstruction: say(challenge.instruction, language),
    challengeImageURL: pictureOf(world, challenge.picture),
    challengeIconURL: iconOf(world, challenge.recommendedGoalsId),
    activities: targets.map(({ category }, index) => (category ? keyOf(category) : names[index]!)),
    challengeType: challenge.type,
    challengeEntityType: challenge.entity,
    ...(challenge.subentity && { challengeSubentityType: challenge.subentity }),
    isSolo: flag(challenge.isSolo),
    adminChallengeId: challenge.adminId,
    isBonusChallenge: flag(challenge.bonusPoints || challenge.bonusCurrency),
    isFeatured: flag(challenge.isFeatured),
    isCreator: flag(challenge.creatorId === userId),
    challengePublic: flag(challenge.isPublic),
    isMember: flag(isMember),
    invitation: presentInvitation(viewer, challenge),
    isInvitation: flag(isInvited(challenge, userId)),
    isDismissed: flag(challenge.dismissedBy.has(userId)),
    isHidden: flag(challenge.hiddenBy.has(userId)),
    isNotificationShown: 1,
    userEntity: !isMember
      ? null
      : team
        ? {
            ...presentTeam(book, team),
            entityType: challenge.entity,
            numberOfUsers: String(team.members.size),
          }
        : { id: userId, entityType: 'user', numberOfUsers: '1' },
    minTeamMembers: challenge.minTeamMembers,
    maxTeamMembers: challenge.maxTeamMembers,
    startDate: dayText(start),
    challengeDeadline: dayText(end),
    frequency: challenge.frequency,
    isEnded: flag(isEnded(challenge, today)),
    isCompleted: flag(isCompleted(challenge, today)),
    isEndingToday: flag(end === today),
    track_deadline: {
      days_left: daysLeft(challenge, today),
      deadline_timestamp: startOfDay(end + GRACE + 1, zone) / 1000,
    },
    restartGoalTs: restart ? startOfDay(end + 1, zone) / 1000 : 0,
    restartDay: restart ? WEEKDAYS[restart.weekday]! : 'none',
    ...(restart && { restartIndex: restart.index }),
    ...(challenge.smartMode && { smartMode: book.isSmart(userId) ? '1' : '0' }),
    latest_activity_log_id: account.countedId,
    numChallengeParticipants:
      isOfTeams(challenge) && challenge.entity !== 'partner' ? challenge.teams.length : people.size,
    numPrivateChallengeParticipants: [...people].filter(
      (id) => id !== userId && isPrivate(world, id),
    ).length,
    participantsCompletedPeriod: {
      total: completed.length,
      participants: presentPeople(viewer, openPeople(book, completed, userId)),
    },
    activityUnitDetails: targets.map((target) => presentTarget(target, challenge, language)),
    activityUnitsIds: [...challenge.unitIds],
    eligibleActivities: names.map((name) => ({ type, name })),
    userActivityLogs: account.logs.map((log) => presentLog(log, language)),
    progress: presentProgress(viewer, challenge, account, team),
    totalPeriods: periodsOf(challenge).length,
    userTotalCompletedPeriods: account.completed,
    userCompletedPeriodsStreak: account.streak,
    dailyAverageAmount: dailyAverage(challenge, account, viewer),
    potentialBonusPoints: challenge.bonusPoints,
    potentialBonusCurrency: challenge.bonusCurrency,
    bonusAutoReward: flag(challenge.isAutoReward),
    achievedDoubleBonus: flag(isDoubled),
    recommendedGoalsId: challenge.recommendedGoalsId ?? null,
    ...(!isLight && {
      userId: challenge.creatorId,
      challengeDescription: say(challenge.description, language),
      participants: isOfTeams(challenge)
        ? challenge.teams.map((one) => presentTeam(book, one))
        : presentPeople(viewer, open),
      challengeParticipants: presentPeople(viewer, open),
      recommendedTrackingApps: trackingApps(viewer, challenge),
    }),
  };
}

/** The devices that record something that counts. */
const trackingApps = ({ world, member }: Viewer, { unitIds }: ChallengeRecord) =>
  DEVICES.filter(({ records }) => records.some(({ unit }) => unitIds.has(unit.id))).map(
    (device) => ({
      vendorId: String(device.id),
      vendor: device.vendor,
      name: device.vendor,
      displayName: device.name,
      connected: connectionOf(world, member, device).isConnected,
    }),
  );
