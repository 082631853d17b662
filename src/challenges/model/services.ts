/** What other features ask of a challenge record, and of activity logs. */
export * as helper from './rules';
export * as activitiesHelper from './rules/activities';
