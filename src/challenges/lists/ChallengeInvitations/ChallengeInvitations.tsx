import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Carousel } from '@/ui';

import { ChallengeInvitationItem } from './ChallengeInvitationItem';
import type { InvitationEntry } from './useChallengeInvitationItem';
import { WithChallengeInvitationsBase } from './useChallengeInvitations';

const SLOT = 300;

/** The challenges and teams that colleagues want the member in. */
export const ChallengeInvitations = WithChallengeInvitationsBase(
  function ChallengeInvitations(props) {
    const { navigation, invitationsArray, isMeant } = props;
    const singleItem = invitationsArray.length === 1;
    const renderItem = useCallback(
      (invitationItem: { item: InvitationEntry; index: number }) => (
        <ChallengeInvitationItem
          // A slide that takes the place of an answered one starts anew.
          key={invitationItem.item.invitation.invitationId}
          invitationItem={invitationItem}
          singleItem={singleItem}
          isMeant={isMeant}
          navigation={navigation}
        />
      ),
      [isMeant, navigation, singleItem],
    );
    return (
      <View style={styles.section}>
        <Carousel
          type="INVITES"
          title={props.title}
          items={invitationsArray}
          renderItem={renderItem}
          itemWidth={SLOT}
          mainContainerStyle={{ backgroundColor: baseColors.grey90 }}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({ section: { marginBottom: spacing.s1 } });
