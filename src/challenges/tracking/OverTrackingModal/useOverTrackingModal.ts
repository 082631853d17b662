import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import { services, type ActivityToTrack } from '@/challenges/model';
import { baseColors } from '@/theme';

import { capitalized } from '@/core/utils/capitalized';
import { formatQuantity } from '@/core/utils/quantity';
import type { CheckboxInfo } from '../TrackActivityForm';
import { shouldShowWarning } from '../warning';

export interface OverTrackingModalParams {
  /** Tracks as entered; the opener's. */
  submitFunc: () => void;
  selectedActivity: Omit<ActivityToTrack, 'date' | 'quantity'> & { date?: string };
  /** The one entry of the quick-track modal. */
  quantity?: string;
  /** The days of the form, and their unit. */
  checkboxes?: CheckboxInfo[];
  inputUnit?: string;
}

/** An entry that is worth unusually many points. */
export interface WarnedEntry {
  day: string;
  amount: string;
}

const toAmount = (quantity: string, unit = '') => `${formatQuantity(quantity)} ${unit}`;

export const WithOverTrackingModalBase = withLogic(function useOverTrackingModal(
  props: ScreenProps & OverTrackingModalParams,
) {
  const { checkboxes, selectedActivity, quantity, inputUnit } = props;
  const i18n = useTranslator();
  const checkboxesWithWarnings = (checkboxes ?? []).filter((row) =>
    shouldShowWarning(row, selectedActivity.unitPoints),
  );
  const entries: WarnedEntry[] = checkboxesWithWarnings.map((row) => ({
    day: row.dateStringHidden ? row.label : `${row.label} ${row.dateString}`,
    amount: toAmount(row.value, inputUnit),
  }));
  if (quantity) {
    entries.push({
      day: capitalized(
        services.activitiesHelper.overTrackedDateFormatted(selectedActivity.date ?? '', i18n),
      ),
      amount: toAmount(quantity, selectedActivity.unitName),
    });
  }
  const isPlural = checkboxes && checkboxesWithWarnings.length !== 1;
  return {
    entries,
    overTrackingDescBold: i18n.t(`overTracking.desc1.${isPlural ? 'plural' : 'singular'}`),
    overTrackingDesc: i18n.t('overTracking.desc2'),
    overTrackingButtonEdit: i18n.t('overTracking.button_edit'),
    overTrackingButtonConfirm: i18n.t('overTracking.button_confirm'),
    overTrackingModalProps: {
      iconName: 'exclamation-triangle',
      iconType: 'solid',
      iconFill: 'solid',
      iconBackgroundColor: baseColors.warn,
      title: i18n.t('overTracking.title'),
      titleStyle: { color: baseColors.grey20 },
      greyText: true,
      isButtonVisible: false,
      hasNoScroll: true,
    },
  };
});
