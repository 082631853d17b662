export { CompetitionActivityHistory } from './CompetitionActivityHistory';
