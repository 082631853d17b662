/*
 * Turns the parameters of a paid bonus into the texts of its page. The currency name comes from
 * the store, everything else from the props, and nothing is loaded here.
 */
import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { htmlDecode } from '@/core/utils/parsers';

import { TRANSACTION_TYPES } from '../../constants';
import * as selectors from '../../selectors';

interface Props extends Pick<ScreenProps, 'navigation'> {
  /** May hold HTML entities. */
  challengeName: string;
  rewardAmount: number;
  /** Unix seconds. */
  rewardDate: number;
  rewardType: string;
  /** Of the navigation bar. */
  title?: string;
}

export const WithBonusRewardDetailsBase = withLogic(function useBonusRewardDetails(props: Props) {
  // The default covers a missing name, so that htmlDecode is given a string.
  const { challengeName = '', rewardAmount, rewardDate, rewardType } = props;
  const i18n = useTranslator();
  const currencyName = useAppSelector(selectors.getExternalRewardName) ?? '';
  // Any type other than a challenge is worded as a goal.
  const isChallenge = rewardType === TRANSACTION_TYPES.CHALLENGE;
  // A missing amount is shown as 0. A date of 0 or none gives an empty string, which the page
  // takes as a sign to leave the date out; otherwise dayjs.unix reads it as seconds, where plain
  // dayjs would take milliseconds.
  return {
    heading: i18n.t(isChallenge ? 'bonusChallengeReward' : 'bonusGoalReward'),
    subtitle: i18n.t('forCompletingChallenge', { challengeName: htmlDecode(challengeName) }),
    rewardText: i18n.t('Reward'),
    rewardValue: `${rewardAmount ?? 0} ${currencyName}`,
    dateEarnedText: i18n.t('date_earned'),
    formattedDate: rewardDate
      ? dayjs.unix(Number(rewardDate)).format(DATE_FORMATS.monthFullDayShortYearFull)
      : '',
  };
});
