import type { ReactNode } from 'react';

import { navigate, navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

export interface ActionSheetOption {
  /** Titles are distinct within one sheet. */
  title: string;
  onPress?: () => void;
  icon?: ReactNode;
}

/** The app-wide choice from the bottom of the screen. */
export const ActionSheet = {
  open(
    options: ActionSheetOption[],
    destructiveButtonIndex?: number | null,
    title?: string | null,
    navigation?: AppNavigation,
  ): void {
    const params = { options, destructiveButtonIndex, title };
    if (navigation?.navigate) navigateFrom(navigation, ROUTES.actionSheet(), params);
    else navigate(ROUTES.actionSheet(), params);
  },
};
