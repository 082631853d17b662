export { ChangePassword, WithChangePasswordBase } from './ChangePassword';
