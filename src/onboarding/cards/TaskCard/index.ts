export { TaskCard } from './TaskCard';
