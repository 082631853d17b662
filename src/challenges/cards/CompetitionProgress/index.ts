export { CompetitionProgressCard } from './CompetitionProgressCard';
