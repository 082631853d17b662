import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { constants, type Challenge, type Id } from '@/challenges/model';

const { group, department, region, partner } = constants.CHALLENGE_ENTITY_TYPES;
const GROUPS: string[] = [group, department, region, partner];

/** Whether groups of people compete, and not single members. */
export const isOfGroups = (challenge?: Pick<Challenge, 'challengeEntityType'>): boolean =>
  GROUPS.includes(String(challenge?.challengeEntityType));

/** Opens who stands in a row of a challenge: the group, or the member. Companies have no page. */
export function openContestant(
  navigation: AppNavigation,
  challenge: Challenge | undefined,
  id: Id,
): void {
  if (challenge?.challengeEntityType === partner) return;
  if (isOfGroups(challenge)) {
    const { challengeId } = challenge!;
    navigateFrom(navigation, ROUTES.teamDetails(), { entityId: id, challengeId });
  } else navigateFrom(navigation, ROUTES.userProfile(), { id });
}
