import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ViewProps } from '@/core/logic';
import { constants } from '@/onboarding';
import { appFonts, baseColors, spacing } from '@/theme';
import { BlockingLoading, LoadingFailed, ProgressBar, StepBar } from '@/ui';

import { ChoiceQuestion } from '../ChoiceQuestion';
import { InfoScreen } from '../InfoScreen';
import { NumericQuestion } from '../NumericQuestion';
import { VitalStats } from '../VitalStats';

import { WithHealthSurveyBase } from './useHealthSurvey';

type Props = ViewProps<typeof WithHealthSurveyBase>;

const PROGRESS_HEIGHT = 2;
const { choice, numeric, custom, intro } = constants.SURVEY_QUESTIONS_TYPES;

/** How far the member is, and the ways back and out. */
const Frame = (props: Props) => (
  <>
    <ProgressBar
      filledPercentage={props.percentageComplete}
      filledColor={baseColors.primary}
      backgroundColor={baseColors.grey80}
      height={PROGRESS_HEIGHT}
    />
    <StepBar
      title={props.i18n.t('health_survey_questions')}
      titleStyle={appFonts.mdMedium}
      numberOfLines={2}
      back={!props.isFirstPage && { onPress: props.goBack, testID: 'survey:id/back' }}
      button={{
        label: props.rightButtonLabel,
        onPress: props.onButtonPress,
        testID: 'survey:id/leave',
      }}
    />
  </>
);

/** The page of a question. Each one starts afresh, also after one of its own kind. */
function Page({ question, onPassed, answerSelected, ...props }: Props) {
  const { navigation, answer, isSavingAnswer, isSettingUserTaskComplete } = props;
  const saving = { isSavingAnswer, isSettingUserTaskComplete };
  if (!question) return null;
  const common = { question, navigation, answer, onClick: answerSelected };
  switch (question.type) {
    case choice:
      return <ChoiceQuestion key={question.id} {...common} {...saving} />;
    case numeric:
      return <NumericQuestion key={question.id} {...common} isSavingAnswer={isSavingAnswer} />;
    case custom:
      return (
        <VitalStats
          key={question.id}
          question={question}
          navigation={navigation}
          allFieldsRequired
          onClick={onPassed}
        />
      );
    case intro:
      return (
        <View style={styles.info}>
          <InfoScreen key={question.id} question={question} onClick={onPassed} />
        </View>
      );
    default:
      return null;
  }
}

/** The platform's questions about a member's wellbeing, one to a page. */
export const HealthSurvey = WithHealthSurveyBase(function HealthSurvey(props) {
  return (
    <SafeAreaView
      edges={props.isOnboarding ? [] : ['top']}
      style={[
        styles.screen,
        { backgroundColor: baseColors.white },
        !props.isOnboarding && styles.alone,
      ]}
    >
      <Frame {...props} />
      <View style={styles.screen}>
        {props.hasFailed ? <LoadingFailed onRetry={props.reload} /> : <Page {...props} />}
      </View>
      <BlockingLoading isLoading={props.isLoading} />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The walk's own pages bring that room.
  alone: { paddingTop: spacing.s1 },
  info: { flex: 1, paddingTop: spacing.s5 },
});
