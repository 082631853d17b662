export { CreateChallengeFinalize } from './CreateChallengeFinalize';
