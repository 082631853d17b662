import { DATE_FORMATS } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services, type Id } from '@/challenges/model';

export interface AboutChallengeProps {
  /** Of a recommended goal its name. */
  challengeId: Id;
  isCard?: boolean;
  isRecommended?: boolean;
}

export interface Fact {
  title: string;
  value: string;
}

const { helper: rules } = services;

const formatShortDay = (day?: string) => (day ? rules.formatDay(day, DATE_FORMATS.monthDay) : '');

export const WithAboutChallengeBase = withLogic(function useAboutChallenge(
  props: AboutChallengeProps,
) {
  const { challengeId, isRecommended } = props;
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isRestartGoal = useAppSelector((state) => selectors.isRestartGoal(state, challengeId));
  const isUnstarted = rules.isUnstarted(challenge);
  const isEnded = rules.isAfterDeadline(challenge);
  const {
    durationUnits,
    duration = '',
    minTeamMembers: min,
    maxTeamMembers: max,
  } = challenge ?? {};

  const howLong: Fact = {
    title: i18n.t('duration'),
    value: `${duration} ${durationUnits ? i18n.t(durationUnits) : ''}`,
  };
  // Recommended goals spell it with a capital.
  const frequency: Fact = {
    title: i18n.t('do_activities'),
    value: i18n.t((challenge?.frequency ?? 'total').toLowerCase()),
  };
  const start: Fact = {
    title: i18n.t(isUnstarted ? 'starts' : 'started'),
    value: formatShortDay(challenge?.startDate),
  };
  const end: Fact = {
    title: i18n.t(isEnded ? 'ended' : 'ends'),
    value: formatShortDay(challenge?.challengeDeadline),
  };
  const teamSize: Fact = {
    title: i18n.t('aboutTeamSize.title'),
    value: i18n.t('aboutTeamSize.text', { min, max }),
  };

  const isRunningGoal = !isUnstarted && !isEnded && rules.isGoalType(challenge);
  const times = [start, ...(isRestartGoal ? [] : [end]), ...(isRunningGoal ? [frequency] : [])];
  const facts = [
    ...(isRecommended ? [howLong, frequency] : times),
    ...(rules.isTeamChallenge(challenge) ? [teamSize] : []),
  ];
  return { facts, isCentred: Boolean(props.isCard) && (isUnstarted || !isEnded) };
});
