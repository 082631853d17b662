import type { ComponentType } from 'react';

import type { AppNavigation } from '@/core/navigationRef';

import { AvatarsPage } from './AvatarsPage';
import { DisplayPage } from './DisplayPage';
import { FieldsPage } from './FieldsPage';
import { GeneralPage } from './GeneralPage';
import { ImagesPage } from './ImagesPage';
import { ListsPage } from './ListsPage';
import { ModalsPage } from './ModalsPage';

export interface Group {
  /** Opens the page from the address: "?kit=lists". */
  id: string;
  title: string;
  about: string;
  Page: ComponentType<{ navigation: AppNavigation }>;
}

/** The pages of the kit. */
export const groups: Group[] = [
  {
    id: 'general',
    title: 'General',
    about: 'Texts, buttons, icons, tabs, progress and loading',
    Page: GeneralPage,
  },
  { id: 'avatars', title: 'Avatars', about: 'People, alone and in groups', Page: AvatarsPage },
  { id: 'lists', title: 'Lists', about: 'Rows, empty lists and carousels', Page: ListsPage },
  { id: 'fields', title: 'Fields', about: 'Inputs, choices, dates and PINs', Page: FieldsPage },
  { id: 'images', title: 'Images', about: 'Pictures, uploads and cards', Page: ImagesPage },
  {
    id: 'display',
    title: 'Notes and labels',
    about: 'Notes, chips, cards, HTML texts, waiting and failing',
    Page: DisplayPage,
  },
  { id: 'modals', title: 'Modals', about: 'Dialogs and route screens', Page: ModalsPage },
];
