export { LinkAccounts } from './LinkAccounts';
