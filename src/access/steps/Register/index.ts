export { Register, WithRegisterBase } from './Register';
