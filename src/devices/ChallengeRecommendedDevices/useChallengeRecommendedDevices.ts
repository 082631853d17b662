/*
 * Supplies the data and handlers for a challenge's block of recommended devices. On mount it
 * requests the device list, and the recommended ones are selected from the store by the
 * challenge's tracking apps. Once there are any, a sync of the platform device is started, and
 * when a sync of that device ends the challenge is fetched again. Presses lead to one device or to
 * the full list.
 */
import { useCallback, useEffect } from 'react';

import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { tracker } from '@/core/tracker';
import {
  actions,
  selectors as challenges,
  type Challenge,
  type TrackingApp,
} from '@/challenges/model';

import { getAppsDevices } from '../actions';
import { syncPlatformDevice } from '../connections';
import * as selectors from '../selectors';
import type { AppsDevice } from '../types';
import { useFirstDevice } from '../useFirstDevice';

interface Props {
  recommendedTrackingApps?: TrackingApp[] | null;
  navigation: AppNavigation;
  challenge?: Challenge;
}

export const WithChallengeRecommendedDevicesBase = withLogic(
  function useChallengeRecommendedDevices(props: Props) {
    const { recommendedTrackingApps: tips, navigation, challenge } = props;
    const i18n = useTranslator();
    const dispatch = useAppDispatch();
    const recommended = useAppSelector((state) => selectors.getRecommendedDevices(state, tips));
    const isAnyConnected = useAppSelector((state) =>
      selectors.isAnyRecommendedConnected(state, tips),
    );
    // Pictures for the invitation card come from the first entry of the devices list, not from
    // what the challenge recommends. Without a first entry the default applies and the card gets
    // an empty array.
    const [{ data: pictured } = { data: [] }] = useAppSelector(selectors.getDevicesList);

    useEffect(() => void dispatch(getAppsDevices()), [dispatch]);
    useFirstDevice();

    const isShown = recommended.length > 0;
    // Depends on a boolean and not on the array, so a recommended list that changes but stays
    // non-empty doesn't start another sync.
    useEffect(() => {
      if (isShown) dispatch(syncPlatformDevice());
    }, [dispatch, isShown]);

    // What it has brought counts in the figures above.
    const challengeId = challenge?.challengeId;
    // Comes out false when there is no platform device, so nothing is waited for.
    const isSyncing = useAppSelector((state) => {
      const device = selectors.getPlatformDevice(state);
      return Boolean(device && selectors.isSyncingDevice(state, device.vendorId));
    });
    useRequestEnd(isSyncing, () => {
      if (challengeId) void dispatch(actions.getChallenge(challengeId, false, false, true));
    });

    // The id 0 stands in when no challenge was passed. The type found goes into the linked text.
    const challengeType = useAppSelector((state) =>
      challenges.getChallengeType(state, challengeId ?? 0),
    );
    // The handler for a device's details is memoised because it goes to rows wrapped in memo,
    // which would render again for each new function.
    return {
      recommended,
      isAnyConnected,
      pictured,
      title: i18n.t('appsAndDevices.header'),
      linkedText: i18n.t('appsAndDevices.linked', { challengeType }),
      noLinkedCardTitle: i18n.t('appsAndDevices.noLinked'),
      noLinkedCardText: i18n.t('appsAndDevices.link'),
      onDeviceDetails: useCallback(
        ({ vendorId, vendor }: AppsDevice) => {
          tracker.logEvent('challenge', { event: 'device_details', vendor });
          navigateFrom(navigation, ROUTES.deviceDetails(), { vendorId });
        },
        [navigation],
      ),
      openAppsDevices: () => navigateFrom(navigation, ROUTES.appsDevices()),
    };
  },
);
