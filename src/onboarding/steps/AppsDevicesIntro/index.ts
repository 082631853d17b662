export { AppsDevicesIntro } from './AppsDevicesIntro';
