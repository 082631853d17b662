import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';
import { Avatar, Text } from '@/ui';

import { WithInvitationBase } from './useInvitation';

/** Who wants the member to come to an event or a community. */
export const Invitation = WithInvitationBase(function Invitation(props) {
  const { invitedBy, imageUrl, name, message, navigation, mainContainerStyle } = props;
  return (
    <View style={[styles.row, mainContainerStyle]}>
      <Avatar
        size="xlsmall"
        url={imageUrl}
        name={name}
        id={invitedBy.id}
        navigation={navigation}
        disablePress={!navigation}
      />
      <Text size="xsRegular" style={styles.message}>
        {message}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  message: { flex: 1 },
});
