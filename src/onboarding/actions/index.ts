export * from './assistance';
export * from './preferences';
export * from './survey';
export * from './tasks';
