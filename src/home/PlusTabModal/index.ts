export { PlusTabModal } from './PlusTabModal';
