/*
 * Draws one challenge as a touchable row, its picture beside its texts. The wrapped hook adds the
 * date line, its icon and the press handler to the caller's own props, so both arrive here in one
 * object. An ended challenge is cut down to its date and title beside a dimmed picture; the
 * instruction, members and bonus mark go together. Because of memo, a row whose props are
 * unchanged is not drawn again when its list is.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { commonPadding, listItemImageSize, spacing } from '@/theme';
import {
  ExploreItemDescription,
  ExploreItemMembers,
  ExploreItemMeta,
  ExploreItemTitle,
  TouchableItem,
} from '@/ui';

import { ChallengeImage } from '../ChallengeImage';
import { toPlainText } from '../plainText';

import { WithChallengeListItemBase } from './useChallengeListItem';

/** A challenge as a row of a list. */
export const ChallengeListItem = memo(
  WithChallengeListItemBase(function ChallengeListItem(props) {
    const { challenge, navigation, showParticipants = true } = props;
    // A missing or empty URL becomes an undefined image further down, never an object with an
    // empty uri; ChallengeImage then has just the id to go by.
    const { challengeId, challengeImageURL } = challenge;
    // Folds a missing flag or a 0 into false, so that the conditions and style arrays below work
    // with a plain boolean.
    const isEnded = Boolean(challenge.isEnded);
    return (
      <TouchableItem
        navigation={navigation}
        accessibilityTag="ChallengeListItem"
        onPressSingle={props.openDetails}
        hasShadow={false}
        separator
        image={false}
        imageWidth={listItemImageSize}
        imageHeight={listItemImageSize}
        imageAreaStyle={isEnded ? styles.dimmed : undefined}
        imageInnerComponent={
          <ChallengeImage
            challengeId={challengeId}
            image={challengeImageURL ? { uri: challengeImageURL } : undefined}
            imageStyle={styles.image}
            imageHeight={listItemImageSize}
          />
        }
        mainContainerStyle={styles.item}
        innerContainerStyle={[styles.row, isEnded && styles.ended, props.innerContainerStyle]}
      >
        <View style={[styles.texts, props.innerCardStyle]}>
          <ExploreItemMeta iconName={props.challengeIconName} text={props.challengeDateText} />
          <ExploreItemTitle text={challenge.challengeName} />
          {!isEnded && (
            <>
              <ExploreItemDescription text={toPlainText(challenge.challengeInstruction)} />
              {showParticipants && (
                <ExploreItemMembers
                  members={challenge.participants}
                  numParticipants={challenge.numChallengeParticipants}
                  isChallenge
                />
              )}
              <cards.BonusChallengeMark
                challengeId={challengeId}
                isSmallerSize
                containerClassName={styles.bonus}
              />
            </>
          )}
        </View>
      </TouchableItem>
    );
  }),
);

/**
 * In the style array ended comes after row and wins where both set a value: alignment goes from
 * flex-start to center and the bottom padding from s3 to s4, while the direction stays row.
 */
const styles = StyleSheet.create({
  item: { marginHorizontal: commonPadding, paddingTop: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingBottom: spacing.s3 },
  ended: { alignItems: 'center', paddingBottom: spacing.s4 },
  bonus: { marginTop: spacing.s1 },
  texts: { flex: 1 },
  image: { borderRadius: spacing.s1 },
  dimmed: { opacity: 0.5 },
});
