import { components as cards } from './cards/components';
import { components as details } from './details/components';
import { components as lists } from './lists/components';
import { components as tracking } from './tracking/components';
import { components as wizard } from './wizard/components';

export const components = { ...cards, ...details, ...lists, ...tracking, ...wizard };
