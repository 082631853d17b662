import { useEffect, useState } from 'react';

import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import type { ErrorBody } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { noonOf } from '@/core/utils/days';
import {
  actions as onboarding,
  constants,
  selectors,
  services,
  type HealthSurveyQuestion,
  type VitalStatsAnswer,
  type VitalStatsField,
} from '@/onboarding';
import { selectors as session } from '@/session';
import { actions as settingsActions, selectors as settings } from '@/settings';
import type { SelectOption } from '@/ui';

import {
  readHeight,
  readWeight,
  switchHeight,
  switchWeight,
  toHeight,
  toInches,
  toPounds,
  toWeight,
  type Height,
  type Weight,
} from './measures';

export interface VitalStatsProps {
  question: HealthSurveyQuestion;
  /** Called once the values are saved. */
  onClick: () => void;
  /** Everything but the gender has to be filled in. */
  allFieldsRequired?: boolean;
  navigation: AppNavigation;
}

const { CM, IN, IN_IM, INCHES, LBS, GENDER_VALUES } = constants;
const INCH_UNITS: string[] = [INCHES, IN_IM, IN];

/** What the member has changed on the page; all the rest is as the platform told it. */
interface Changes {
  gender?: string;
  dateOfBirth?: Date;
  height?: Height;
  weight?: Weight;
  /** As they were typed last, in the unit of that time. */
  typedHeight?: Height;
  typedWeight?: Weight;
}

/** The question as the last save has left it. */
const useStoredQuestion = (question: HealthSurveyQuestion) =>
  useAppSelector(selectors.getHealthSurveyQuestions).find(({ id }) => id === question.id) ??
  question;

/** A field's entry when its value is to be shown and sent. */
const held = (field?: VitalStatsField) => (field?.enabled ? field : undefined);

export const WithVitalStatsBase = withLogic(function useVitalStats(props: VitalStatsProps) {
  const { allFieldsRequired = true, onClick } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const question = useStoredQuestion(props.question);
  const dobEnabled = useAppSelector(settings.isDateOfBirthEnabled);
  const { isPrivacyMessageEnabled } = useAppSelector(session.getCompanyConfiguration);
  const settingStatsError = useAppSelector(selectors.getVitalStatsError) as
    (ErrorBody & { errorDetails?: { fieldName?: string } }) | undefined;
  useEffect(() => () => void dispatch(onboarding.clearVitalStatsError()), [dispatch]);

  const [changes, setChanges] = useState<Changes>({});
  const [errors, setErrors] = useState<services.VitalStatsErrors>({});
  const change = (fields: Changes) => setChanges((before) => ({ ...before, ...fields }));
  const { isSending, send } = useSubmit(onClick, { canRepeat: true });

  const birth = held(question.dateOfBirth)?.id;
  const gender = changes.gender ?? held(question.gender)?.id;
  const dateOfBirth = changes.dateOfBirth ?? (birth ? noonOf(String(birth)) : null);
  const { height = toHeight(question), weight = toWeight(question) } = changes;
  const { typedHeight = toHeight(question), typedWeight = toWeight(question) } = changes;

  const typeHeight = (part: 'feet' | 'value') => (text: string) => {
    const typed = { ...height, [part]: text };
    change({ height: typed, typedHeight: typed });
  };
  const getRequiredFieldName = (label: string, field?: VitalStatsField) =>
    `${i18n.t(label)}${allFieldsRequired || field?.required ? '*' : ''}`;

  const findErrors = (): services.VitalStatsErrors => {
    const { dateOfBirth: dateError, ...found } = services.checkForErrors({
      heightValue: readHeight(height),
      weightValue: readWeight(weight),
      dateOfBirth,
      question,
      allFieldsRequired,
      userPreferredHeightUnit: height.unit ?? IN,
      userPreferredWeightUnit: weight.unit ?? LBS,
    });
    // Nobody can be asked for what they can't enter.
    return dateError && dobEnabled ? { ...found, dateOfBirth: dateError } : found;
  };
  const getAnswer = (): VitalStatsAnswer => ({
    ...((changes.dateOfBirth || held(question.dateOfBirth)) && {
      dateOfBirth: dateOfBirth?.toISOString() ?? null,
    }),
    ...(gender !== undefined && { gender }),
    ...(height.unit && { userPreferredHeightUnit: height.unit }),
    ...(weight.unit && { userPreferredWeightUnit: weight.unit }),
    heightInches: toInches(height),
    weightLbs: toPounds(weight),
  });

  const genders = GENDER_VALUES();
  const heightUnit = height.unit ?? IN;
  const isMetric = heightUnit === CM;
  const heightLabel = isMetric ? 'height' : 'onboarding.vital_stats.height_in';
  return {
    i18n,
    title: question.text,
    errors,
    isSaving: isSending,
    isPrivacyMessageEnabled: Boolean(isPrivacyMessageEnabled),
    genders,
    gender: genders.find(({ id }) => id === gender) ?? null,
    genderError:
      settingStatsError?.errorDetails?.fieldName === 'gender'
        ? settingStatsError.displayMessage
        : undefined,
    onGenderChange: (option: SelectOption) => change({ gender: String(option.id) }),
    dateOfBirth,
    dobEnabled,
    dateLabel: dobEnabled
      ? getRequiredFieldName('date_of_birth', question.dateOfBirth)
      : i18n.t('date_of_birth'),
    onDateChange: (date: Date) => change({ dateOfBirth: noonOf(date) }),
    height,
    isMetric,
    feetLabel: getRequiredFieldName('onboarding.vital_stats.height_ft', question.heightInches),
    heightLabel: getRequiredFieldName(heightLabel, question.heightInches),
    heightUnit: i18n.t(INCH_UNITS.includes(heightUnit) ? IN : heightUnit),
    onFeet: typeHeight('feet'),
    onHeight: typeHeight('value'),
    onHeightUnit(unit: string) {
      change({ height: switchHeight(height, typedHeight, unit), typedHeight });
      setErrors({ ...errors, height: undefined });
    },
    weight,
    weightLabel: getRequiredFieldName('weight', question.weightLbs),
    weightUnit: i18n.t(weight.unit ?? LBS),
    onWeight(text: string) {
      const typed = { ...weight, value: text };
      change({ weight: typed, typedWeight: typed });
    },
    onWeightUnit(unit: string) {
      change({ weight: switchWeight(weight, typedWeight, unit), typedWeight });
      setErrors({ ...errors, weight: undefined });
    },
    submitAnswers() {
      if (settingStatsError) dispatch(onboarding.clearVitalStatsError());
      const found = findErrors();
      setErrors(found);
      // The field may be out of view.
      if (Object.keys(found).length) dispatch(settingsActions.validateProfileDataError());
      else send(() => dispatch(onboarding.setVitalStats(getAnswer())));
    },
  };
});
