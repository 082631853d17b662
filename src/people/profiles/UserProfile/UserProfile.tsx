/*
 * Draws a member's profile purely from the props that the hook in useUserProfile prepares, and
 * keeps no state itself. A failed load with nothing to show replaces the whole screen by a retry
 * view. Otherwise the header waits for `user`, while the member's events are mounted at once,
 * since they need only the id. The place keeps to one line unless the member is a colleague.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { components as events } from '@/events';
import { components as invitations } from '@/people/invitations';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, ListLoading, LoadingFailed, Text } from '@/ui';

import { WithUserProfileBase } from './useUserProfile';

/** Another member: who they are, whether they are a friend, and their events. */
export const UserProfile = WithUserProfileBase(function UserProfile(props) {
  const { id, navigation, user, name, joined, location, department, isColleague } = props;
  // `hasFailed` is set only while no copy of the member is held, so a failed refresh leaves an
  // already known profile on the screen.
  if (props.hasFailed) return <LoadingFailed onRetry={props.retry} />;
  return (
    <ScrollView
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    >
      {props.isLoading && <ListLoading />}
      {user && (
        <View style={styles.top}>
          <Avatar size="large" url={user.avatarURL} name={name} disablePress />
          <View style={styles.texts}>
            <Text role="heading" size="xlBold">
              {name}
            </Text>
            <Text size="smRegular" color={baseColors.grey40}>
              {joined}
            </Text>
            {location ? (
              <Text size="smRegular" numberOfLines={isColleague ? undefined : 1}>
                {location}
              </Text>
            ) : null}
            {department ? <Text size="smRegular">{department}</Text> : null}
            <invitations.FriendsAndFamily id={id} navigation={navigation} />
          </View>
        </View>
      )}
      <events.ProfileEvents userId={id} navigation={navigation} />
    </ScrollView>
  );
});

/**
 * `flex: 1` confines the texts to the width left beside the avatar, so long names wrap there.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: spacing.s3 },
  top: {
    flexDirection: 'row',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
    paddingBottom: spacing.s5,
  },
  texts: { flex: 1, gap: spacing.s0 },
});
