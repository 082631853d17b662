export { Welcome, WithWelcomeBase } from './Welcome';
