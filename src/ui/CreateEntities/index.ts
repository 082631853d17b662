import { CreateEntityHeader } from './CreateEntityHeader';
import { CreateEntityListItem } from './CreateEntityListItem';
import { CreateEntityPage } from './CreateEntityPage';

export type { ChoiceEntry } from './CreateEntityListItem';

/** The pieces of the wizards that create a challenge, a goal or a community. */
export const CreateEntities = {
  Header: CreateEntityHeader,
  ListItem: CreateEntityListItem,
  Page: CreateEntityPage,
};
