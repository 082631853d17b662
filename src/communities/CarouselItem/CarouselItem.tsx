import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as invitations } from '@/people/invitations';
import { commonPadding, exploreImageHeight, exploreImageWidth, spacing } from '@/theme';
import { Button, ExploreItemMembers, ExploreItemTitle, TouchableItem } from '@/ui';

import { WithCarouselItemBase } from './useCarouselItem';

/** A community as a card. */
export const CarouselItem = memo(
  WithCarouselItemBase(function CarouselItem(props) {
    const { community, inviter, isInvitation, isJoining, navigation } = props;
    if (!community) return null;
    return (
      <TouchableItem
        navigation={navigation}
        accessibilityTag={`community/${community.id}`}
        onPressSingle={props.open}
        image={props.picture}
        imageWidth={exploreImageWidth}
        imageHeight={exploreImageHeight}
        hasShadow={false}
        headerComponent={
          inviter && (
            <invitations.Invitation
              invitedBy={inviter}
              type={props.invitationType}
              navigation={navigation}
              mainContainerStyle={styles.inviter}
            />
          )
        }
        mainContainerStyle={[styles.card, props.mainContainerStyle]}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            <ExploreItemTitle text={community.name} />
            <ExploreItemMembers
              members={community.members}
              numParticipants={community.numMembers}
              isCommunity
            />
          </View>
          {isInvitation && (
            <Button
              isSmall
              label={props.joinLabel}
              disabled={isJoining}
              onPress={props.accept}
              style={styles.join}
              testID={`community:id/join/${community.id}`}
            />
          )}
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  card: { width: exploreImageWidth, marginLeft: commonPadding },
  inviter: { marginBottom: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s2, marginTop: spacing.s2 },
  texts: { flex: 1 },
  join: { minWidth: 75 },
});
