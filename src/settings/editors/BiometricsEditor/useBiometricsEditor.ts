import { useCallback, useEffect, useMemo, useState } from 'react';

import { useSubmit } from '@/core/hooks/useSubmit';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { openUrl } from '@/core/utils/links';
import { readQuantity } from '@/core/utils/quantity';

import { getUserBiometrics, saveUserBiometrics, validateProfileDataError } from '../../actions';
import {
  getUserBiometricsCustomComponent,
  getUserBiometricsData,
  getUserPreferredWaistCircumferenceUnit,
  isLoadingUserBiometrics,
  hasUserBiometricsFailed,
} from '../../selectors';
import { updateBiometricUnit, validateProfileValues, type EditedBiometric } from '../../services';
import type { UnsavedChanges } from '../UnsavedChangesWrapper';
import { useWorkingCopy } from '../useWorkingCopy';

import { fromDefault, toDefault, toEdited } from './units';

const isTextNaN = (text: string) => Number.isNaN(readQuantity(text));

export const WithBiometricsEditorBase = withLogic(function useBiometricsEditor({
  navigation,
  hasUnsavedChanges,
}: ScreenProps & UnsavedChanges) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getUserBiometricsData);
  const waistUnit = useAppSelector(getUserPreferredWaistCircumferenceUnit);
  const link = useAppSelector(getUserBiometricsCustomComponent);
  const isLoading = useAppSelector(isLoadingUserBiometrics);
  const { fields, change } = useWorkingCopy(useMemo(() => stored.map(toEdited), [stored]));
  const [errors, setErrors] = useState<Record<string, string>>({});
  const { isSending, isSent, send } = useSubmit(() => hasUnsavedChanges(false), { navigation });

  const hasFailed = useAppSelector(hasUserBiometricsFailed) && !fields.length;
  const load = useCallback(() => void dispatch(getUserBiometrics()), [dispatch]);
  useEffect(load, [load]);

  /** Back in the unit of the last entry, the entry itself comes back. */
  const updateValueByUnit = (field: EditedBiometric, unit: string) =>
    field.storedData?.unit === unit
      ? (field.storedData.value ?? '')
      : fromDefault(field, unit, field.defaultValue);

  return {
    fields,
    errors,
    link: link?.title ? link : undefined,
    openLink: () => openUrl(link?.url ?? ''),
    isLoading,
    onRetry: hasFailed ? load : undefined,
    isSaving: isSending,
    isSaved: isSent,
    onChangeText: (field: EditedBiometric) => (text: string) => {
      hasUnsavedChanges(true);
      if (isTextNaN(text)) return;
      const { stateKey, unit = '' } = field;
      const entry = { value: text, unit };
      change(stateKey, (all) =>
        updateBiometricUnit(all, stateKey, unit, text, toDefault(field, text), entry),
      );
    },
    onUnitChange: (field: EditedBiometric) => (unit: string) => {
      hasUnsavedChanges(true);
      const value = updateValueByUnit(field, unit);
      change(field.stateKey, (all) => updateBiometricUnit(all, field.stateKey, unit, value));
    },
    saveChanges() {
      if (isLoading || !fields.length) return;
      const found = validateProfileValues(fields, waistUnit);
      setErrors(found);
      if (Object.keys(found).length) {
        dispatch(validateProfileDataError());
        return;
      }
      const body = Object.fromEntries(
        fields.map(({ stateKey, defaultValue }) => [stateKey, String(defaultValue ?? '')]),
      );
      send(() => dispatch(saveUserBiometrics(body)));
    },
  };
});
