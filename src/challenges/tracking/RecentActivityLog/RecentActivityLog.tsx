import { Animated, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import {
  CalculatingCircles,
  ListLoading,
  SkeletonContent,
  SkeletonRect,
  Text,
  ViewAdditional,
} from '@/ui';

import { NoActivities } from '../NoActivities';

import { DayGroups } from './DayGroups';
import { WithRecentActivityLogBase } from './useRecentActivityLog';

type Props = ViewProps<typeof WithRecentActivityLogBase>;

const WIDTH = windowSize.width - 2 * commonPadding;
const BAR_DISTANCE = 28;

const Logs = (props: Props) => (
  <DayGroups
    groups={props.logsByDay}
    navigation={props.navigation}
    hasDeviceIcons={!props.isDevice}
    isNew={props.isNew}
  />
);

function TitleRow(props: Props) {
  const i18n = useTranslator();
  return (
    <View style={[styles.titleRow, props.score && styles.lower]}>
      <Text role="heading" size="lgBold" style={styles.title}>
        {props.title}
      </Text>
      {props.hasAnyLogs && !props.isDevice && (
        <ViewAdditional text={i18n.t('viewAllButton')} onPress={props.openActivityLog} />
      )}
    </View>
  );
}

/** The member's own recent activities. */
function OwnActivities(props: Props) {
  const i18n = useTranslator();
  if (props.isLoadingActivityLogs) return <ListLoading />;
  return (
    <>
      <TitleRow {...props} />
      {props.hasAnyLogs ? (
        <Logs {...props} />
      ) : (
        <NoActivities
          title={i18n.t('no_tracked_activities')}
          buttonText={i18n.t('track_activity')}
          onPress={props.onTrackActivity}
        />
      )}
    </>
  );
}

function Syncing() {
  const i18n = useTranslator();
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice}>
      <CalculatingCircles />
      <Text style={styles.centred}>{i18n.t('recentActivityLog.convertingActivityPoints')}</Text>
      <Text size="smRegular" color={baseColors.grey40} style={styles.centred}>
        {i18n.t('recentActivityLog.activityMinuteOrTwo')}
      </Text>
    </View>
  );
}

const Placeholder = () => (
  <View style={styles.placeholder}>
    <SkeletonContent width={WIDTH} height={spacing.s17}>
      <SkeletonRect width={WIDTH} height={spacing.s3} />
      <SkeletonRect y={BAR_DISTANCE} width={WIDTH} height={spacing.s3} />
      <SkeletonRect y={2 * BAR_DISTANCE} width={WIDTH * 0.66} height={spacing.s3} />
    </SkeletonContent>
  </View>
);

/** What the device has synced. */
function DeviceActivities(props: Props) {
  const i18n = useTranslator();
  if (props.isSyncingDevice) return <Syncing />;
  if (props.isLoadingActivityLogs) return <Placeholder />;
  return (
    <>
      {props.isNothingNew && (
        <Animated.View
          accessibilityLiveRegion="polite"
          style={[styles.notice, { opacity: props.newsOpacity }]}
        >
          <Text size="smRegular" color={baseColors.grey40} style={styles.centred}>
            {i18n.t('recentActivityLog.noNewActivities')}
          </Text>
        </Animated.View>
      )}
      {props.hasAnyLogs ? (
        <Logs {...props} />
      ) : (
        <Text color={baseColors.grey40} style={[styles.notice, styles.centred]}>
          {props.noDeviceActivities}
        </Text>
      )}
    </>
  );
}

/** The latest entries of the activity log by day: the member's own, or those of one app or device. */
export const RecentActivityLog = WithRecentActivityLogBase(function RecentActivityLog(props) {
  return props.isDevice ? (
    <View>
      <TitleRow {...props} />
      <DeviceActivities {...props} />
    </View>
  ) : (
    <View>
      <OwnActivities {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s3,
  },
  lower: { marginTop: spacing.s5 },
  title: { flexShrink: 1 },
  notice: { gap: spacing.s2, padding: commonPadding },
  centred: { textAlign: 'center' },
  placeholder: { paddingHorizontal: commonPadding },
});
