export { LocationDetails } from './LocationDetails';
export type { LocationSelection, Place } from './places';
export type { LocationDetailsProps } from './useLocationDetails';
