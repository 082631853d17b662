export { CDLSelection } from './CDLSelection';
