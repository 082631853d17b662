import { escapeHtml } from '@/core/utils/parsers';
import { services } from '@/challenges/model';
import { t } from '@/i18n';

interface Bonus {
  /** 0 where the platform names none. */
  amount: number;
  unit: string;
  isPersonal: boolean;
  /** Tells that a connected device doubles the bonus. */
  hasDeviceText: boolean;
}

/** A part that a translation words otherwise stays plain. */
const emphasize = (text: string, part: string): string =>
  text.replace(part, () => `<strong>${part}</strong>`);

/** The explanation of a bonus, as HTML. */
export function getBonusText({ amount, isPersonal, hasDeviceText, ...bonus }: Bonus): string {
  const points = escapeHtml(bonus.unit);
  const challengeType = services.helper.getKindInSentence(isPersonal ? 'goal' : 'challenge');
  const values = { amount, points, challengeType };
  const main = amount
    ? t('bonusChallengeInfo.withReward', values)
    : t('bonusChallengeInfo.noReward');
  const text = amount && points ? emphasize(main, t('bonusChallengeInfo.boldText', values)) : main;
  if (!hasDeviceText) return text;
  const addition = t('bonusGoal.additionalInfo', { points });
  const emphasized = points ? emphasize(addition, t('bonusGoal.boldText', { points })) : addition;
  return `${text}<br /><br />${emphasized}`;
}
