/*
 * Works out from the stored event whether it gives points and whether it is over, and prepares the
 * label. The explanation is put together only when openInfo runs, which pushes it as a modal.
 */
import dayjs from 'dayjs';

import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { formatPoints } from '@/core/utils/pointsHelper';
import { appFonts, baseColors, spacing } from '@/theme';
import { HtmlView, type InfoModalParams } from '@/ui';

import { getEvent } from '../selectors';
import type { Id } from '../types';

interface Props {
  eventId: Id;
  navigation: AppNavigation;
  /** Offers the explanation. */
  showInfoButton?: boolean;
}

export const WithEventBonusBase = withLogic(function useEventBonus({ eventId, navigation }: Props) {
  const i18n = useTranslator();
  const event = useAppSelector((state) => getEvent(state, eventId));
  const points = useAppSelector(core.getCustomPointsName) ?? '';
  // Without the event the number is 0, so hasReward is false and nothing shows until it is there.
  const { eventPoints: number = 0, eventEndDateTime } = event ?? {};

  const getInfoModalProps = (): InfoModalParams => {
    const full = i18n.t('eventBonusFull', { number, points });
    // This phrase is searched for in the full text, so a translation has to repeat it word for
    // word; otherwise the text stays plain. The replacement is a function because in a string a
    // dollar sign could have a special meaning.
    const bold = i18n.t('eventBonusBold', { number, points });
    return {
      htmlText: full.replace(bold, () => `<strong>${bold}</strong>`),
      iconName: 'question',
      isButtonVisible: false,
      buttonTitle: i18n.t('got_it'),
    };
  };
  // An event without an end time isn't completed; the test comes first because dayjs takes
  // undefined for the present moment.
  return {
    hasReward: number > 0,
    isCompleted: Boolean(eventEndDateTime) && dayjs().isAfter(eventEndDateTime),
    bonusLabel: ` +${formatPoints(number, points)}`,
    infoLabel: i18n.t('getHelp'),
    openInfo() {
      const info = getInfoModalProps();
      navigation.push(ROUTES.infoModal(), {
        ...info,
        buttons: [{ text: info.buttonTitle }],
        iconBackgroundColor: baseColors.primary,
        textStyle: { marginTop: spacing.s3, marginBottom: spacing.s7 },
        renderText: () => <HtmlView value={info.htmlText ?? ''} style={appFonts.smRegular} />,
      });
    },
  };
});
