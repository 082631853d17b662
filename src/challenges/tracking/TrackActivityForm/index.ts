export type { CheckboxInfo } from './checkboxes';
export { TrackActivityForm } from './TrackActivityForm';
