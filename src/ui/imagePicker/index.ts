import { Alert } from '@/core/alert';
import { appName } from '@/core/editions';
import { navigate, navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { t } from '@/i18n';
import { systemLinks } from '@/platform/links';
import { Platform } from '@/platform/os';
import {
  checkPermission,
  pickPhoto,
  requestPermission,
  type PhotoLimits,
  type PhotoSource,
  type PickedPhoto,
} from '@/platform/photos';

import type { InfoModalParams } from '../InfoModal';

/** Explains the way through the phone's settings, since the phone won't ask again. */
function explainRefusal(source: PhotoSource, navigation?: AppNavigation): void {
  const texts = source === 'camera' ? 'permission.camera' : 'permission.photos';
  const text = t(`${texts}.description`, { appName });
  const params: InfoModalParams = {
    iconName: 'camera-alt',
    title: t(`${texts}.title`),
    // Every language names the settings of an iPhone.
    text: Platform.OS === 'ios' ? text : text.replace('iPhone', 'Android'),
    isButtonVisible: false,
    buttons: [
      {
        text: t('permission.openSettings'),
        isBoldText: true,
        onPress: () => void systemLinks.openSettings().catch(() => {}),
      },
      { text: t('permission.notNow') },
    ],
  };
  if (navigation) navigateFrom(navigation, ROUTES.infoModal(), { ...params });
  else navigate(ROUTES.infoModal(), { ...params });
}

async function pick(
  source: PhotoSource,
  limits: PhotoLimits,
  navigation?: AppNavigation,
): Promise<PickedPhoto | undefined> {
  // Android's own picker needs no permission; the camera's stands for both.
  const guarded = Platform.OS === 'ios' ? source : 'camera';
  let state = await checkPermission(guarded);
  if (state === 'blocked') explainRefusal(guarded, navigation);
  if (state === 'denied') state = await requestPermission(guarded);
  return state === 'granted' || state === 'limited' ? pickPhoto(source, limits) : undefined;
}

export const ImagePicker = {
  /** Asks for one photo of the camera or the library; `onPicked` hears nothing without a permission. */
  open(
    isCamera: boolean,
    onPicked: (photo: PickedPhoto) => void,
    limits: PhotoLimits,
    navigation?: AppNavigation,
  ): void {
    pick(isCamera ? 'camera' : 'library', limits, navigation).then(
      (photo) => photo && onPicked(photo),
      () => Alert.alert?.(t('dangerToastTitle'), t('dangerToastMessage')),
    );
  },
};
