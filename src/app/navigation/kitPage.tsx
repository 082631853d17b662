import type { ComponentType } from 'react';

/** The browser preview shows the component kit when its address asks for it; phones only the app. */
export const KitPage = null as ComponentType | null;
