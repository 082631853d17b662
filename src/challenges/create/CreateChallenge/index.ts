export { CreateChallenge } from './CreateChallenge';
