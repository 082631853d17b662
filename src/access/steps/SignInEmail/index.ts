export { SignInEmail } from './SignInEmail';
