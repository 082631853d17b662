export { NumericQuestion } from './NumericQuestion';
