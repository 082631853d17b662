import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as invitations } from '@/people/invitations';
import { baseColors, commonPadding, listItemImageSize, spacing } from '@/theme';
import { ExploreItemMembers, ExploreItemTitle, Text, TouchableItem } from '@/ui';

import { WithCommunityItemBase } from './useCommunityItem';

/** A community as a row of a list. */
export const CommunityItem = memo(
  WithCommunityItemBase(function CommunityItem(props) {
    const { community, inviter, events } = props;
    if (!community) return null;
    return (
      <TouchableItem
        navigation={props.navigation}
        accessibilityTag={`communityRow/${community.id}`}
        onPressSingle={props.open}
        image={props.picture}
        imageWidth={listItemImageSize}
        imageHeight={listItemImageSize}
        hasShadow={false}
        separator
        headerComponent={
          inviter && (
            <invitations.Invitation
              invitedBy={inviter}
              type={props.invitationType}
              mainContainerStyle={styles.inviter}
            />
          )
        }
        mainContainerStyle={styles.item}
        innerContainerStyle={styles.row}
      >
        <View style={styles.texts}>
          <ExploreItemTitle text={community.name} />
          <ExploreItemMembers
            members={community.members}
            numParticipants={community.numMembers}
            isCommunity
          />
          {events ? (
            <Text size="xsRegular" color={baseColors.grey40} numberOfLines={1}>
              {events}
            </Text>
          ) : null}
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  item: { marginHorizontal: commonPadding, paddingVertical: spacing.s3 },
  inviter: { marginBottom: spacing.s2 },
  row: { flexDirection: 'row' },
  texts: { flex: 1, justifyContent: 'space-between' },
});
