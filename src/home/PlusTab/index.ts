export { menuState } from './menuState';
export { Plus } from './Plus';
export { PlusTab, plusPlace } from './PlusTab';
