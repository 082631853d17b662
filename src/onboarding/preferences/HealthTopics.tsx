import { getHealthTopics, saveHealthTopics } from '../actions';
import { isSavingTopics } from '../selectors';

import { PreferencesUI } from './PreferencesUI';
import { withPreferencesBase } from './usePreferences';

/** What the member likes to read about. */
export const HealthTopics = withPreferencesBase({
  title: 'personalize.topics.title',
  description: 'personalize.topics.description',
  load: getHealthTopics,
  save: saveHealthTopics,
  isSaving: isSavingTopics,
})(PreferencesUI);
