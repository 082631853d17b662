export { ProgramDomain } from './ProgramDomain';
