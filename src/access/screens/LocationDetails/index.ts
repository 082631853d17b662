export { LocationDetails, WithLocationDetailsBase } from './LocationDetails';
export type { LocationSelection, Place } from './places';
export type { LocationDetailsProps } from './useLocationDetails';
