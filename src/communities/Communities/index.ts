export { Communities } from './Communities';
