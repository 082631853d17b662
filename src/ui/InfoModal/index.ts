export { InfoModal } from './InfoModal';
export type { InfoModalButton, InfoModalParams } from './types';
export { BOTTOM_BTN_STYLES, BUTTON_HEIGHT } from './useInfoModal';
