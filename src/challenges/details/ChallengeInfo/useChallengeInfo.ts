import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { parsers, pointsHelper } from '@/core/utils';
import { selectors, services, type ActivityUnit, type Id } from '@/challenges/model';

/** How many activities a folded list shows. */
const FOLDED = 3;

const inBold = (text: string, words: string): string =>
  text.replace(words, () => `<strong>${words}</strong>`);

export const WithChallengeInfoBase = withLogic(function useChallengeInfo({
  challengeId,
}: {
  challengeId: Id;
  navigation: AppNavigation;
}) {
  const i18n = useTranslator();
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const all = useAppSelector((state) =>
    selectors.getVisibleInChallengeCreationForCategoryWithName(state, challengeId),
  );
  const pointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const isSmartModeGoal = useAppSelector((state) => selectors.isSmartModeGoal(state, challengeId));
  const challengeType = useAppSelector((state) => selectors.getChallengeType(state, challengeId));
  const [isAllActivitiesShown, setAllActivitiesShown] = useState(false);

  const smartMode = i18n.t('goalSmartMode.title');
  const status = i18n.t(isSmartModeGoal ? 'On' : 'Off');
  const { challengeDescription = '' } = challenge ?? {};
  return {
    i18n,
    description:
      challengeDescription.length > 1 ? parsers.htmlDecode(challengeDescription) : undefined,
    isEnded: services.helper.isAfterDeadline(challenge),
    isSmartModeGoal,
    smartModeStatusText: inBold(i18n.t('goalSmartMode.status', { status }), smartMode),
    getSmartModeInfoModalProps: () => ({
      htmlText: [
        inBold(i18n.t('goalSmartMode.infoModal.descriptionOne'), smartMode),
        i18n.t('goalSmartMode.infoModal.descriptionTwo'),
        i18n.t('goalSmartMode.infoModal.instructions', {
          me: i18n.t('me'),
          settings: i18n.t('settings'),
        }),
      ].join(' <br/><br/>'),
      iconName: 'question',
      isButtonVisible: false,
      buttonTitle: i18n.t('got_it'),
    }),
    activities: isAllActivitiesShown ? all : all.slice(0, FOLDED),
    isToggleShown: all.length > FOLDED,
    toggleActivities: () => setAllActivitiesShown(!isAllActivitiesShown),
    moreButtonText: isAllActivitiesShown
      ? i18n.t('showLess')
      : `${i18n.t('showAll')} (${all.length})`,
    chevronDirectText: isAllActivitiesShown ? 'chevron-up' : 'chevron-down',
    activityListTitle: i18n.t('instructions'),
    activityListSubtitle: i18n.t(
      all.length > 1 ? 'challengeDetails.trackTheseActivities' : 'challengeInstructionText',
      { challengeType },
    ),
    getEarnPoints({ unitPoints, unitSingular = '' }: ActivityUnit): string {
      const points = pointsHelper.roundedPoints(Number(unitPoints));
      return `${i18n.t('earn')} ${pointsHelper.formatPoints(points, pointsUnit)}/${unitSingular}`;
    },
    disclaimerSectionTitle: i18n.t('disclamerSectionTitle'),
    disclaimerSectionMessage: i18n.t('disclamerSectionMessage'),
  };
});
