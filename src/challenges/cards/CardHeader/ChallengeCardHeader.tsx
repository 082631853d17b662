import { memo } from 'react';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { selectors, services, type Id } from '@/challenges/model';
import { selectors as session } from '@/session';

import { CardHeader } from './CardHeader';
import { ChallengeCardHeaderIcon } from './ChallengeCardHeaderIcon';

interface Props {
  challengeId: Id;
  navigation?: AppNavigation;
}

export const WithChallengeCardHeaderBase = withLogic(function useChallengeCardHeader({
  challengeId,
}: Props) {
  return {
    challenge: useAppSelector((state) => selectors.getChallenge(state, challengeId)),
    headerIcon: useAppSelector((state) => selectors.getHeaderIcon(state, challengeId)),
    programName: useAppSelector(session.getProgramName),
  };
});

/** The header of a challenge's own card. */
export const ChallengeCardHeader = memo(
  WithChallengeCardHeaderBase(function ChallengeCardHeader({ challenge, headerIcon, programName }) {
    if (!challenge) return null;
    return (
      <CardHeader
        challenge={challenge}
        challengeId={challenge.challengeId}
        title={challenge.challengeName}
        icon={<ChallengeCardHeaderIcon icon={headerIcon} />}
        challengeImage={challenge.challengeImageURL}
        isFeaturedChallenge={services.helper.isFeaturedChallenge(challenge)}
        programName={programName}
      />
    );
  }),
);
