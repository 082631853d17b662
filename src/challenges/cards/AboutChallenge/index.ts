export { AboutChallenge } from './AboutChallenge';
