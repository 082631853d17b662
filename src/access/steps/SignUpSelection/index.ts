export { SignUpSelection } from './SignUpSelection';
