import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { components as invitations } from '@/people/invitations';
import { baseColors, commonPadding, exploreImageHeight, exploreImageWidth, spacing } from '@/theme';
import { ExploreItemMembers, ExploreItemMeta, ExploreItemTitle, Icon, TouchableItem } from '@/ui';

import { EventBonus } from '../EventBonus';

import { WithEventListItemBase } from './useEventCarouselItem';

/** An event as a card. */
export const EventCarouselItem = memo(
  WithEventListItemBase(function EventCarouselItem(props) {
    const { item, isInvitation = false, invitedBy, navigation } = props;
    return (
      <TouchableItem
        navigation={navigation}
        accessibilityTag={`event/${item.eventId}`}
        onPressSingle={props.open}
        image={props.picture}
        imageWidth={exploreImageWidth}
        imageHeight={exploreImageHeight}
        hasShadow={false}
        isFadedImage={Boolean(item.isInvitation)}
        headerComponent={
          isInvitation && invitedBy ? (
            <invitations.Invitation
              invitedBy={invitedBy}
              type={t('createEntity.type.event')}
              mainContainerStyle={styles.inviter}
            />
          ) : undefined
        }
        mainContainerStyle={styles.card}
      >
        <View style={styles.texts}>
          <ExploreItemMeta iconName="calendar-alt" text={props.fullEventDate} />
          <ExploreItemTitle text={item.eventName} />
          <View style={styles.people}>
            <View style={styles.members}>
              <ExploreItemMembers
                members={item.eventAttendees}
                numParticipants={item.numEventAttendees}
                isEvent
              />
            </View>
            {props.isAttendedEvent && (
              <Icon
                name="check-circle"
                type="light"
                size={spacing.s4}
                color={baseColors.secondary}
              />
            )}
          </View>
          <EventBonus eventId={item.eventId} navigation={navigation} />
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  card: { width: exploreImageWidth, marginLeft: commonPadding },
  inviter: { marginBottom: spacing.s2 },
  texts: { marginTop: spacing.s2 },
  people: { flexDirection: 'row', alignItems: 'center' },
  members: { flex: 1 },
});
