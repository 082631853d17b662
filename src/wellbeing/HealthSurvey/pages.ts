import type { FollowUpQuestion, HealthSurveyQuestion, Id, SurveyAnswers } from '@/onboarding';

const isBroughtBy =
  (answer?: Id) =>
  ({ option_value: option }: FollowUpQuestion): boolean =>
    answer !== undefined && String(option) === String(answer);

/** The pages of a run: each question, followed by what its answer brings in. */
export const getPages = (
  questions: HealthSurveyQuestion[],
  answers: SurveyAnswers,
): HealthSurveyQuestion[] =>
  questions.flatMap((question) => {
    const followUp = question.followup_question?.find(isBroughtBy(answers[question.id]));
    return [question, ...(followUp ? getPages([followUp], answers) : [])];
  });

/** The answers with a new one; those to the follow-ups of an earlier one are gone. */
export function withAnswer(
  answers: SurveyAnswers,
  question: HealthSurveyQuestion,
  answer: Id,
): SurveyAnswers {
  const left = { ...answers };
  const drop = ({ followup_question: followUps = [] }: HealthSurveyQuestion) =>
    followUps.forEach((followUp) => {
      delete left[followUp.id];
      drop(followUp);
    });
  drop(question);
  return { ...left, [question.id]: answer };
}
