export { PersonalizeIntro } from './PersonalizeIntro';
