import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { constants, type HealthSurveyQuestion, type Id } from '@/onboarding';
import { appFonts, spacing } from '@/theme';
import { Text, type InfoModalParams } from '@/ui';

export interface ChoiceQuestionProps {
  question: HealthSurveyQuestion;
  /** The id of the option that was chosen before. */
  answer?: Id;
  onClick: (optionId: Id) => void;
  isSavingAnswer: boolean;
  isSettingUserTaskComplete: boolean;
  navigation: AppNavigation;
}

/** Where the guidelines of a question stand among the texts, by its title. */
const GUIDELINES: Record<string, string | undefined> = {
  [constants.QUESTION_TITLES.timeSitting]: 'timeSittingInformation',
  [constants.QUESTION_TITLES.activityLevel]: 'activityLevelInformation',
};

export const WithChoiceQuestionBase = withLogic(function useChoiceQuestion({
  question,
  onClick,
  isSavingAnswer,
  isSettingUserTaskComplete,
  navigation,
}: ChoiceQuestionProps) {
  const i18n = useTranslator();
  const [disabledId, setDisabledId] = useState<Id>();
  const guidelines = GUIDELINES[question.title ?? ''];
  return {
    questionOptions: question.options ?? [],
    disabledId: isSavingAnswer ? disabledId : undefined,
    guidelinesLabel: guidelines && i18n.t('viewGuidelines'),
    onOptionClick: (optionId: Id) => () => {
      if (isSavingAnswer || isSettingUserTaskComplete) return;
      setDisabledId(optionId);
      onClick(optionId);
    },
    openGuidelines() {
      const params: InfoModalParams = {
        iconName: 'question-circle',
        title: i18n.t(`${guidelines}.title`),
        renderText: () => <Text style={styles.guidelines}>{i18n.t(`${guidelines}.list`)}</Text>,
        isButtonVisible: false,
        buttonTitle: i18n.t('got_it'),
        buttons: [{ text: i18n.t('got_it') }],
      };
      navigateFrom(navigation, ROUTES.infoModal(), { ...params });
    },
  };
});

const styles = StyleSheet.create({
  guidelines: { ...appFonts.smRegular, marginTop: spacing.s1 },
});
