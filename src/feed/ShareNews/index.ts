export { ShareNews } from './ShareNews';
