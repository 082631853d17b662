export * from './assistance';
export * from './preferences';
export * from './steps';
export * from './survey';
export * from './tasks';
