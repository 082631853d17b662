/*
 * Picks the label of the history button from the challenge in the store and the daily flag.
 */
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, type Id } from '@/challenges/model';
import { inSentence } from '@/i18n';

export interface ProgressTitleProps {
  challengeId: Id;
  onPress?: () => void;
  title?: string;
  /** Heads the progress of single days: the link stands under the title. */
  isDailyProgress?: boolean;
}

export const WithProgressTitleBase = withLogic(function useProgressTitle(
  props: ProgressTitleProps,
) {
  const { challengeId, isDailyProgress } = props;
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isRestartGoal = useAppSelector((state) => selectors.isRestartGoal(state, challengeId));
  const getButtonTitle = (): string => {
    // Comes before the daily flag, so a challenge that is not in the store gets the general label
    // in either layout.
    if (!challenge) return i18n.t('view_history');
    if (isDailyProgress) return i18n.t('viewDetails');
    const weekly = isRestartGoal ? inSentence(i18n.t('weekly')) : undefined;
    // A restarting goal says weekly even if its own frequency says otherwise. Without a restart
    // the challenge's frequency is used, and daily only when that is null or undefined.
    const frequency = weekly ?? challenge.frequency ?? inSentence(i18n.t('daily'));
    return i18n.t('frequencyViewHistory', { frequency });
  };
  return { buttonTitle: getButtonTitle() };
});
