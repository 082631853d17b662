/*
 * Looks up one device by its vendorId and prepares what its row shows: whether it is the default
 * device, its status, its latest activity and the handlers. Opening passes the record to the
 * caller, which decides where to go, while disconnecting is done here. Without a record both
 * handlers do nothing.
 */
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { formatQuantity } from '@/core/utils/quantity';
import { selectors as challenges } from '@/challenges/model';

import { disconnectDevice } from '../actions';
import { deviceHasError, deviceHasWarning, getShowDeviceErrorWarning } from '../appsDevicesHelper';
import { onDeviceDisconnect } from '../connections';
import {
  getDeviceByVendorId,
  getDeviceWarningDatesByVendorId,
  getPlatformDevice,
} from '../selectors';
import type { AppsDevice } from '../types';

export interface DeviceItemProps {
  vendorId: AppsDevice['vendorId'];
  navigation: AppNavigation;
  /** Called with the record when the row is pressed. */
  onDeviceDetails: (device: AppsDevice) => void;
  /** The smaller form in a challenge. */
  isChallenge?: boolean;
}

export const WithDeviceItemBase = withLogic(function useDeviceItem(props: DeviceItemProps) {
  const { vendorId, onDeviceDetails, isChallenge = false } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const device = useAppSelector((state) => getDeviceByVendorId(state, vendorId));
  const warningDate = useAppSelector((state) => getDeviceWarningDatesByVendorId(state, vendorId));
  const platformDevice = useAppSelector(getPlatformDevice);
  const activity = useAppSelector((state) =>
    challenges.getDeviceMostRecentActivity(state, String(vendorId)),
  );

  // The check for a record matters because two missing ones, undefined and undefined, would count
  // as equal. The comparison is by reference, so both selectors have to hand out the same object
  // from the store.
  const isDefaultDevice = !isChallenge && Boolean(device) && device === platformDevice;
  const hasError = deviceHasError(device);
  // Asks for an error first, so a device with both an error and a warning shows the error text.
  const getErrorWarningString = () => {
    if (hasError) return i18n.t('appsDevices.deviceItem.error');
    return deviceHasWarning(device) ? i18n.t('appsDevices.deviceItem.warning') : '';
  };
  // Without a unit the activity text would end in a space, hence the trim: 'Walking', a formatted
  // quantity of 5 and no unit give 'Walking, 5'.
  return {
    device,
    isDefaultDevice,
    defaultTexts: isDefaultDevice && [i18n.t('defaultApp'), `(${i18n.t('recommended')})`],
    status: getShowDeviceErrorWarning(device, warningDate) && {
      hasError,
      text: getErrorWarningString(),
    },
    activityText:
      activity &&
      `${activity.activityName}, ${formatQuantity(activity.quantity)} ${activity.unit ?? ''}`.trim(),
    disconnectText: i18n.t('button_disconnect'),
    open: () => device && onDeviceDetails(device),
    // The swipe button and the accessibility action both end here. The request isn't awaited, so
    // onDeviceDisconnect runs without knowing its outcome and gets the record as last rendered.
    disconnect() {
      if (!device) return;
      void dispatch(disconnectDevice(device));
      onDeviceDisconnect(device);
    },
  };
});
