export * from './earnPartners';
export * from './levels';
export * from './loading';
export * from './store';
