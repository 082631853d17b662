import * as ImagePicker from 'expo-image-picker';

export type PhotoSource = 'camera' | 'library';
/** "denied" can still be asked for; "blocked" only changes in the phone's settings. */
export type PermissionState = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

export interface PhotoLimits {
  maxWidth: number;
  maxHeight: number;
  /** JPEG quality from 0 to 1. */
  quality: number;
}

export interface PickedPhoto {
  didCancel: boolean;
  base64?: string;
  type?: string;
}

const stateOf = (answer: ImagePicker.MediaLibraryPermissionResponse): PermissionState => {
  if (answer.accessPrivileges === 'limited') return 'limited';
  if (answer.granted) return 'granted';
  return answer.canAskAgain ? 'denied' : 'blocked';
};

export const checkPermission = async (source: PhotoSource): Promise<PermissionState> =>
  stateOf(
    source === 'camera'
      ? await ImagePicker.getCameraPermissionsAsync()
      : await ImagePicker.getMediaLibraryPermissionsAsync(),
  );

export const requestPermission = async (source: PhotoSource): Promise<PermissionState> =>
  stateOf(
    source === 'camera'
      ? await ImagePicker.requestCameraPermissionsAsync()
      : await ImagePicker.requestMediaLibraryPermissionsAsync(),
  );

/** Opens the camera or the library for one photo, which comes back as JPEG within the limits. */
export async function pickPhoto(source: PhotoSource, limits: PhotoLimits): Promise<PickedPhoto> {
  const options: ImagePicker.ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };
  const answer =
    source === 'camera'
      ? await ImagePicker.launchCameraAsync(options)
      : await ImagePicker.launchImageLibraryAsync(options);
  const photo = answer.assets?.[0];
  if (!photo) return { didCancel: true };
  return { didCancel: false, type: 'image/jpeg', base64: await reduce(photo.uri, limits) };
}

async function reduce(uri: string, limits: PhotoLimits): Promise<string | undefined> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  // The picker may tell the sides of a turned photo in the wrong order; the picture itself knows.
  let image = await ImageManipulator.manipulate(uri).renderAsync();
  const scale = Math.min(limits.maxWidth / image.width, limits.maxHeight / image.height);
  if (scale < 1) {
    const width = Math.max(1, Math.floor(image.width * scale));
    image = await ImageManipulator.manipulate(image).resize({ width }).renderAsync();
  }
  const saved = await image.saveAsync({
    base64: true,
    compress: limits.quality,
    format: SaveFormat.JPEG,
  });
  return saved.base64;
}
