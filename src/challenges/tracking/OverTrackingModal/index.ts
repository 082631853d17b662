export { OverTrackingModal } from './OverTrackingModal';
