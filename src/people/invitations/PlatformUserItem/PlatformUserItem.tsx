/*
 * Draws one row for a person: avatar, name, a line of description, and an icon that adds or
 * removes them. The wrapped hook looks the record up by id and adds what it works out to the
 * props, so this component holds no state and decides nothing about invitations. While a request
 * for this row runs, a spinner stands in for the icon, which also keeps it from being pressed
 * again.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { components as tours } from '@/tours';
import { Avatar, Icon, Text } from '@/ui';

import { WithPlatformUserItemBase } from './usePlatformUserItem';

/** Somebody who could be, or is, one of the member's friends and family. */
export const PlatformUserItem = memo(
  WithPlatformUserItemBase(function PlatformUserItem(props) {
    // The border is on unless the caller passes false. A missing profileId, as with an invitee who
    // has no user id, turns off the press on the avatar.
    const { userId, name, description, profileId, navigation, hasBorder = true } = props;
    // With no record under the id the hook still returns a full set of props, built from an empty
    // person, so this check has to come before anything is drawn.
    if (!props.isHeld) return null;
    return (
      <View
        style={[styles.row, hasBorder && [styles.border, { borderBottomColor: baseColors.grey80 }]]}
      >
        <Avatar
          url={props.imageUrl}
          name={name}
          id={profileId}
          navigation={navigation}
          disablePress={!profileId}
        />
        <View style={styles.texts}>
          <Text size="mdMedium" numberOfLines={1}>
            {name}
          </Text>
          {description ? (
            <View style={styles.description}>
              {props.isSameCompany && (
                <Icon name="briefcase" type="light" size={spacing.s3} color={baseColors.grey40} />
              )}
              <Text
                size="smRegular"
                color={baseColors.grey40}
                numberOfLines={1}
                style={styles.shrinking}
              >
                {description}
              </Text>
            </View>
          ) : null}
        </View>
        {props.isLoading ? (
          <ActivityIndicator size="small" color={baseColors.secondary} style={styles.action} />
        ) : (
          <View
            ref={props.hasIconRef ? tours.FriendsAndFamilyTour.fill.addedFriend : undefined}
            collapsable={false}
          >
            <Icon
              testID={`platformUser:id/${userId}`}
              {...props.iconProps}
              type="light"
              size={spacing.s5}
              accessibilityLabel={`${props.iconLabel}: ${name}`}
              onPress={props.onPressIcon}
              containerStyle={styles.action}
            />
          </View>
        )}
      </View>
    );
  }),
);

/**
 * The spinner and the icon share the action size, so the row keeps its layout when one replaces
 * the other. minWidth 0 and flexShrink let long texts be cut to one line instead of pushing the
 * icon out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: spacing.s12,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s2,
  },
  border: { borderBottomWidth: 1 },
  texts: { flex: 1, minWidth: 0 },
  description: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
  shrinking: { flexShrink: 1 },
  action: { width: spacing.s7, height: spacing.s7, alignItems: 'center', justifyContent: 'center' },
});
