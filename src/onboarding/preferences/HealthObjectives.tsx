/*
 * Sets up the page of health objectives from the shared preferences logic and adds analytics to
 * its save. `logChoice` runs before the save is sent, so a choice whose save then fails is logged
 * too.
 */
import type { AppThunk } from '@/core/state';
import { tracker } from '@/core/tracker';

import { getHealthObjectives, saveHealthObjectives } from '../actions';
import { FIREBASE_NAMES } from '../constants';
import { getStartTime, isSavingObjectives } from '../selectors';
import { getDwellTime } from '../services';
import type { PreferenceOption } from '../types';

import { PreferencesUI } from './PreferencesUI';
import { withPreferencesBase } from './usePreferences';

/** The last of the lists: the analytics learn how long they took. */
const logChoice =
  (selected: PreferenceOption[]): AppThunk =>
  (_dispatch, getState) => {
    // The ids go out as one text: options 1 and 3 become '1,3'.
    const IDs = selected.map(({ id }) => id).join(',');
    tracker.logEvent('Onboarding_Objectives_Selection', { IDs });
    // Counted from the start time that the store keeps under the `personalize` name.
    const time = getDwellTime(getStartTime(getState(), FIREBASE_NAMES.personalize));
    tracker.logEvent('Onboarding_Personalize_DwellTime', { time });
  };

/** What the member wants to begin or to keep up. */
export const HealthObjectives = withPreferencesBase({
  title: 'personalize.objectives.title',
  description: 'personalize.objectives.description',
  load: getHealthObjectives,
  save: saveHealthObjectives,
  isSaving: isSavingObjectives,
  onSave: logChoice,
})(PreferencesUI);
