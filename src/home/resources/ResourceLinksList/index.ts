export { ResourceLinksList } from './ResourceLinksList';
