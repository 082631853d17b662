export { AppsDevicesPreview } from './AppsDevicesPreview';
