export { CompletionBonus } from './CompletionBonus';
