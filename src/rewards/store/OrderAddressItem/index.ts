export { OrderAddressItem } from './OrderAddressItem';
