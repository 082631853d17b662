/*
 * Holds the logic of the location step and binds it to whatever view is handed to
 * WithCDLSelectionBase. As the step opens it sets the header and records the registration step;
 * after that it waits either for a complete selection and a press, or for prefilled data to
 * arrive. Both ways end in callback, except where avoidDataSubmissionCallback takes the chosen ids
 * instead.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors } from '@/session';
import { appFonts, baseColors } from '@/theme';
import { removeBackButton } from '@/ui';

import type { LocationSelection } from '../../screens/LocationDetails';
import type { StepProps } from '../../wizards/wizard';
import { useStepRequest } from '../useStepRequest';

const { CORPORATE_LINK_CONTEXT, USER_REGISTRATION_STEPS } = constants;

/**
 * The flag decides which id counts: a corporate site needs a department id and its location id is
 * not looked at, any other place needs the location id.
 */
const isComplete = ({ isCorporateLocation, department, location }: LocationSelection) =>
  Boolean(isCorporateLocation ? department?.id : location?.id);

export const WithCDLSelectionBase = withLogic(function useCDLSelection(props: StepProps) {
  const { navigation, step, callback, context, avoidDataSubmissionCallback } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // The employer's HR system knows of the work account alone, not of the one that it is linked to.
  const isDataPrefilled =
    useAppSelector(selectors.isDataPrefilled) && context !== CORPORATE_LINK_CONTEXT;
  const [selection, setSelection] = useState<LocationSelection>();
  // Three cases: prefilled data gives false, no selection gives true, and a selection gives the
  // opposite of isComplete.
  const disabled = !isDataPrefilled && !(selection && isComplete(selection));

  const { isSending, send } = useStepRequest<boolean>((isSaved) => {
    if (isSaved) callback(step);
  });

  useLayoutEffect(() => {
    removeBackButton(navigation);
    navigation.setOptions({
      title: i18n.t('location'),
      headerTitleStyle: { ...appFonts.lgBold, color: baseColors.secondary },
      headerTitleAlign: 'center',
    });
  }, [navigation, i18n]);
  // Stands apart from the effect below, whose empty dependency list makes it run at mount and not
  // again when the props change.
  const begin = useEffectEvent(() => {
    if (avoidDataSubmissionCallback) return;
    const { location: currentRegistrationStep } = USER_REGISTRATION_STEPS;
    void dispatch(actions.updateUser({ currentRegistrationStep }));
  });
  // The void makes the arrow return undefined, as React takes anything an effect returns for its
  // cleanup.
  useEffect(() => void begin(), []);

  const goOn = useEffectEvent(() => {
    // Later steps lie above this one, and their saves change the record too.
    if (navigation.isFocused()) callback(step);
  });
  // Starts with the first render's value: true at mount means no automatic step, false followed by
  // true means exactly one.
  const wasPrefilled = useRef(isDataPrefilled);
  useEffect(() => {
    // The record has arrived, and nothing is left to ask.
    if (isDataPrefilled && !wasPrefilled.current) goOn();
    wasPrefilled.current = isDataPrefilled;
  }, [isDataPrefilled]);

  return {
    disabled,
    isLoading: isSending,
    changeLocation: setSelection,
    // Tries the cases in a fixed order: prefilled data goes on without a request even if something
    // was selected, then incomplete input is ignored, then the choice is handed over or saved.
    submit() {
      if (isDataPrefilled) {
        callback(step);
        return;
      }
      if (!selection || disabled) return;
      const { location_id, location_name } = selection.location ?? {};
      const { department_id, department_name } = selection.department ?? {};
      const place = { location_name, location_id };
      if (avoidDataSubmissionCallback) {
        avoidDataSubmissionCallback({ location_id, department_id }, step);
      } else if (selection.isCorporateLocation) {
        // The department is sent only for a corporate site; the last branch saves the place alone,
        // even if the selection carries a department.
        const department = { department_name, department_id };
        send(() => dispatch(actions.setUserLocationDepartment(place, department)));
      } else {
        send(() => dispatch(actions.setUserLocation(place)));
      }
    },
  };
});
