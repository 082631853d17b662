import { previewDialog } from './previewDialog.web';
import type { PhotoSource, PermissionState, PhotoLimits, PickedPhoto } from './photos';

// A phone remembers what the member answered; the preview does so for the life of the tab.
const keyOf = (source: PhotoSource) => `preview.permission.${source}`;

export const checkPermission = async (source: PhotoSource): Promise<PermissionState> =>
  (sessionStorage.getItem(keyOf(source)) as PermissionState | null) ?? 'denied';

export async function requestPermission(source: PhotoSource): Promise<PermissionState> {
  const what = source === 'camera' ? 'the camera' : 'your photos';
  const state = await previewDialog<PermissionState>(`The app would like to use ${what}`, [
    { label: 'Allow', value: 'granted' },
    { label: 'Don’t allow', value: 'blocked' },
  ]);
  sessionStorage.setItem(keyOf(source), state);
  return state;
}

export function pickPhoto(source: PhotoSource, limits: PhotoLimits): Promise<PickedPhoto> {
  return new Promise((resolve, reject) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    if (source === 'camera') input.capture = 'environment';
    input.oncancel = () => resolve({ didCancel: true });
    input.onchange = () => {
      const file = input.files?.[0];
      if (file) reduce(file, limits).then(resolve, reject);
      else resolve({ didCancel: true });
    };
    input.click();
  });
}

async function reduce(file: File, { maxWidth, maxHeight, quality }: PhotoLimits) {
  const photo = await createImageBitmap(file);
  const scale = Math.min(1, maxWidth / photo.width, maxHeight / photo.height);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(photo.width * scale);
  canvas.height = Math.round(photo.height * scale);
  canvas.getContext('2d')?.drawImage(photo, 0, 0, canvas.width, canvas.height);
  const base64 = canvas.toDataURL('image/jpeg', quality).split(',')[1];
  return { didCancel: false, type: 'image/jpeg', base64 };
}
