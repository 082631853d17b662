/*
 * Merges the component maps of five features into one.
 */
import { components as cards } from './cards/components';
import { components as creation } from './create/components';
import { components as details } from './details/components';
import { components as lists } from './lists/components';
import { components as tracking } from './tracking/components';

/**
 * On a shared key the later spread wins.
 */
export const components = { ...cards, ...creation, ...details, ...lists, ...tracking };
