export { SampleBreatheTask } from './SampleBreatheTask';
