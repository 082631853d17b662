import { useRef } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';
import { useTranslator } from '@/core/hooks/useTranslator';
import {
  actions,
  constants,
  selectors,
  services,
  type Challenge,
  type Id,
} from '@/challenges/model';

import { joinAsMember } from '../joinAsMember';
import { useShownDay } from '../today';

export interface ChallengeCardFooterProps {
  challengeId: Id;
  navigation: AppNavigation;
  isHomeCarousel?: boolean;
  /** Moves the slider that shows the card. */
  snapToPrev?: (activeSlideType?: string) => void;
  snapToNext?: (activeSlideType?: string) => void;
  /** The name of that slider. */
  activeSlideType?: string;
}

const { helper: rules } = services;
const { CHALLENGE_ENTITY_TYPES, CHALLENGE_SUBENTITY_TYPES, CHALLENGE_TYPES } = constants;

type Variant =
  'none' | 'featured' | 'invitation' | 'grace' | 'ended' | 'smallTeam' | 'device' | 'tiles';

function chooseVariant(challenge: Challenge, hasDevice: boolean): Variant {
  if (rules.isFeaturedChallenge(challenge)) return 'featured';
  if (rules.isUnstarted(challenge)) return 'none';
  if (rules.isInvite(challenge)) return 'invitation';
  if (rules.isInGracePeriod(challenge)) return 'grace';
  if (rules.isAfterDeadline(challenge)) return 'ended';
  if (rules.isTeamSizeIncorrect(challenge)) return 'smallTeam';
  return rules.isTrackByDevice(challenge) && !hasDevice ? 'device' : 'tiles';
}

/** What texts call it: a shared goal is a challenge. */
function getKind(challenge?: Challenge): string {
  const isSharedGoal = rules.isGoalType(challenge) && !rules.isPersonal(challenge);
  const kind = isSharedGoal ? 'challenge' : (challenge?.challengeType ?? CHALLENGE_TYPES.goal);
  return rules.getKindInSentence(kind);
}

function getTilesId(challenge?: Challenge): string {
  if (rules.isTrackByDevice(challenge)) return 'challengecardfooter:id/cardFooterWrapper';
  return challenge?.recommendedTrackingApps?.length
    ? 'challengeCardFooter:id/wrapper'
    : 'challengecardfooter:id/cardFooterWrapperInner';
}

export const WithChallengeCardFooterBase = withLogic(function useChallengeCardFooter(
  props: ChallengeCardFooterProps,
) {
  const { challengeId, navigation, snapToPrev, snapToNext, activeSlideType } = props;
  useShownDay();
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isDismissing = useAppSelector((state) => selectors.isDismissing(state, challengeId));
  const customPointsName = useAppSelector(core.getCustomPointsUnit) ?? '';
  const connectedDevices = rules.getAllConnectedDevicesNames(challenge);
  const isOfTeams =
    challenge?.challengeEntityType === CHALLENGE_ENTITY_TYPES.group ||
    challenge?.challengeSubentityType === CHALLENGE_SUBENTITY_TYPES.userTeam;

  const goToChallengeDetails = () =>
    navigateFrom(navigation, ROUTES.challengeDetails(), { challengeId, isModal: true });

  const isTaken = useRef(false);
  const dismiss = (request: AppThunk<Promise<unknown>>, onStart: () => void) => {
    if (isTaken.current) return;
    isTaken.current = true;
    onStart();
    // After a refusal the card is still there for another try.
    dispatch(request).catch(() => {
      isTaken.current = false;
    });
  };

  return {
    variant: challenge ? chooseVariant(challenge, Boolean(connectedDevices)) : 'none',
    isDismissing,
    inviteButtonText: i18n.t(rules.isPersonal(challenge) ? 'set_this_goal' : 'join'),
    dismissButtonLabel: i18n.t('button_dismiss'),
    detailsLabel: i18n.t('wellbeing.details'),
    joinLabel: i18n.t('joinChallenge'),
    deviceRequiredText: i18n.t('device_required.text', { challengeType: getKind(challenge) }),
    deviceRequiredButtonText: i18n.t('device_required.button'),
    teamSizeMessage: rules.getTeamSizeIncorrectMessage(challenge, customPointsName),
    graceLabels: rules.inGracePeriodInfo(challenge),
    tilesId: getTilesId(challenge),
    goToChallengeDetails,

    /** Into a challenge of teams the member goes from its details, with a team. */
    joinInvitation: () => {
      goToChallengeDetails();
      if (!isOfTeams) void dispatch(joinAsMember(challengeId));
    },
    joinFeaturedChallenge: () => {
      if (rules.isTeamChallenge(challenge)) {
        navigation.push(ROUTES.teamChallengeActionSheet(), { challengeId });
        return;
      }
      void dispatch(joinAsMember(challengeId, 'ActivityTile_JoinChallenge_Join'));
      goToChallengeDetails();
    },
    dismissFeaturedChallenge: () =>
      dismiss(actions.setFeaturedChallengeDismissed(challengeId), () => {
        tracker.logEvent('ActivityTile_JoinChallenge_Dismiss');
        snapToNext?.(activeSlideType);
      }),
    dismissChallenge: () =>
      dismiss(actions.setSingleGoalOrChallengeDismissed(challengeId), () =>
        snapToPrev?.(activeSlideType),
      ),
    openDevices: () => navigation.push(ROUTES.appsDevices()),
  };
});
