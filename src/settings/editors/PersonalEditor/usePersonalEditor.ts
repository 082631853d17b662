import dayjs from 'dayjs';
import { useCallback, useEffect, useState } from 'react';

import { constants } from '@/onboarding';

import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { noonOf } from '@/core/utils/days';
import { readQuantity } from '@/core/utils/quantity';

import { getUserSettings, savePersonal, validateProfileDataError } from '../../actions';
import { STATE_KEYS } from '../../constants';
import {
  getUserPersonalSettings,
  getUserPreferredHeightUnit,
  getUserPreferredWeightUnit,
  getWaistInchesValue,
  isLoadingPersonalSettings,
  hasPersonalSettingsFailed,
} from '../../selectors';
import { getGenderParamValue, updateProfileValue, validateProfileValues } from '../../services';
import type { PersonalField } from '../../types';
import type { UnsavedChanges } from '../UnsavedChangesWrapper';
import { useWorkingCopy } from '../useWorkingCopy';

import {
  convertHeight,
  convertWeight,
  toInches,
  toPounds,
  toShown,
  withInches,
  type StoredInput,
} from './units';

type Measure = 'heightInches' | 'weightLbs';

const { CM } = constants;
const { gender, dateOfBirth, heightInches, weightLbs } = STATE_KEYS;

export const WithPersonalEditorBase = withLogic(function usePersonalEditor({
  navigation,
  hasUnsavedChanges,
}: ScreenProps & UnsavedChanges) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(isLoadingPersonalSettings);
  const stored = useAppSelector(getUserPersonalSettings);
  const waistInches = useAppSelector(getWaistInchesValue);
  const storedUnits = {
    heightInches: useAppSelector(getUserPreferredHeightUnit),
    weightLbs: useAppSelector(getUserPreferredWeightUnit),
  };
  // A value that was typed keeps its unit, whatever a later load says of the member's usual one.
  const [chosenUnits, setUnits] = useState<Partial<Record<Measure, string>>>({});
  const units = { ...storedUnits, ...chosenUnits };
  const [storedInputs, setInputs] = useState<Partial<Record<Measure, StoredInput>>>({});
  const [errors, setErrors] = useState<Record<string, string>>({});
  const { isSending, isSent, send } = useSubmit(() => hasUnsavedChanges(false), { navigation });

  const shown = stored.map((field) =>
    toShown(field, storedUnits.heightInches, storedUnits.weightLbs),
  );
  const { fields, change } = useWorkingCopy<PersonalField>(shown);
  const getFieldByStateKey = (key: string) => fields.find(({ stateKey }) => stateKey === key);
  const inputOf = (key: Measure): StoredInput =>
    storedInputs[key] ?? {
      unit: storedUnits[key],
      value: String(shown.find(({ stateKey }) => stateKey === key)?.value ?? ''),
    };

  const hasFailed = useAppSelector(hasPersonalSettingsFailed) && !fields.length;
  const load = useCallback(() => void dispatch(getUserSettings()), [dispatch]);
  useEffect(load, [load]);

  const set = (key: string, value: PersonalField['value']) => {
    change(key, (all) => updateProfileValue(all, key, value));
    hasUnsavedChanges(true);
  };
  const setMeasure = (key: Measure, unit: string, parts: Partial<PersonalField>) => {
    change(key, (all) =>
      all.map((field) => (field.stateKey === key ? { ...field, ...parts } : field)),
    );
    setUnits((before) => ({ ...before, [key]: unit }));
    hasUnsavedChanges(true);
  };
  const switchUnit = (key: Measure, convert: typeof convertHeight) => (unit: string) => {
    const field = getFieldByStateKey(key);
    if (!field) return;
    // What was loaded is to come back too, once the field holds something else.
    setInputs((before) => ({ ...before, [key]: inputOf(key) }));
    setMeasure(key, unit, convert(field, unit, inputOf(key)));
  };

  const birth = getFieldByStateKey(dateOfBirth)?.value;
  const isMetric = units.heightInches === CM;
  return {
    fields,
    errors,
    units,
    isMetric,
    isLoading,
    onRetry: hasFailed ? load : undefined,
    isSaving: isSending,
    isSaved: isSent,
    getFieldByStateKey,
    feetLabel: i18n.t('onboarding.vital_stats.height_ft'),
    inchesOrCmLabel: i18n.t(isMetric ? 'height' : 'onboarding.vital_stats.height_in'),
    gender: String(getFieldByStateKey(gender)?.value ?? ''),
    onGenderChange(index: number) {
      change(gender, (all) => updateProfileValue(all, gender, index - 1, true));
      hasUnsavedChanges(true);
    },
    dateOfBirth: birth ? noonOf(String(birth)) : undefined,
    onDateChange: (date: Date) => set(dateOfBirth, dayjs(noonOf(date)).format()),
    updatePersonalValue(key: Measure, typed: string, part?: 'feetValue') {
      hasUnsavedChanges(true);
      if (Number.isNaN(readQuantity(typed))) return;
      const { value } = inputOf(key);
      const unit = units[key];
      setInputs((before) => ({ ...before, [key]: { unit, value: part ? value : typed } }));
      setMeasure(key, unit, part ? { ftValue: typed } : { value: typed });
    },
    onUnitHeightChange: switchUnit(heightInches, convertHeight),
    onUnitWeightChange: switchUnit(weightLbs, convertWeight),
    saveChanges() {
      if (isLoading || !fields.length) return;
      const found = validateProfileValues(
        fields.map((field) => withInches(field, units.heightInches)),
        units.heightInches,
        units.weightLbs,
      );
      setErrors(found);
      if (Object.keys(found).length) {
        dispatch(validateProfileDataError());
        return;
      }
      const toSent = (field: PersonalField) => {
        if (field.stateKey === gender) return getGenderParamValue(field.value);
        if (field.stateKey === heightInches) return toInches(field, units.heightInches);
        return field.stateKey === weightLbs ? toPounds(field, units.weightLbs) : field.value;
      };
      const body = {
        ...Object.fromEntries(fields.map((field) => [field.stateKey, toSent(field)])),
        userPreferredHeightUnit: units.heightInches,
        userPreferredWeightUnit: units.weightLbs,
        waistInches,
      };
      send(() => dispatch(savePersonal(body)));
    },
  };
});
