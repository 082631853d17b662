import { getInterestGroups, saveInterestGroups } from '../actions';
import { isSavingInterests } from '../selectors';

import { PreferencesUI } from './PreferencesUI';
import { withPreferencesBase } from './usePreferences';

/** Communities to join. */
export const Interests = withPreferencesBase({
  title: 'personalize.communities.title',
  description: 'personalize.communities.description',
  load: getInterestGroups,
  save: saveInterestGroups,
  isSaving: isSavingInterests,
})(PreferencesUI);
