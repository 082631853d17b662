export { AutoLink, type AutoLinkProps } from './AutoLink';
export type { LinkMatch } from './findLinks';
