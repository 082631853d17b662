import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Input, RatingFaces, Text } from '@/ui';

import { UserFeedbackWidgetBase } from './useUserFeedbackWidget';

/** The rating at the end of an item. */
export const UserFeedbackWidget = UserFeedbackWidgetBase(function UserFeedbackWidget(props) {
  const { chosenRating, isThankYouSectionVisible: isThanked } = props;
  return (
    <View style={[styles.box, { backgroundColor: baseColors.grey90 }]}>
      <Text color={baseColors.grey40} style={styles.title}>
        {isThanked ? props.thankYouText : props.titleQuestionText}
      </Text>
      {!isThanked && <RatingFaces rating={chosenRating} onChange={props.setChosenRating} />}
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
  comment: { alignSelf: 'stretch', gap: spacing.s2 },
});
