/*
 * Chooses the content below the tabs by the selected tab, with the about tab as the last case. It
 * holds no state: the props come from the page's logic, and the tracker is the one that the page
 * made, to which the leaderboard reports the member's row.
 */
import type { ViewProps } from '@/core/logic';
import { components as cards } from '@/challenges/cards';
import { services } from '@/challenges/model';
import { components as settings, constants } from '@/settings';
import { LoadingFailed } from '@/ui';

import { ChallengeInfo } from '../ChallengeInfo';
import { Leaderboard } from '../Leaderboard';
import { Progress } from '../Progress';
import { TeamDetails } from '../TeamDetails';

import type { WithChallengeDetailsBase } from './useChallengeDetails';
import type { YouTracker } from './youTracker';

type Props = ViewProps<typeof WithChallengeDetailsBase> & { tracker: YouTracker };

const { CHALLENGES, CHALLENGE_LEADERBOARD } = constants.PRIVACY_SLUGS;

/** The selected tab, but for the stream, which is a list of its own. */
export function TabContent(props: Props) {
  const { challengeId, challenge, navigation, selectedTab, tracker } = props;
  const common = { challengeId, navigation };
  const notice = { navigation, isLightStyle: true, hasPadding: true };
  if (selectedTab === 'progress') return <Progress {...common} />;
  if (selectedTab === 'leaderboard') {
    // The row and its layout go to the same tracker that YouButton reads. Without both, the button
    // couldn't tell where the row is.
    return (
      <>
        <settings.PrivacySection slug={CHALLENGE_LEADERBOARD} {...notice} />
        <Leaderboard
          {...common}
          youButtonShow={tracker.test}
          saveLeaderboardCurrentUserItemRef={tracker.setRow}
          leaderboardCurrentUserItemOnLayout={tracker.measure}
        />
      </>
    );
  }
  const teamId = challenge?.userEntity?.id;
  if (selectedTab === 'myTeam') {
    if (teamId) return <TeamDetails {...common} entityId={teamId} closeAfter={props.closeAfter} />;
    // The member has just joined it, and the record didn't load again.
    return props.isLoading ? null : <LoadingFailed onRetry={props.retry} />;
  }
  // The page draws the feed through renderList. Returning null keeps this tab from falling through
  // to the content of about.
  if (selectedTab === 'stream') return null;
  // Reached for about alone. A personal goal goes without the privacy section.
  return (
    <>
      <cards.ChallengeParticipants {...common} />
      {!services.helper.isPersonal(challenge) && (
        <settings.PrivacySection slug={CHALLENGES} {...notice} />
      )}
      <ChallengeInfo {...common} />
    </>
  );
}
