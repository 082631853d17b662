export { MINIMUM_QUANTITY_VALUE, UNIT_FIELD_LENGTH } from '@/core/utils/quantity';
export { ActivityTrackingModal } from './ActivityTrackingModal';
export type { ActivityTrackingModalProps } from './types';
