import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, modalStyle, spacing } from '@/theme';
import { BlockingLoading, Button, Icon, Input, IOSKeyboardSpacer, RatingFaces, Text } from '@/ui';

import { HealthScoreFeedbackModalBase } from './useHealthScoreFeedbackModal';

type Props = ViewProps<typeof HealthScoreFeedbackModalBase>;

const WIDTH = 300;
const BADGE_SIZE = spacing.s12;
const COMMENT_HEIGHT = 120;

const Question = ({ text }: { text: string }) => (
  <Text size="lgMedium" style={styles.question}>
    {text}
  </Text>
);

const LastButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <View style={[styles.last, { borderColor: baseColors.grey80 }]}>
    <Button type="text" label={label} onPress={onPress} />
  </View>
);

function Steps({ i18n, chosenRating, ...props }: Props) {
  const texts = (name: string) => i18n.t(`healthScoreFeedbackModal.${name}`);
  if (props.isThankYouModalVisible) {
    return (
      <>
        <Question text={texts('thankYouModal')} />
        <LastButton label={i18n.t('close')} onPress={props.closeModal} />
      </>
    );
  }
  return (
    <>
      <Question text={texts('emojiSection')} />
      <RatingFaces rating={chosenRating} onChange={props.setChosenRating} />
      {chosenRating ? (
        <>
          <Question text={texts('commentSectionText')} />
          <Input
            autoFocus
            multiline
            value={props.userComment}
            placeholder={texts('commentSectionPlaceholder')}
            onChangeText={props.setNewUserComment}
            containerStyle={styles.comment}
            heightInputContainerStyle={{ height: COMMENT_HEIGHT }}
            testID="scoreFeedback:id/comment"
          />
          <LastButton label={i18n.t('submit')} onPress={props.submitForm} />
        </>
      ) : null}
    </>
  );
}

/** Asks how helpful the score is, then for a comment, then thanks. */
export const HealthScoreFeedbackModal = HealthScoreFeedbackModalBase(
  function HealthScoreFeedbackModal(props) {
    return (
      <View style={styles.screen}>
        <Pressable
          accessibilityLabel={props.i18n.t('close')}
          onPress={props.closeModal}
          style={StyleSheet.absoluteFill}
        />
        <View style={[modalStyle.bodyContainerNoPadding, styles.card]}>
          <View style={[styles.badge, { backgroundColor: baseColors.primary }]}>
            <Icon name="comment-dots" type="light" size={spacing.s7} color={baseColors.white} />
          </View>
          <Steps {...props} />
          <BlockingLoading isLoading={props.isLoading} />
        </View>
        <IOSKeyboardSpacer />
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '100%',
    maxWidth: WIDTH,
    alignItems: 'center',
    gap: spacing.s3,
    paddingTop: BADGE_SIZE / 2 + spacing.s3,
    paddingBottom: spacing.s4,
  },
  badge: {
    position: 'absolute',
    top: -BADGE_SIZE / 2,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  question: { textAlign: 'center', paddingHorizontal: spacing.s3 },
  comment: { alignSelf: 'stretch', marginHorizontal: spacing.s3, paddingBottom: 0 },
  last: { alignSelf: 'stretch', borderTopWidth: 1, marginBottom: -spacing.s4 },
});
