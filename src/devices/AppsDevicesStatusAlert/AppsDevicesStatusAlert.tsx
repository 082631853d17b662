/*
 * Hands the texts, icon and position worked out by its hook to a tooltip. Until the hook has
 * finished measuring the target, the layer stays empty, so the card is first drawn with its final
 * position, which may still be undefined.
 */
import { View } from 'react-native';

import { layoutStyle } from '@/theme';
import { components as tours } from '@/tours';

import { WithAppsDevicesStatusAlertBase } from './useAppsDevicesStatusAlert';

/** Tells on the home screen how the member's apps and devices are. */
export const AppsDevicesStatusAlert = WithAppsDevicesStatusAlertBase(
  function AppsDevicesStatusAlert(props) {
    const { isMeasured, position, title, subtitle, iconName, type } = props;
    return (
      <View style={layoutStyle.flex1}>
        {isMeasured && (
          <tours.DeviceToolTip
            position={position}
            title={title}
            subtitle={subtitle}
            iconName={iconName}
            type={type}
            hasCloseButton
            onClose={props.close}
            onGotIt={props.act}
          />
        )}
      </View>
    );
  },
);
