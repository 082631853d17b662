export type { CheckboxInfo } from './checkboxes';
export { TrackActivityForm, withTrackActivityFormBase } from './TrackActivityForm';
