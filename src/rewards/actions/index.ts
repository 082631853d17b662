export * from './earnPartners';
export * from './levels';
export * from './store';
