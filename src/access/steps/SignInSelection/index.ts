export { SignInSelection } from './SignInSelection';
