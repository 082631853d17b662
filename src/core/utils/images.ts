import type { ImageSourcePropType } from 'react-native';

/** Stands in for the picture that a group, challenge or event lacks. */
export const groupPlaceholder: ImageSourcePropType = require('../../../assets/pictures/group.png');

/** An image source for an address; a source stays as it is. */
export function getImageProp(
  image: string | { uri?: string } | null | undefined,
): ImageSourcePropType {
  if (!image) return groupPlaceholder;
  return typeof image === 'string' ? { uri: image } : image;
}

/** A file of the browser as a data address. */
export const fileToBase64 = (file: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
