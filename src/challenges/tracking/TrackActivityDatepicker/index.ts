export {
  TrackActivityDatepicker,
  withTrackActivityDatepickerBase,
} from './TrackActivityDatepicker';
