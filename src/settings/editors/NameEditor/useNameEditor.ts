import { useCallback, useEffect, useState } from 'react';

import { useSubmit } from '@/core/hooks/useSubmit';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions as session, selectors, type ProfileField } from '@/session';

import { validateProfileDataError } from '../../actions';
import { updateProfileValue, validateProfileValues } from '../../services';
import { changedNames, useStoredNames } from '../names';
import type { UnsavedChanges } from '../UnsavedChangesWrapper';
import { useWorkingCopy } from '../useWorkingCopy';

export const WithNameEditorBase = withLogic(function useNameEditor({
  navigation,
  hasUnsavedChanges,
}: ScreenProps & UnsavedChanges) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectors.getUserInfo);
  const isLoading = useAppSelector(selectors.isLoadingUser);
  const { fields, change } = useWorkingCopy(useStoredNames());
  const [errors, setErrors] = useState<Record<string, string>>({});
  const { isSending, isSent, send } = useSubmit(() => hasUnsavedChanges(false), { navigation });

  const hasFailed = useAppSelector(selectors.hasUserFailed) && !fields.length;
  const load = useCallback(() => void dispatch(session.getUser()), [dispatch]);
  useEffect(load, [load]);

  return {
    fields,
    errors,
    isLoading,
    onRetry: hasFailed ? load : undefined,
    isSaving: isSending,
    isSaved: isSent,
    updateUserValue:
      ({ stateKey }: ProfileField) =>
      (text: string) => {
        change(stateKey, (all) => updateProfileValue(all, stateKey, text));
        hasUnsavedChanges(true);
      },
    saveChanges() {
      if (isLoading || !fields.length) return;
      const found = validateProfileValues(fields);
      setErrors(found);
      if (Object.keys(found).length) dispatch(validateProfileDataError());
      else send(() => dispatch(session.saveUser(changedNames(fields, user))));
    },
  };
});
