import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Icon, ListItem, Swipeout } from '@/ui';

import { SlideIn } from './SlideIn';
import { WithActivityTrackItemBase } from './useActivityTrackItem';

type Props = ViewProps<typeof WithActivityTrackItemBase>;

function Unit(props: Props) {
  const { activity, noPlusIcon, iconName, iconColor, isCommonPadding } = props;
  const { activityName, unitName = '', activityNameSearch, unitNameSearch } = activity;
  return (
    <ListItem
      title={
        <ListItem.Title style={styles.title}>
          {activityNameSearch ?? activityName}
          {' ('}
          {unitNameSearch ?? unitName}
          {')'}
        </ListItem.Title>
      }
      subtitle={props.subtitle}
      onPress={props.openTracker}
      underlayColor="transparent"
      containerStyle={isCommonPadding ? styles.padded : styles.unit}
      hideChevron={noPlusIcon}
      rightIcon={
        noPlusIcon ? undefined : (
          <Icon
            name={iconName}
            type="light"
            size={spacing.s5}
            color={iconColor}
            accessibilityLabel={props.iconLabel}
            testID={`plusIcon:id/${activityName}`}
          />
        )
      }
    />
  );
}

const DeviceEntry = ({ titleTracked, subtitleTracked }: Props) => (
  <ListItem
    title={titleTracked}
    label={<Icon name="watch" type="light" size={spacing.s4} color={baseColors.primary} />}
    subtitle={subtitleTracked}
    hideChevron
  />
);

const PendingTitle = ({ titleTracked, colorTracked }: Props) => (
  <View style={styles.pending}>
    <View style={[styles.dot, { backgroundColor: baseColors.secondary }]} />
    <ListItem.Title style={[styles.title, { color: colorTracked }]}>{titleTracked}</ListItem.Title>
  </View>
);

function Entry(props: Props) {
  const { activity, isPending, onDelete } = props;
  return (
    <SlideIn isOn={props.hasAnimation} mark={activity.quantity}>
      <Swipeout
        autoClose
        disabled={!isPending}
        buttonWidth={windowSize.width / 4}
        backgroundColor={baseColors.white}
        right={[
          {
            backgroundColor: baseColors.danger,
            onPress: () => onDelete?.(activity),
            component: (
              <Icon
                name="trash"
                type="light"
                size={spacing.s5}
                color={baseColors.white}
                accessibilityLabel={props.deleteLabel}
                style={styles.centered}
              />
            ),
          },
        ]}
      >
        <ListItem
          title={isPending ? <PendingTitle {...props} /> : props.titleTracked}
          titleStyle={{ color: props.colorTracked }}
          subtitle={props.subtitleTracked}
          onPress={props.openTracker}
          containerStyle={{ backgroundColor: baseColors.white }}
          hideChevron
        />
      </Swipeout>
    </SlideIn>
  );
}

/** One row: an activity to choose, or an entry with its quantity. */
export const ActivityTrackItem = memo(
  WithActivityTrackItemBase(function ActivityTrackItem(props) {
    const { activity, isEntry, isAuto } = props;
    if (activity.hidden) return null;
    if (isEntry) return isAuto ? <DeviceEntry {...props} /> : <Entry {...props} />;
    return activity.activityName ? <Unit {...props} /> : null;
  }),
);

const DOT = 6;

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  unit: { paddingHorizontal: 0, paddingVertical: spacing.s2 },
  padded: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  pending: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  centered: { textAlign: 'center' },
});
