import { mirror } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/challenges/model';
import type { SelectOption } from '@/ui';

import { findIn, isSame, type Choice, type Option } from './choice';

export const TYPES_ENTITY = mirror('ACTIVITY', 'CHALLENGE');
/** The activity filter that leaves nothing out. */
const ALL_ACTIVITIES = '8';

/** The choice between activities and challenges, and the list of either; gives the way to open it. */
export function useKindSheets(
  navigation: AppNavigation,
  { activity, challenge }: Choice,
  onChosen: (kind: Pick<Choice, 'activity' | 'challenge'>) => void,
): () => void {
  const i18n = useTranslator();
  const defaultActivity = useAppSelector(selectors.getDefaultActivitiesFilter) as Option;
  const activities = useAppSelector(selectors.getFormattedActivities) as Option[];
  const challenges = useAppSelector(selectors.getFormatedLeaderboardChallenges);

  /** A list above the choice between the two, which closes with it. */
  const openList = (
    title: string,
    options: readonly Option[],
    selected: Option | undefined,
    onPicked: (option?: SelectOption) => void,
  ) =>
    navigation.push(ROUTES.selectModal(), {
      title,
      options,
      selected,
      singleSelect: true,
      checkboxType: 'rounded',
      isDoneUsed: true,
      backButtonVisible: true,
      isIconBack: true,
      onPressCallback(option?: SelectOption) {
        navigation.goBack();
        onPicked(option);
      },
    });
  const openActivities = () =>
    openList(i18n.t('me_tabs.activity'), activities, activity, (option) => {
      if (!option || (isSame(option as Option, activity) && !challenge)) return;
      onChosen({ activity: findIn(activities, option), challenge: undefined });
    });
  const openChallenges = () => {
    const title = i18n.t('challenge');
    if (!challenges.length) {
      navigateFrom(navigation, ROUTES.leaderboardChallengesEmpty(), { title });
      return;
    }
    openList(title, challenges, challenge, (option) => {
      if (challenge && (!option || isSame(option as Option, challenge))) return;
      onChosen({ activity, challenge: option ? findIn(challenges, option) : undefined });
    });
  };

  return () => {
    const isAll = String(activity?.id) === ALL_ACTIVITIES && isSame(activity, defaultActivity);
    const activityName = isAll ? i18n.t('showAll') : activity?.label;
    const options = [
      {
        id: TYPES_ENTITY.ACTIVITY,
        label: challenge
          ? i18n.t('showActivityInstead')
          : i18n.t('activitiesShowSame', { activityName }),
      },
      {
        id: TYPES_ENTITY.CHALLENGE,
        label: challenge
          ? i18n.t('challengeShowSame', { challengeName: challenge.label })
          : i18n.t('showChallengeInstead'),
      },
    ];
    navigation.push(ROUTES.selectModal(), {
      options,
      selected: options[challenge ? 1 : 0],
      title: i18n.t('chooseLeaderboard'),
      subtitle: i18n.t('filterOneOfFollowing'),
      singleSelect: true,
      checkboxType: 'button',
      onPressCallback: ({ id }: Option) =>
        id === TYPES_ENTITY.ACTIVITY ? openActivities() : openChallenges(),
    });
  };
}
