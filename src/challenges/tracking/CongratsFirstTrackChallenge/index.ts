export { CongratsFirstTrackChallenge } from './CongratsFirstTrackChallenge';
