/*
 * Shows the step about devices in one of two forms, chosen by isFernwise. The outer wrapper runs
 * the step's logic and passes its props on to the devices wrapper, whose view then draws the
 * screen.
 */
import { View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { components as devices } from '@/devices';

import { FIREBASE_NAMES } from '../../constants';
import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';

import { WithAppsDevicesIntroBase } from './useAppsDevicesIntro';

/** What devices are good for. Outside the insurer's edition it connects the phone's own health platform. */
export const AppsDevicesIntro = WithAppsDevicesIntroBase(
  devices.WithDevicesModalsLogic<ViewProps<typeof WithAppsDevicesIntroBase>>(
    function AppsDevicesIntro(props) {
      const { navigation, screen, isFernwise, next } = props;
      // Shared by both forms, so that skipping and the measured start time stay the same whichever
      // is shown.
      const common = {
        navigation,
        screen,
        hasSkipGoBtns: true,
        skip: props.skip,
        skipEventName: 'Onboarding_Wearables_FullSkip',
        startTimeName: FIREBASE_NAMES.apps_and_devices,
      };
      if (isFernwise) {
        return (
          <OnboardingInfoScreen {...common} title={screen?.main_title} hasEarnPart go={next} />
        );
      }
      // While there is an unconnected device the main button starts connecting it. With no device
      // known, or one already connected, the same button leads on, so the member is not stuck
      // here.
      return (
        <OnboardingInfoScreen
          {...common}
          onboardingNewDesign
          isButtonLoading={props.isConnecting}
          go={props.isOpen ? props.onDevicePress : next}
          customBody={
            <View>
              <devices.PlatformDevice
                navigation={navigation}
                points={Number(screen?.points ?? 0)}
                onboardingNewDesign
                isOnboarding
              />
            </View>
          }
        />
      );
    },
  ),
);
