/*
 * Prepares what the calendar hands to two other screens. For the list of a day it only builds the
 * parameters, and the caller adds the callback and navigates; the explainer is opened from here.
 * Neither function changes the batch or the store.
 */
import { DATE_FORMATS } from '@/core/constants';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import {
  constants,
  services,
  type ActivityUnit,
  type DateText,
  type TrackingBatch,
} from '@/challenges/model';
import type { Translator } from '@/i18n';
import { baseColors } from '@/theme';
import { Text, type InfoModalParams } from '@/ui';

/** What the list of one day starts with. */
export function getTrackActivitiesListProps(
  date: DateText,
  batch: TrackingBatch,
  activities: ActivityUnit[],
  i18n: Translator,
) {
  // The calendar's batch spans several days, while the list works on one. With entries on March 2
  // and March 3, the list for March 2 gets the first alone, and the other stays behind in the
  // calendar's batch.
  const ofDay = (entries: TrackingBatch['pendingActivities']) =>
    entries.filter((entry) => entry.date === date);
  return {
    title: i18n.t('tracking_for_date', {
      date: services.helper.formatDay(date, DATE_FORMATS.monthFullDay),
    }),
    activities,
    fromSingleActivityGoal: true,
    pendingActivities: ofDay(batch.pendingActivities),
    changedActivities: ofDay(batch.changedActivities),
    deletedActivities: ofDay(batch.deletedActivities),
    selectedDate: date,
    searchKey: constants.ACTIVITIES_SEARCH_KEYS,
  };
}

/** Tells the member, once, that the entries of all days are sent together. */
export function showFirstActivityTrackModal(navigation: AppNavigation, i18n: Translator): void {
  // Nothing here remembers that the explainer was shown: the caller checks that and records it
  // before the call.
  const params: InfoModalParams = {
    title: i18n.t('activityTracking.activityTracking'),
    buttonTitle: i18n.t('got_it'),
    iconName: 'question',
    iconBackgroundColor: baseColors.danger,
    // The sentence is put together from three translations, so that the word for "next" can stand
    // out in the middle.
    renderText: () => (
      <Text style={{ textAlign: 'center' }}>
        {i18n.t('activityTracking.firstActivityModal.description1')}{' '}
        <Text size="mdMedium">{i18n.t('next')}</Text>{' '}
        {i18n.t('activityTracking.firstActivityModal.description2')}
      </Text>
    ),
  };
  navigateFrom(navigation, ROUTES.infoModal(), { ...params });
}
