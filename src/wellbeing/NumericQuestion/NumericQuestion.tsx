import { StyleSheet, View } from 'react-native';

import { UNIT_FIELD_LENGTH } from '@/core/utils/quantity';
import { appFonts, baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Button, FieldError, Input, KeyboardSpacer, Layout, ScrollView } from '@/ui';

import { QuestionHead } from '../QuestionHead';

import { WithNumericQuestionBase } from './useNumericQuestion';

/** A question that a number answers. */
export const NumericQuestion = WithNumericQuestionBase(function NumericQuestion(props) {
  const { question, text, error } = props;
  return (
    <View style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        automaticallyAdjustKeyboardInsets={false}
        contentContainerStyle={styles.content}
      >
        <QuestionHead icon={question.icon} text={question.text} />
        <Input
          autoFocus
          value={text}
          placeholder=""
          accessibilityLabel={question.text}
          accessibilityHint={error}
          onChangeText={props.onChangeText}
          keyboardType="numeric"
          maxLength={UNIT_FIELD_LENGTH}
          containerStyle={styles.field}
          inputTextStyle={styles.number}
          testID="survey:id/number"
        />
        {error ? <FieldError error={error} style={styles.error} /> : null}
      </ScrollView>
      <Layout.FixedModalFooterButton buttonContainer={styles.footer}>
        <Button
          type="primary"
          size="large"
          testID="survey:id/next"
          label={props.nextLabel}
          disabled={!props.canGoOn || props.isSavingAnswer}
          onPress={props.onNext}
        />
      </Layout.FixedModalFooterButton>
      <KeyboardSpacer />
    </View>
  );
});

/** Five digits need that much. */
const LEAST_WIDTH = 112;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseColors.white },
  content: { flexGrow: 1, justifyContent: 'center', padding: commonPadding },
  field: {
    width: Math.max(windowSize.width / 4, LEAST_WIDTH),
    alignSelf: 'center',
    paddingBottom: 0,
  },
  number: { ...appFonts.xlRegular, textAlign: 'center' },
  error: { alignSelf: 'center', marginTop: spacing.s1 },
  footer: { borderTopWidth: 0 },
});
