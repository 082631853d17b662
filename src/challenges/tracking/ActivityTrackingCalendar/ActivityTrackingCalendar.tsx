import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, ClosableInfoSection, Text } from '@/ui';

import { ACTIVITY_STATUSES, ActivityList } from '../ActivityList';
import { useBatchHeader } from '../useBatchHeader';

import { Dot, DOT_TEXTS, DOT_TYPES } from './CalendarDay';
import { Months } from './Months';
import { WithActivityTrackingCalendarBase } from './useActivityTrackingCalendar';

function Legend() {
  const i18n = useTranslator();
  return (
    <View style={styles.legend}>
      {Object.values(DOT_TYPES).map((type) => (
        <View key={type} style={styles.dotRow}>
          <Dot type={type} />
          <Text size="xsRegular" color={baseColors.grey20} style={styles.dotText}>
            {i18n.t(DOT_TEXTS[type])}
          </Text>
        </View>
      ))}
    </View>
  );
}

const Heading = ({ children }: { children: ReactNode }) => (
  <Text
    role="heading"
    size="smBold"
    style={[styles.heading, { backgroundColor: baseColors.grey85 }]}
  >
    {children}
  </Text>
);

/** The last four months, in which the member adds and changes the entries of many days and sends them together. */
export const ActivityTrackingCalendar = WithActivityTrackingCalendarBase(
  function ActivityTrackingCalendar(props) {
    const { pendingActivities, activityLogs, isAnimated, showActivityTrackingModal } = props;
    const i18n = useTranslator();
    useBatchHeader(props.navigation, {
      title: props.title,
      buttonText: i18n.t('next'),
      isButtonVisible: props.isChangesPresent,
      onPress: props.submitActivities,
    });
    const hasEntries = pendingActivities.length > 0 || activityLogs.length > 0;
    return (
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          {!props.isHiddenActivityInformationText && (
            <ClosableInfoSection
              text={i18n.t('activity_tracker_instruction_header')}
              onClose={props.onHideActivityInformationText}
              style={styles.info}
            />
          )}
          <Months {...props} />
          <Legend />
          {pendingActivities.length > 0 && (
            <>
              <Heading>{i18n.t('activityTracking.addedPending')}</Heading>
              <ActivityList
                activities={pendingActivities}
                status={ACTIVITY_STATUSES.pending}
                onItemClick={showActivityTrackingModal(true)}
                onItemDelete={props.removePendingActivity}
                isAnimated={isAnimated}
              />
            </>
          )}
          {activityLogs.length > 0 && (
            <>
              <Heading>{i18n.t('recently_tracked_activities')}</Heading>
              <ActivityList
                activities={activityLogs}
                onItemClick={showActivityTrackingModal(false)}
                onItemDelete={(log) => void props.deleteActivityData(log)}
                isAnimated={isAnimated}
              />
            </>
          )}
          {!hasEntries && (
            <Text color={baseColors.grey40} style={styles.empty}>
              {i18n.t('havent_tracked_in_a_while')}
            </Text>
          )}
        </ScrollView>
        <BlockingLoading isLoading={props.isLoading} />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
  info: { marginHorizontal: commonPadding },
  legend: { gap: spacing.s0, paddingHorizontal: commonPadding, paddingBottom: spacing.s3 },
  dotRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  dotText: { flexShrink: 1 },
  heading: { paddingHorizontal: commonPadding, paddingVertical: spacing.s1 },
  empty: { textAlign: 'center', padding: spacing.s5 },
});
