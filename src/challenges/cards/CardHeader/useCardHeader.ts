import type { ReactNode } from 'react';

import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services, type Challenge, type Id } from '@/challenges/model';

import { useShownDay } from '../today';

import { challengeDuration, dateInfoDetails } from './days';
import { instructionString } from './instructionString';
import { participantsText } from './participantsText';

export interface CardHeaderProps {
  /** Without a challenge the header is a title with its icon. */
  challengeId?: Id;
  title: string;
  /** Beside a goal's title. */
  icon?: ReactNode;
  challengeImage?: string;
  isFeaturedChallenge?: boolean;
  programName?: string;
  /** Tells in place of the stored record whether it has started and ended. */
  challenge?: Challenge;
  multiLineTitle?: boolean;
  /** On the goal's info sheet, which shows the instruction itself. */
  isGoalInfoModal?: boolean;
}

const { helper: rules } = services;

/** The programme of the app's maker, whose own challenges carry its mark. */
const MAKER = 'Tavlin';

export const withHeaderBase = withLogic(function useCardHeader(props: CardHeaderProps) {
  const { challengeId = '', programName } = props;
  useShownDay();
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isRestartGoal = useAppSelector((state) => selectors.isRestartGoal(state, challengeId));
  if (!challenge) return { facts: undefined };

  const state = props.challenge ?? challenge;
  const isEnded = rules.isAfterDeadline(state);
  const range = rules.dateRange(challenge, isRestartGoal, isEnded) ?? undefined;
  const { showDateRange, ...dateInfo } = dateInfoDetails(challenge, isRestartGoal);
  return {
    facts: {
      isGoal: rules.isGoal(challenge),
      isUnstarted: rules.isUnstarted(state),
      isEnded,
      isFeatured: rules.isFeatured(challenge),
      ...challengeDuration(challenge),
      ...dateInfo,
      duration: showDateRange ? range : undefined,
      endedDateText: [i18n.t('ended'), range].filter(Boolean).join(' '),
      hasParticipants: Number(challenge.numChallengeParticipants) > 0,
      participantsString: participantsText(challenge, props.isFeaturedChallenge),
      startsInTitle: i18n.t('starts_in'),
      durationTitle: i18n.t('duration'),
      featuredText: i18n.t('promoted').toLocaleUpperCase(),
      instruction: instructionString(challenge.challengeInstruction),
      showTavlinBrandIcon: programName === MAKER && Boolean(challenge.adminChallengeId),
    },
  };
});
