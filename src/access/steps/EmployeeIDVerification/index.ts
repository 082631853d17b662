export { EmployeeIDVerification } from './EmployeeIDVerification';
