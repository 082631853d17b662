import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Button, Icon, ScrollView, Text } from '@/ui';

import { QuestionHead } from '../QuestionHead';

import { WithChoiceQuestionBase } from './useChoiceQuestion';

const HELPER_ICON_SIZE = spacing.s4;
const APPLE_ICON = 'apple';

/** A question that one tap answers. */
export const ChoiceQuestion = WithChoiceQuestionBase(function ChoiceQuestion(props) {
  const { question, answer, disabledId, guidelinesLabel } = props;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      bounces={false}
      contentContainerStyle={styles.content}
    >
      <View style={styles.question}>
        <QuestionHead
          // By that name the general set has the maker's mark.
          icon={question.icon === APPLE_ICON ? 'apple-alt' : question.icon}
          text={question.text}
        />
        {guidelinesLabel ? (
          <Pressable
            accessibilityRole="button"
            hitSlop={spacing.s2}
            onPress={props.openGuidelines}
            style={styles.guidelines}
          >
            <Icon
              name="help-circle"
              type="light"
              size={HELPER_ICON_SIZE}
              color={baseColors.secondary}
            />
            <Text size="smMedium" color={baseColors.secondary}>
              {guidelinesLabel}
            </Text>
          </Pressable>
        ) : null}
      </View>
      {props.questionOptions.map(({ id, text }) => (
        <Button
          key={id}
          type={id === answer ? 'primary' : 'whiteOutline'}
          label={text}
          disabled={id === disabledId}
          onPress={props.onOptionClick(id)}
          accessibilityState={{ selected: id === answer, disabled: id === disabledId }}
        />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: commonPadding, paddingBottom: spacing.s7, gap: spacing.s2 },
  question: { minHeight: windowSize.height * 0.35, gap: spacing.s3 },
  guidelines: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.s0,
  },
});
