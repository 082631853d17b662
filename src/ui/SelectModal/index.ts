export { SelectModal } from './SelectModal';
