export { OverTrackingModal, WithOverTrackingModalBase } from './OverTrackingModal';
