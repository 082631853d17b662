/*
 * Shows one row in the list of likes. The hook looks the like up by its id and renames its fields
 * to those the avatar header takes, so the parent passes only an id and the navigation. An id that
 * the store doesn't know gives no user, and the row draws nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { baseColors } from '@/theme';
import { UserAvatarHeader } from '@/ui';

import { getLike } from '../selectors';
import type { Id } from '../types';

const WithLikeItemBase = withLogic(function useLikeItem({
  likeId,
}: {
  likeId: Id;
  navigation: AppNavigation;
}) {
  const like = useAppSelector((state) => getLike(state, likeId));
  const { department, location } = like ?? {};
  // Both parts are needed for the bar: 'Sales' and 'Oslo' give 'Sales | Oslo', while 'Oslo'
  // without a department stands alone.
  return {
    user: like && {
      userId: like.user_id,
      firstNameDisplay: like.firstname,
      lastNameDisplay: like.lastname,
      avatarURL: like.image_url,
    },
    subtitle: department && location ? `${department} | ${location}` : location || undefined,
  };
});

/** One of the people who like a post. */
export const LikeItem = memo(
  WithLikeItemBase(function LikeItem({ user, subtitle, navigation }) {
    if (!user) return null;
    return (
      <View style={[styles.row, { borderBottomColor: baseColors.grey85 }]}>
        <UserAvatarHeader
          user={user}
          subtitle={subtitle}
          isAvatarEnabled
          isCurrentUser={false}
          navigation={navigation}
        />
      </View>
    );
  }),
);

const styles = StyleSheet.create({ row: { paddingVertical: 2, borderBottomWidth: 2 } });
