export { TavlinImage as Image, type ImageLoadEvent, type ImageProps } from './TavlinImage';
