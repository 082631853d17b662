export { SignInPassword } from './SignInPassword';
