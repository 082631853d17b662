import { StyleSheet, View } from 'react-native';

import { components as settings, constants } from '@/settings';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, LoadingFailed, Text } from '@/ui';

import { USER_FRIENDS_ICON } from '../constants';

import { WithFindFriendBase } from './useFindFriend';

/** Calls on a member without friends and family to look for some. */
export const FindFriend = WithFindFriendBase(function FindFriend(props) {
  const { i18n, isShown, findFriends, navigation } = props;
  if (!isShown) return null;
  return (
    <View style={[styles.card, { backgroundColor: baseColors.white }]}>
      <Icon name={USER_FRIENDS_ICON} type="light" size={spacing.s11} />
      {props.hasFailed ? (
        <LoadingFailed onRetry={props.retry} />
      ) : (
        <>
          <Text style={styles.text}>{i18n.t('invitation.noFriendsAndFamilyAdded')}</Text>
          <Button
            isMedium
            label={i18n.t('invitation.findFriendsAndFamily')}
            onPress={findFriends}
            testID="findFriend:id/find"
          />
          <settings.PrivacySection
            slug={constants.PRIVACY_SLUGS.SEARCH_RESULTS}
            navigation={navigation}
            isDisclaimerOnly
            modalLightDesign
            hasPadding
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    minHeight: 180,
    padding: commonPadding,
    borderRadius: spacing.s1,
  },
  text: { textAlign: 'center' },
});
