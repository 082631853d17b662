import { useRef } from 'react';

import { withLogic } from '@/core/logic';
import { selectors as core } from '@/core';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getTimeString, pointsHelper } from '@/core/utils';
import { formatQuantity } from '@/core/utils/quantity';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, selectors, type ActivityLogEntry } from '@/challenges/model';
import { selectors as devices } from '@/devices';
import type { InfoModalParams } from '@/ui';

export interface ActivityLogItemProps {
  activityLogId: number;
  navigation: AppNavigation;
  /** The first row of its day has no line above it. */
  isFirstItem: boolean;
  /** A swipe to the left offers to remove the entry. */
  itemHasSwipeout?: boolean;
  itemShowsDeviceIcon?: boolean;
  /** Marks an entry that has just arrived. */
  itemShowsNewStatus?: boolean;
}

/** Rounds the digits as they are written: 110.55 gives 110.6. */
const toOneDecimal = (points: number): number => Number(`${Math.round(Number(`${points}e1`))}e-1`);

const getQuantityText = ({
  quantity,
  unit,
}: Pick<ActivityLogEntry, 'quantity' | 'unit'>): string =>
  Number.isInteger(Number(quantity))
    ? `${formatQuantity(quantity)} ${unit}`
    : getTimeString(quantity, unit);

/** The texts of one log, and its removal; nothing once the log is gone. */
export const WithActivityLogItemBase = withLogic(function useActivityLogItem({
  activityLogId,
  navigation,
}: ActivityLogItemProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const log = useAppSelector((state) => selectors.getActivityLogById(state, activityLogId));
  const unit = useAppSelector((state) => log && selectors.getActivityLogUnit(state, log)) ?? '';
  const device = useAppSelector((state) => devices.getDeviceByVendorId(state, log?.vendorId));
  const customPointsUnit = useAppSelector(core.getCustomPointsUnit) ?? '';
  const isDeleting = useRef(false);
  if (!log) return { log };

  const deleteLog = async () => {
    if (isDeleting.current) return;
    isDeleting.current = true;
    // A failure has been reported when it gets here, and the row stays for another try.
    await dispatch(actions.deleteActivityLog(activityLogId)).catch(() => {});
    isDeleting.current = false;
  };

  const confirmDeletion = () => {
    const measurement = `${formatQuantity(log.quantity)} ${unit}`;
    const params: InfoModalParams = {
      isButtonVisible: false,
      title: i18n.t('areYouSure'),
      text: i18n.t('delete_activity_title', { measurement, activity_name: log.activityName }),
      checkboxLabel: i18n.t('deleteCommunityCheckbox'),
      buttons: [
        {
          text: i18n.t('button_delete_activity'),
          isDangerText: true,
          isDisabled: true,
          onPress: () => void deleteLog(),
        },
        { text: i18n.t('button_cancel') },
      ],
    };
    navigateFrom(navigation, ROUTES.infoModal(), { ...params });
  };

  return {
    log,
    title: log.activityName,
    quantityText: getQuantityText({ quantity: log.quantity, unit }),
    pointsText: pointsHelper.formatPoints(toOneDecimal(log.points), customPointsUnit),
    deviceIconUrl: device?.iconUrl,
    removeText: i18n.t('remove'),
    confirmDeletion,
  };
});
