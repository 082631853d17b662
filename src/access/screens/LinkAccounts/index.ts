export { LinkAccounts, WithLinkAccountsBase } from './LinkAccounts';
