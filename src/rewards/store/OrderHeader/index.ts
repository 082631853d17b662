export { OrderHeader } from './OrderHeader';
