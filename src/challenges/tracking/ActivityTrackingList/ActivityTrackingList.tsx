/*
 * Draws the list of one day in two views: the entries with a button to the search, or the search
 * itself. State and actions come as props from the logic that wraps the component, and
 * `isSearching` picks the view. Choosing a unit or editing an entry leads through the logic to the
 * tracking modal, and the result comes back as new props. The button that finishes the day sits in
 * the header, outside both views.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { inSentence } from '@/i18n';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, Button, Text } from '@/ui';

import { ACTIVITY_STATUSES, ActivityList } from '../ActivityList';
import { ActivityListSearch } from '../ActivityListSearch';
import { useBatchHeader } from '../useBatchHeader';

import { WithActivityTrackingListBase } from './useActivityTrackingList';

/**
 * Taken from the logic's own type, so the two cannot drift apart: a field that is renamed there no
 * longer compiles here.
 */
type Props = ViewProps<typeof WithActivityTrackingListBase>;

/** What the day holds, and the way to the search. */
function DayEntries(props: Props) {
  // Pending entries and stored logs stay two lists, one above the other, because they are handled
  // differently. The true or false given to `showActivityTrackingModal` decides how a deletion in
  // the modal is carried out, so it has to fit the list it is used in. The text for an untracked
  // day appears only when both lists are empty.
  const { pendingActivities, storedLogs, activityTrackingLabel, isAnimated } = props;
  const i18n = useTranslator();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.invitation}>
        <Text style={styles.centred}>
          {i18n.t('activityTracking.search.description1')}{' '}
          <Text size="mdBold">{inSentence(activityTrackingLabel)}</Text>{' '}
          {i18n.t('activityTracking.search.description2')}
        </Text>
        <Button
          fullWidth
          size="medium"
          testID="activityTrackingList:id/add"
          label={activityTrackingLabel}
          onPress={props.focusCallback}
        />
      </View>
      {pendingActivities.length > 0 || storedLogs.length > 0 ? (
        <>
          <Text
            role="heading"
            size="smBold"
            style={[styles.heading, { backgroundColor: baseColors.grey85 }]}
          >
            {props.listTitle}
          </Text>
          <ActivityList
            activities={pendingActivities}
            status={ACTIVITY_STATUSES.pending}
            onItemClick={props.showActivityTrackingModal(true)}
            onItemDelete={props.removePendingActivity}
            isAnimated={isAnimated}
          />
          <ActivityList
            activities={storedLogs}
            onItemClick={props.showActivityTrackingModal(false)}
            onItemDelete={(log) => void props.deleteActivityData(log)}
            isAnimated={isAnimated}
          />
        </>
      ) : (
        <Text size="lgBold" color={baseColors.grey40} style={[styles.empty, styles.centred]}>
          {props.notTrackedText}
        </Text>
      )}
    </ScrollView>
  );
}

/** The entries of one day, to add to and to change. */
export const ActivityTrackingList = WithActivityTrackingListBase(
  function ActivityTrackingList(props) {
    const i18n = useTranslator();
    // The header is set from here on each render, so the button follows `isDoneVisible`: it is
    // gone during the search, where an entry is still being chosen.
    useBatchHeader(props.navigation, {
      title: props.title,
      buttonText: i18n.t('done'),
      isButtonVisible: props.isDoneVisible,
      onPress: props.addAndFinishActivity,
    });
    // Only one of the views is mounted at a time, so each search starts afresh. The search is
    // focused whenever it shows; the logic's prop `isFocusedInput` merely decides whether the list
    // opens with it. Its rows are units to add, not entries, hence the delete handler that does
    // nothing. The loading cover comes last, after whichever view is shown.
    return (
      <View style={styles.screen}>
        {props.isSearching ? (
          <ActivityListSearch
            activities={props.activities}
            searchKey={props.searchKey}
            onItemClick={props.addActivity}
            deleteActivityData={() => {}}
            isAnimated={props.isAnimated}
            isFocusedInput
            focusCallback={props.focusCallback}
            stopSearching={props.stopSearching}
            isInModal
          />
        ) : (
          <DayEntries {...props} />
        )}
        <BlockingLoading isLoading={props.isLoading} />
      </View>
    );
  },
);

/**
 * `flexGrow` lets the content fill the screen when the day has few entries and still scroll when
 * it has many.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
  invitation: { gap: spacing.s3, padding: commonPadding },
  centred: { textAlign: 'center' },
  heading: { paddingHorizontal: commonPadding, paddingVertical: spacing.s1 },
  empty: { padding: spacing.s7 },
});
