import { findScreen } from '@/core/links/linking';
import { openScreen } from '@/core/links/screenLinks';

/** Opens the notification centre, as soon as there is a screen to open it on. */
export const openCentre = (): void => openScreen(findScreen('notifications')!);
