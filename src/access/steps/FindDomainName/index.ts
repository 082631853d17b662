export { FindDomainName } from './FindDomainName';
