import { MAX_COUNT_MORE, MEMBERS_MAX_COUNT } from '@/core/constants';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { entitiesHelper, getUserName, type NamedUser } from '@/core/utils';
import { actions, selectors, services, type Id, type TeamEntry } from '@/challenges/model';

export interface ChallengeMembersProps extends ScreenProps {
  challengeId: Id;
  /** Nobody has a score yet. */
  isUnstartedChallenge?: boolean;
}

const { helper } = services;
const isPrivate = (entry: TeamEntry) => entitiesHelper.isPrivate(entry as object);

export const WithChallengeMembersBase = withLogic(function useChallengeMembers({
  challengeId,
  isUnstartedChallenge,
  navigation,
}: ChallengeMembersProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const members = useAppSelector((state) =>
    selectors.getChallengeMembersAndPrivateSummary(state, challengeId),
  );
  const all = useAppSelector((state) => selectors.getChallengeMembersCount(state, challengeId));
  const hidden = useAppSelector((state) =>
    selectors.getChallengePrivateMembersCount(state, challengeId),
  );
  const isTeamChallenge = helper.isTeamChallenge(challenge);
  const isTeamRegionsDepartmens =
    isTeamChallenge || helper.isRegionsOrDepartmentsChallenge(challenge);

  // People who hide themselves are counted, and never sent; teams all are.
  const shownCount = isTeamRegionsDepartmens ? all : all - hidden;
  const { isLoading, isLoadingMore, hasFailed, loadMore, retry } = usePages(
    (start) =>
      dispatch(
        actions.getChallengeMembers(challengeId, isTeamRegionsDepartmens, {
          start,
          maxCount: start ? MAX_COUNT_MORE : MEMBERS_MAX_COUNT,
        }),
      ),
    {
      shown: members.length,
      // Whoever joins or leaves from a team's page comes back to another list.
      question: [challengeId, isTeamRegionsDepartmens, helper.isMember(challenge)],
      total: challenge ? shownCount : undefined,
    },
  );

  const getTitle = (entry: TeamEntry): string =>
    isTeamRegionsDepartmens ? (entry.name ?? '') : getUserName(entry as NamedUser);
  const getDescription = (entry: TeamEntry): string | undefined => {
    if (isUnstartedChallenge) return undefined;
    if (isPrivate(entry)) return entry.description as string;
    if (!isTeamRegionsDepartmens) {
      const { challengeScore = '', challengeResultType = '' } = entry as Record<string, string>;
      return `${challengeScore}${challengeResultType}`;
    }
    const rank = entry.groupInfo?.rank as number | undefined;
    return rank ? helper.formatRank(rank) : undefined;
  };
  const isInviterShown = isTeamChallenge && !helper.isMember(challenge);
  return {
    title: i18n.t(isTeamChallenge ? 'teamsTitle' : 'participants'),
    formattedMembers: isTeamRegionsDepartmens
      ? members.filter((entry) => !isPrivate(entry))
      : members,
    isLoading: isLoading || isLoadingMore,
    loadMore,
    onRetry: hasFailed ? retry : undefined,
    isPrivate,
    getItemId: (entry: TeamEntry) => (isTeamRegionsDepartmens ? entry.entityId : entry.id) ?? '',
    getImageUrl: (entry: TeamEntry) =>
      isTeamRegionsDepartmens ? entry.imageURL : (entry.imageUrl as string | undefined),
    getTitle,
    getDescription,
    getInvitedByDetails: (entry: TeamEntry) =>
      isInviterShown ? helper.teamInvitedByDetails(entry) : undefined,
    /** A team's page; people open theirs by themselves. */
    openTeam: isTeamRegionsDepartmens
      ? (entityId: Id) => navigation.push(ROUTES.teamDetails(), { entityId, challengeId })
      : undefined,
  };
});
