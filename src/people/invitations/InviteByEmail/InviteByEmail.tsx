import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import {
  Button,
  FixedHeader,
  Icon,
  Input,
  List,
  ListItem,
  ListLoading,
  LoadingFailed,
  Text,
  useFixedHeader,
} from '@/ui';

import { PlatformUserItem } from '../PlatformUserItem';
import type { PlatformInvitation } from '../types';

import { getIconName, WithInviteByEmailBase } from './useInviteByEmail';

const keyExtractor = ({ id }: PlatformInvitation) => String(id);

const renderItem = ({ item }: { item: PlatformInvitation }) => (
  <ListItem
    title={item.inviteeEmail}
    bottomDivider
    rightIcon={<Icon name={getIconName(item)} type="light" size={spacing.s5} />}
  />
);

/** Invites somebody by their address, and lists those who were invited so. */
export const InviteByEmail = WithInviteByEmailBase(function InviteByEmail(props) {
  const { i18n, navigation, userByEmail, isLoading } = props;
  const header = useFixedHeader();
  return (
    <List
      data={isLoading ? [] : props.platformInvitations}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      automaticallyAdjustKeyboardInsets
      onScroll={header.onScroll}
      ListHeaderComponent={
        <>
          <View style={[styles.form, { borderBottomColor: baseColors.grey80 }]}>
            <FixedHeader title={props.title} navigation={navigation} onRef={header.onRef} />
            <Input
              testID="inviteByEmail:id/email"
              name={i18n.t('enterEmail')}
              value={props.email}
              onChangeText={props.onChangeEmail}
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
            />
            {userByEmail === undefined ? (
              <Button
                label={i18n.t('invitation.sendInvitation')}
                disabled={!props.isEnabled}
                isLoading={props.isSending}
                onPress={props.onInvite}
              />
            ) : (
              <View style={styles.found}>
                <Text size="mdMedium" style={styles.inset}>
                  {i18n.t('invitation.foundByEmail')}
                </Text>
                <PlatformUserItem
                  userId={userByEmail}
                  isSuggestedUser
                  hasBorder={false}
                  navigation={navigation}
                />
              </View>
            )}
          </View>
          <Text role="heading" size="lgMedium" style={styles.heading}>
            {i18n.t('invitation.sentInvitations')}
          </Text>
        </>
      }
      ListEmptyComponent={
        isLoading ? (
          <ListLoading />
        ) : props.hasFailed ? (
          <LoadingFailed onRetry={props.retry} />
        ) : (
          <Text color={baseColors.grey40} style={styles.inset}>
            {i18n.t('invitation.youHaveNoSentInvitations')}
          </Text>
        )
      }
      style={{ backgroundColor: baseColors.white }}
    />
  );
});

const styles = StyleSheet.create({
  form: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5, borderBottomWidth: 1 },
  // The row has the page's margin itself.
  found: { marginHorizontal: -commonPadding },
  inset: { paddingHorizontal: commonPadding },
  heading: { padding: commonPadding, paddingTop: spacing.s5 },
});
