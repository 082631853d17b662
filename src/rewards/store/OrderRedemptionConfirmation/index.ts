export { OrderRedemptionConfirmation } from './OrderRedemptionConfirmation';
