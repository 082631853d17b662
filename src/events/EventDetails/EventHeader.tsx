/*
 * Draws the top of an event page from values the logic wrapper has prepared, from the date box and
 * the name down to the reward. Parts without data are left out whole, so the gap between rows
 * leaves no holes. It also mounts the fixed header, which passes its handle and its scroll state
 * on to the page through onRef and changeNavigationStyle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, FixedHeader, Icon, MembersStrip, Text } from '@/ui';

import { EventBonus } from '../EventBonus';

import { WithEventHeaderBase } from './useEventHeader';

/** The title goes into the bar as it passes under it, below the picture. */
const TITLE_OFFSET = -160;

/**
 * The texts share a box that takes the width left by the icon, so a long one wraps beside the icon
 * and not under it.
 */
const Line = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon
      name={icon}
      type="light"
      size={spacing.s3}
      color={baseColors.grey40}
      style={styles.icon}
    />
    <View style={styles.texts}>{children}</View>
  </View>
);

/** What an event is, who attends it, when and where; and the way in. */
export const EventHeader = WithEventHeaderBase(function EventHeader(props) {
  // The item is an empty object while the event isn't in the store, so any of its fields can be
  // undefined.
  const { item, navigation, attendees, isJoiningEvent } = props;
  const { eventName, eventLocation, eventAddress } = item;
  // The dot belongs to the owner's text and goes with it when that is empty. The attendees are
  // tested with a comparison, as a bare length of 0 would be drawn outside a Text. An address is
  // grey only below a location; alone it keeps the usual text colour. The reward looks the event
  // up by id, so the page's own id is used if the item has none.
  return (
    <View style={styles.header}>
      <FixedHeader
        title={eventName}
        navigation={navigation}
        isComponent
        offsetBottom={TITLE_OFFSET}
        onRef={props.onRef}
        stateChanged={props.changeNavigationStyle}
      />
      <View style={styles.title}>
        <View style={[styles.date, { borderColor: baseColors.grey70 }]}>
          <Text size="xsMedium" color={baseColors.secondary}>
            {props.month}
          </Text>
          <Text size="lgBold">{props.day}</Text>
        </View>
        <View style={styles.texts}>
          <Text role="heading" size="lgBold" numberOfLines={1}>
            {eventName}
          </Text>
          <View style={styles.owner}>
            {props.createdByText ? (
              <>
                <Text size="smRegular" color={baseColors.grey40} style={styles.name}>
                  {props.createdByText}
                </Text>
                <Icon name="circle" type="solid" size={spacing.s0} color={baseColors.grey40} />
              </>
            ) : null}
            <Text size="smRegular" color={baseColors.grey40}>
              {props.eventType}
            </Text>
          </View>
        </View>
      </View>
      {props.canJoin && (
        <Button
          size={Button.SIZES.medium}
          type={isJoiningEvent ? 'processing' : 'primary'}
          label={props.joinLabel}
          onPress={props.joinEvent}
          testID="event:id/join"
        />
      )}
      {attendees.length > 0 && (
        <MembersStrip
          members={attendees}
          sizeAvatar="small"
          onPress={props.openMembers}
          text={props.numMembersText}
          invitedByText={props.invitedByText}
        />
      )}
      <Line icon="calendar-alt">
        <Text>{props.eventStartEndString}</Text>
      </Line>
      {eventLocation || eventAddress ? (
        <Line icon="location-arrow">
          {eventLocation ? <Text>{eventLocation}</Text> : null}
          {eventAddress ? (
            <Text color={eventLocation ? baseColors.grey40 : undefined}>{eventAddress}</Text>
          ) : null}
        </Line>
      ) : null}
      <EventBonus eventId={item.eventId ?? props.itemId} showInfoButton navigation={navigation} />
    </View>
  );
});

/**
 * The owner row can wrap, which moves the kind of event to a second line after a long name;
 * flexShrink keeps a name wider than the row inside it.
 */
const styles = StyleSheet.create({
  header: { gap: spacing.s3, padding: commonPadding, paddingBottom: 0 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  date: {
    minWidth: spacing.s9,
    alignItems: 'center',
    paddingVertical: spacing.s0,
    paddingHorizontal: spacing.s1,
    borderWidth: 1,
    borderRadius: spacing.s1,
  },
  texts: { flex: 1 },
  owner: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s1 },
  name: { flexShrink: 1 },
  line: { flexDirection: 'row', gap: spacing.s2 },
  icon: { marginTop: spacing.s0 },
});
