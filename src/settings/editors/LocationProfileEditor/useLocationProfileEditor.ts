import { useState } from 'react';

import type { LocationSelection } from '@/access';

import { closeScreen } from '@/core/closeScreen';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { selectors } from '@/session';

import type { UnsavedChanges } from '../UnsavedChangesWrapper';
import { isChosen, useWorkPlace, type PlaceErrors } from '../useWorkPlace';

const LEVELS = ['country', 'region', 'city', 'location', 'department'] as const;
const ERRORS: Partial<Record<(typeof LEVELS)[number], string>> = {
  department: 'edit_profile_department_error',
  location: 'edit_profile_location_error',
};

export const WithLocationProfileEditorBase = withLogic(function useLocationProfileEditor({
  navigation,
  route,
  hasUnsavedChanges,
}: ScreenProps & UnsavedChanges) {
  const i18n = useTranslator();
  const { companyId } = useAppSelector(selectors.getCompany);
  const isUpdating = useAppSelector(selectors.isUpdatingUser);
  const isLoadingLocations = useAppSelector(selectors.isLoadingLocations);
  const isLoadingOwn = useAppSelector(selectors.isLoadingUserLocations);
  const hasPlaces = useAppSelector(selectors.getCountriesForSelect).length > 0;
  const isLoading = isUpdating || isLoadingLocations || isLoadingOwn;
  const { selection, setSelection, isFixed, savePlace } = useWorkPlace();
  const [errors, setErrors] = useState<PlaceErrors>({});
  const { isSending, isSent, send } = useSubmit(() => hasUnsavedChanges(false), { navigation });

  const goBack = () => closeScreen({ navigation, route });
  const getErrorByField = (level: (typeof LEVELS)[number]) =>
    i18n.t(ERRORS[level] ?? 'edit_profile_unspecified_value');
  const submitNotFilled = (chosen: LocationSelection) =>
    setErrors(
      Object.fromEntries(
        LEVELS.filter((level) => !isChosen(chosen[level])).map((level) => [
          level,
          getErrorByField(level),
        ]),
      ),
    );

  return {
    errors,
    isLoading,
    isSaving: isSending,
    isSaved: isSent,
    renderTextButton: hasPlaces,
    title: i18n.t(companyId && String(companyId) !== '0' ? 'Work location' : 'location'),
    changeLocation(chosen: LocationSelection) {
      setSelection(chosen);
      setErrors({});
    },
    submit() {
      if (isLoading) return;
      if (!selection || isFixed) {
        goBack();
        return;
      }
      const { isCorporateLocation, department, location } = selection;
      if (isChosen(isCorporateLocation ? department : location)) send(savePlace);
      else submitNotFilled(selection);
    },
  };
});
