import { useEffect, useState } from 'react';

import { mirror } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import { firebaseEventNamesHelper } from '@/core/utils';
import { selectors, type Id } from '@/challenges/model';
import type { SelectOption } from '@/ui';

export const TYPES_ENTITY = mirror('ACTIVITY', 'CHALLENGE');
/** The activity filter that leaves nothing out. */
const ALL_ACTIVITIES = '8';

export interface LeaderboardsFiltersProps {
  navigation: AppNavigation;
  /** Asks for the leaderboards. */
  fetcher: (params: Record<string, unknown>) => void;
  /** Told the challenge whose leaderboard is asked for, or that it is none's. */
  setChallengeId: (challengeId?: Id) => void;
  /** Offers activities and challenges beside the periods. */
  isLeaderBoard?: boolean;
  setTimeFilter?: (timePeriodId?: Id) => void;
}

interface Choice {
  time?: Option;
  activity?: Option;
  challenge?: Option;
}

interface Option {
  id: Id;
  label: string;
  referenceName?: string;
}

const isSame = (one?: { id: Id }, other?: { id: Id }): boolean =>
  String(one?.id) === String(other?.id);

const findIn = <T extends { id: Id }>(options: readonly T[], option: SelectOption): T | undefined =>
  options.find((one) => isSame(one, option as { id: Id }));

function logPeriod(referenceName = ''): void {
  tracker.logEvent(`Leaderboard_${firebaseEventNamesHelper(referenceName, true)}_View`);
}

export const WithLeaderboardsFiltersBase = withLogic(function useLeaderboardsFilters({
  navigation,
  fetcher,
  setChallengeId,
  isLeaderBoard = false,
  setTimeFilter,
}: LeaderboardsFiltersProps) {
  const i18n = useTranslator();
  const defaultTime = useAppSelector(selectors.getDefaultTimeFilter) as Option | undefined;
  const defaultActivity = useAppSelector(selectors.getDefaultActivitiesFilter) as
    Option | undefined;
  const timeFilters = useAppSelector(selectors.getFormattedTimeFilters) as Option[];
  const activitiesFilters = useAppSelector(selectors.getFormattedActivities) as Option[];
  const challenges = useAppSelector(selectors.getFormatedLeaderboardChallenges);
  const isLoading = useAppSelector(selectors.isLoadingLeaderboards);
  const [choice, setChoice] = useState<Choice>({
    time: defaultTime?.id === undefined ? undefined : defaultTime,
    activity: defaultActivity,
  });

  useEffect(() => {
    setTimeFilter?.(choice.time?.id);
    if (!choice.time) return;
    fetcher({ timePeriodId: choice.time.id });
    logPeriod(choice.time.referenceName);
    // The first leaderboards are asked for once, as the bar appears.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const choose = (next: Choice) => {
    const { time, activity, challenge } = next;
    setChoice(next);
    setChallengeId(challenge?.id);
    if (!isLeaderBoard) fetcher({ timePeriodId: time?.id });
    else if (challenge) fetcher({ challengeId: challenge.id });
    else fetcher({ timePeriodId: time?.id, activityFilterId: activity?.id });
  };

  const openTimes = () =>
    navigateFrom(navigation, ROUTES.selectModal(), {
      options: timeFilters,
      selected: choice.time,
      title: i18n.t('chooseTimePeriod'),
      subtitle: i18n.t('youCanFilterOneAtTime'),
      singleSelect: true,
      isDoneUsed: true,
      backButtonVisible: true,
      onPressCallback(option?: SelectOption) {
        if (!option || isSame(option as Option, choice.time)) return;
        const time = findIn(timeFilters, option);
        setTimeFilter?.(time?.id);
        logPeriod(time?.referenceName);
        choose({ ...choice, time });
      },
    });

  /** A list above the choice between activities and challenges, which closes with it. */
  const openList = (
    title: string,
    options: readonly Option[],
    selected: Option | undefined,
    onChosen: (option?: SelectOption) => void,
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
        onChosen(option);
      },
    });
  const openActivities = () =>
    openList(i18n.t('me_tabs.activity'), activitiesFilters, choice.activity, (option) => {
      if (!option || (isSame(option as Option, choice.activity) && !choice.challenge)) return;
      choose({
        ...choice,
        activity: findIn(activitiesFilters, option),
        challenge: undefined,
      });
    });
  const openChallenges = () => {
    const title = i18n.t('challenge');
    if (!challenges.length) {
      navigateFrom(navigation, ROUTES.leaderboardChallengesEmpty(), { title });
      return;
    }
    openList(title, challenges, choice.challenge, (option) => {
      if (choice.challenge && (!option || isSame(option as Option, choice.challenge))) return;
      choose({ ...choice, challenge: option ? findIn(challenges, option) : undefined });
    });
  };

  const openKinds = () => {
    const { activity, challenge } = choice;
    const isDefault = isSame(activity, defaultActivity);
    const activityName =
      isDefault && String(defaultActivity?.id) === ALL_ACTIVITIES
        ? i18n.t('showAll')
        : activity?.label;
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

  const ifIdle = (open: () => void) => () => {
    if (!isLoading) open();
  };
  return {
    kindText: isLeaderBoard ? (choice.challenge ?? choice.activity)?.label : undefined,
    timeText: choice.challenge ? undefined : (choice.time?.label ?? ''),
    openKinds: ifIdle(openKinds),
    openTimes: ifIdle(openTimes),
  };
});
