/*
 * Draws the message form, while its texts, checks and sending come in as props from the logic in
 * useFeedback. The submit button isn't part of the page: an effect places it through the
 * navigation, and a press comes back to the logic from there. The text lives in the logic too, so
 * each keystroke passes through onChange and returns as feedbackText.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ALERT_TIMEOUT } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { baseColors, commonPadding, elements, layoutStyle, spacing } from '@/theme';
import { BlockingLoading, Input, renderTextButton, ScrollView, Text } from '@/ui';

import { INPUT_MAX_LENGTH } from '../../constants';

import { WithFeedbackBase } from './useFeedback';

/** A message to the programme's partner: feedback, a technical issue or a question. */
export const Feedback = WithFeedbackBase(function Feedback(props) {
  const { navigation, title, description, placeholder, feedbackText, onChange } = props;
  const { charsRemainingText, isCharsExceeded, isLoading, submitFeedback } = props;
  const i18n = useTranslator();
  // Takes the place of the global setTimeout within this component.
  const { setTimeout } = useTimers();
  // Filled when the input hands over its reference and read later by the delayed focus, which does
  // nothing while it is still null.
  const field = useRef<{ focus(): void } | null>(null);
  // submitFeedback is a new function at each render and knows only the text of that render. The
  // button is placed once for a navigation and a translator, so it calls this wrapper to reach the
  // latest text instead of the empty one from the start.
  const submit = useEffectEvent(submitFeedback);

  useEffect(() => {
    renderTextButton(navigation, i18n.t('submit'), true, undefined, () => submit());
  }, [i18n, navigation]);
  // A field that takes the focus while the screen still slides in would jerk it.
  useEffect(() => void setTimeout(() => field.current?.focus(), ALERT_TIMEOUT), [setTimeout]);

  return (
    <View style={[layoutStyle.flex1, { backgroundColor: baseColors.white }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={elements.header1}>
          {title}
        </Text>
        <Text color={baseColors.grey40}>{description}</Text>
        <Input
          name={placeholder}
          value={feedbackText}
          onChangeText={onChange}
          maxLength={INPUT_MAX_LENGTH}
          multiline
          blurOnSubmit={false}
          heightInputContainerStyle={styles.field}
          containerStyle={styles.fieldBox}
          returnRef={(input) => {
            field.current = input;
          }}
          testID="feedback:id/text"
        />
        <Text
          size="xsRegular"
          color={isCharsExceeded ? baseColors.danger : baseColors.grey40}
          style={styles.count}
        >
          {charsRemainingText}
        </Text>
      </ScrollView>
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
});

/**
 * The field has a fixed height so that a long message scrolls inside it and doesn't push the
 * counter down.
 */
const styles = StyleSheet.create({
  content: { padding: commonPadding, gap: spacing.s1 },
  field: { height: 160 },
  fieldBox: { paddingBottom: 0 },
  count: { textAlign: 'right' },
});
