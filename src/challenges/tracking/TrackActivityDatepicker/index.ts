export { TrackActivityDatepicker } from './TrackActivityDatepicker';
