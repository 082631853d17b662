/** What the rest of the app asks of a challenge record, and how it words the answer. */
export * from './dayGrid';
export * from './days';
export * from './frequency';
export * from './goalSetting';
export * from './kinds';
export * from './lists';
export * from './looks';
export * from './menu';
export * from './people';
export * from './periods';
export * from './progress';
export * from './ranges';
export * from './singleActivity';
export * from './states';
export * from './texts';
export { getTotalActivityNames, getTotalPointsEarned } from './activities';
