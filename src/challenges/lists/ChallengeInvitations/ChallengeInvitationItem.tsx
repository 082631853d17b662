import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { baseColors, commonPadding, exploreImageHeight, spacing, windowSize } from '@/theme';
import {
  Avatar,
  Button,
  ExploreItemDescription,
  ExploreItemMembers,
  ExploreItemMeta,
  ExploreItemTitle,
  Text,
  TouchableItem,
} from '@/ui';

import { toPlainText } from '../plainText';

import { WithChallengeInvitationItemBase } from './useChallengeInvitationItem';

const CARD_WIDTH = 280;

/** One colleague's invitation, with its two answers. */
export const ChallengeInvitationItem = memo(
  WithChallengeInvitationItemBase(function ChallengeInvitationItem(props) {
    const { challenge, invitation, isAccepting, isDeclining } = props;
    const { challengeImageURL } = challenge;
    const width = { width: props.singleItem ? windowSize.width - spacing.s7 : CARD_WIDTH };
    return (
      <TouchableItem
        navigation={props.navigation}
        accessibilityTag="ChallengeInvitationItem"
        onPressSingle={props.openDetails}
        hasShadow={false}
        image={challengeImageURL ? { uri: challengeImageURL } : false}
        imageHeight={exploreImageHeight}
        mainContainerStyle={[styles.card, width]}
        imageAreaStyle={styles.picture}
        headerComponent={
          <>
            <View style={styles.inviter}>
              <Avatar
                size="xlsmall"
                disablePress
                url={invitation.imageURL}
                name={props.inviterName}
              />
              <Text size="smMedium" numberOfLines={2} style={styles.invited}>
                {props.invitedText}
              </Text>
            </View>
            <View style={[styles.buttons, width]}>
              <Button
                isSmall
                type="outlined"
                label={props.declineText}
                disabled={isDeclining}
                isLoading={isDeclining}
                onPress={props.handleDecline}
                style={styles.button}
              />
              <Button
                isSmall
                label={props.acceptText}
                disabled={isAccepting}
                isLoading={isAccepting}
                onPress={props.accept}
                style={styles.button}
              />
            </View>
          </>
        }
      >
        <View style={styles.texts}>
          <ExploreItemMeta iconName="calendar-alt" text={props.startText} />
          <ExploreItemTitle text={challenge.challengeName} />
          <ExploreItemDescription text={toPlainText(challenge.challengeInstruction)} />
          <ExploreItemMembers
            members={challenge.challengeParticipants}
            numParticipants={props.numParticipants}
            isChallenge
          />
          <cards.BonusChallengeMark
            challengeId={challenge.challengeId}
            containerClassName={styles.bonus}
          />
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  card: { marginLeft: commonPadding, backgroundColor: baseColors.grey90 },
  inviter: { flexDirection: 'row', alignItems: 'center', minHeight: spacing.s9 },
  invited: { flex: 1, marginLeft: spacing.s1 },
  buttons: { flexDirection: 'row', gap: spacing.s1, marginVertical: spacing.s2 },
  button: { flex: 1, paddingHorizontal: spacing.s1 },
  picture: { marginRight: 0 },
  bonus: { marginTop: spacing.s1 },
  texts: { marginTop: spacing.s2 },
});
