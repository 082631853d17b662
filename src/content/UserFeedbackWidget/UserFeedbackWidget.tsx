import { Pressable, StyleSheet, View } from 'react-native';

import { getAttributes } from '@/core/utils/accessibilityHelper';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, Input, Text } from '@/ui';

import { UserFeedbackWidgetBase } from './useUserFeedbackWidget';

const FACES = [
  { rating: '1', name: 'Frowning Face', icon: 'smiley-sad' },
  { rating: '3', name: 'Neutral Face', icon: 'smiley-meh' },
  { rating: '5', name: 'Grinning Face', icon: 'smiley' },
];
const FACE_SIZE = spacing.s10;
const RING = spacing.s0 - 1;

/** The rating at the end of an item. */
export const UserFeedbackWidget = UserFeedbackWidgetBase(function UserFeedbackWidget(props) {
  const { chosenRating, isThankYouSectionVisible: isThanked } = props;
  return (
    <View style={[styles.box, { backgroundColor: baseColors.grey90 }]}>
      <Text color={baseColors.grey40} style={styles.title}>
        {isThanked ? props.thankYouText : props.titleQuestionText}
      </Text>
      {!isThanked && (
        <View style={styles.faces}>
          {FACES.map(({ rating, name, icon }) => (
            <Pressable
              key={rating}
              {...getAttributes('', name, 'button', true)}
              accessibilityState={{ selected: rating === chosenRating }}
              onPress={() => props.setChosenRating(rating)}
              style={[
                styles.face,
                { borderColor: rating === chosenRating ? baseColors.secondary : 'transparent' },
              ]}
            >
              <Icon name={icon} type="solid" size={FACE_SIZE - 2 * RING} color={baseColors.gold} />
            </Pressable>
          ))}
        </View>
      )}
      {!isThanked && chosenRating ? (
        <View onLayout={props.onGrow} style={styles.comment}>
          <Input
            multiline
            autoFocus={false}
            placeholder={props.commentSectionLabel}
            value={props.userComment}
            onChangeText={props.setNewUserComment}
            testID="library:id/comment"
          />
          <Button
            fullWidth
            isMedium
            label={props.submitBtnText}
            isLoading={props.isSending}
            onPress={props.submitForm}
          />
        </View>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: spacing.s2,
    margin: commonPadding,
    padding: commonPadding,
    borderRadius: spacing.s1,
  },
  title: { textAlign: 'center' },
  faces: { flexDirection: 'row', gap: spacing.s1 },
  face: { borderWidth: RING, borderRadius: FACE_SIZE },
  comment: { alignSelf: 'stretch', gap: spacing.s2 },
});
