export { OrderShippingAddress } from './OrderShippingAddress';
