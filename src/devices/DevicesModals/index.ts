export {
  useDevicesModals,
  WithDevicesModalsLogic,
  type DevicesModalsProps,
} from './useDevicesModals';
