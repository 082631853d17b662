export { ChoiceQuestion } from './ChoiceQuestion';
