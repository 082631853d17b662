import { useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { readQuantity, toTyped, withPoint } from '@/core/utils/quantity';
import { isOnlyIntegerOrFloatNumbers } from '@/core/utils/validation';
import type { HealthSurveyQuestion, Id } from '@/onboarding';

export interface NumericQuestionProps {
  question: HealthSurveyQuestion;
  /** The number that was given before. */
  answer?: Id;
  onClick: (value: number) => void;
  isSavingAnswer: boolean;
}

export const WithNumericQuestionBase = withLogic(function useNumericQuestion({
  question: { validation },
  answer,
  onClick,
}: NumericQuestionProps) {
  const i18n = useTranslator();
  const [text, setText] = useState(answer === undefined ? '' : toTyped(Number(answer)));
  const value = readQuantity(text);
  const { min = -Infinity, max = Infinity } = validation ?? {};
  const isValid = Boolean(
    isOnlyIntegerOrFloatNumbers(withPoint(text)) && value >= min && value <= max,
  );
  const getError = () =>
    validation
      ? i18n.t('invalid_numeric_response_range', { minimum: min, maximum: max })
      : i18n.t('noNumberEntered');
  return {
    text,
    onChangeText: setText,
    error: text === '' || isValid ? undefined : getError(),
    canGoOn: isValid,
    nextLabel: i18n.t('next'),
    onNext: () => onClick(value),
  };
});
