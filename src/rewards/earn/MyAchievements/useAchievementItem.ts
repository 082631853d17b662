import dayjs from 'dayjs';

import { DATE_FORMATS } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { capitalized } from '@/core/utils/capitalized';

import { ACHIEVEMENTS_STATUSES } from '../../constants';
import * as selectors from '../../selectors';
import type { Achievement, Id } from '../../types';
import { getEarnedDay, knownDay, useRewardText } from '../badge';

export interface AchievementItemProps {
  /** As the list has it; by its id when left out. */
  achievement?: Achievement;
  achievementId: Id;
  onPress: (achievementId: Id) => void;
}

const { earned, upcoming } = ACHIEVEMENTS_STATUSES;

export const WithAchievementItemBase = withLogic(function useAchievementItem(
  props: AchievementItemProps,
) {
  const { achievementId, onPress } = props;
  const i18n = useTranslator();
  const held = useAppSelector((state) => selectors.getAchievement(state, achievementId));
  const getRewardText = useRewardText();
  const achievement = props.achievement ?? held;

  const isEarned = achievement?.badgeStatus === earned;
  const day =
    achievement && (isEarned ? getEarnedDay(achievement) : achievement.achievementStartDate);
  const time = dayjs(knownDay(day) ?? NaN);
  const date = time.isValid() && time.format(DATE_FORMATS.monthFullDayStYearFull);
  const rewardText = achievement ? getRewardText(achievement) : '';
  return {
    achievement,
    subtitle: rewardText && `${capitalized(i18n.t('reward').toLowerCase())}: ${rewardText}`,
    percentFilled: (achievement?.percentageCompletion ?? 0) * 100,
    /** In place of the bar. */
    hasDate: isEarned || achievement?.badgeStatus === upcoming,
    optionalText: date
      ? i18n.t(isEarned ? 'achievement_earned_date' : 'achievement_starts_date', { date })
      : '',
    open: () => onPress(achievementId),
  };
});
