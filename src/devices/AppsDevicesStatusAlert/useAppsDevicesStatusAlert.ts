import { useEffect, useState, type RefObject } from 'react';
import type { View } from 'react-native';

import { closeScreen } from '@/core/closeScreen';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { services as tours, type TargetPosition } from '@/tours';

import { DEVICES_DASHBOARD_STATUS } from '../constants';

export interface StatusAlertParams {
  type?: (typeof DEVICES_DASHBOARD_STATUS)[keyof typeof DEVICES_DASHBOARD_STATUS];
  /** What the card points at. */
  iconRef?: RefObject<View | null>;
  /** Runs after the alert has closed, when the member wants to do something about it. */
  actionCallback?: () => void;
  /** Runs whenever the alert closes. */
  closeCallback?: () => void;
}

const DISTANCE = 10;
const { ERROR, WARNING, NONE } = DEVICES_DASHBOARD_STATUS;
const TEXTS = { [ERROR]: 'error', [WARNING]: 'warning', [NONE]: 'connect' };

export const WithAppsDevicesStatusAlertBase = withLogic(function useAppsDevicesStatusAlert(
  props: StatusAlertParams & ScreenProps,
) {
  const { navigation, route, type = NONE, iconRef, actionCallback, closeCallback } = props;
  const i18n = useTranslator();
  const [place, setPlace] = useState<{ position?: TargetPosition }>();

  useEffect(() => {
    // The icon may be gone, or lost by a reload of the preview. The card then stands at its usual place: an
    // empty layer would keep the member from the app.
    void tours
      .measureView(iconRef?.current)
      .then((icon) => setPlace({ position: icon && { ...icon, pageY: icon.pageY + DISTANCE } }));
  }, [iconRef]);

  const tellEnd = useEffectEvent(() => {
    if (typeof closeCallback === 'function') closeCallback();
  });
  useEffect(() => () => tellEnd(), []);

  const close = () => closeScreen({ navigation, route });
  return {
    type,
    isMeasured: Boolean(place),
    position: place?.position,
    title: i18n.t(`appsDevices.statusAlert.${TEXTS[type]}Message`),
    subtitle: i18n.t(`appsDevices.statusAlert.${TEXTS[type]}Action`),
    iconName: type === NONE ? 'watch-fitness' : undefined,
    close,
    act() {
      close();
      actionCallback?.();
    },
  };
});
