/*
 * Runs the registration step in which a member picks a location, or a location with its department
 * at a corporate site, and saves it before the wizard moves on. LocationDetails reports the choice
 * through changeLocation, the hook keeps it and works out whether the button may be pressed, and
 * submit sends it. Prefilled data needs no choice: the step goes on by itself if the data arrives
 * while it is in front, or at a press if the data was there from the start. Where
 * avoidDataSubmissionCallback is given, a choice goes to it as ids and is not dispatched.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isQuarn } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors } from '@/session';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { Layout, removeBackButton, ScrollView } from '@/ui';
import { useSubmit } from '@/core/hooks/useSubmit';

import { LocationDetails, type LocationSelection } from '../screens/LocationDetails';
import { Logo } from '../screens/Logo';
import type { StepProps } from '../wizards/wizard';

import { Agreements } from './Agreements';
import { NextButton } from './NextButton';

/**
 * CORPORATE_LINK_CONTEXT switches prefilled data off for this step, so a member who is linking
 * accounts has to choose even when the selector says the data is there.
 */
const { CORPORATE_LINK_CONTEXT, USER_REGISTRATION_STEPS } = constants;

/**
 * A corporate site is complete only with its department: with isCorporateLocation true, a location
 * of id 7 and no department this gives false, while the same location without the flag gives true.
 */
const isComplete = ({ isCorporateLocation, department, location }: LocationSelection) =>
  Boolean(isCorporateLocation ? department?.id : location?.id);

function useCDLSelection(props: StepProps) {
  const { navigation, step, callback, context, avoidDataSubmissionCallback } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  // The employer's HR system knows of the work account alone, not of the one that it is linked to.
  const isDataPrefilled =
    useAppSelector(selectors.isDataPrefilled) && context !== CORPORATE_LINK_CONTEXT;
  const [selection, setSelection] = useState<LocationSelection>();
  // Prefilled data opens the button without a selection. Otherwise the selection is tested first,
  // because it starts undefined and isComplete takes its argument apart.
  const disabled = !isDataPrefilled && !(selection && isComplete(selection));

  // Only a truthy result moves the wizard on. After a false one the step stays where it is and
  // keeps the selection.
  const { isSending, send } = useSubmit<boolean>((isSaved) => {
    if (isSaved) callback(step);
  });

  // A layout effect runs before the screen is painted, so the header does not first appear with
  // its defaults. It runs again when the translator changes, which keeps the title in the current
  // language.
  useLayoutEffect(() => {
    removeBackButton(navigation);
    navigation.setOptions({
      title: i18n.t('location'),
      headerTitleStyle: { ...appFonts.lgBold, color: baseColors.secondary },
      headerTitleAlign: 'center',
    });
  }, [navigation, i18n]);
  useEffect(() => {
    if (avoidDataSubmissionCallback) return;
    const { location: currentRegistrationStep } = USER_REGISTRATION_STEPS;
    void dispatch(actions.updateUser({ currentRegistrationStep }));
    // Once, as the step opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  // Remembers the value of the last run, so that only a change from false to true moves the step
  // on. Data that was there at the first render leaves the ref true from the start, and the member
  // then presses the button.
  const wasPrefilled = useRef(isDataPrefilled);
  useEffect(() => {
    // Nothing is left to ask. Later steps lie above this one, and their saves change the record too.
    if (isDataPrefilled && !wasPrefilled.current && navigation.isFocused()) callback(step);
    // Set after the comparison and whether or not the screen was in front. Data that arrives
    // behind a later step is thus used up and causes no jump when the member comes back.
    wasPrefilled.current = isDataPrefilled;
    // Only the record's arrival moves the step on.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isDataPrefilled]);

  return {
    disabled,
    isLoading: isSending,
    changeLocation: setSelection,
    submit() {
      if (isDataPrefilled) {
        callback(step);
        return;
      }
      // With prefilled data dealt with above, disabled already covers a missing selection; the
      // first test is there to narrow the type for the lines below.
      if (!selection || disabled) return;
      const { location_id, location_name } = selection.location ?? {};
      // Without a department both fields become undefined, where taking undefined apart would
      // throw.
      const { department_id, department_name } = selection.department ?? {};
      const place = { location_name, location_id };
      if (avoidDataSubmissionCallback) {
        // This path does not call callback, so going on is left to the receiver, which gets the
        // step for that purpose.
        avoidDataSubmissionCallback({ location_id, department_id }, step);
      } else if (selection.isCorporateLocation) {
        const department = { department_name, department_id };
        send(() => dispatch(actions.setUserLocationDepartment(place, department)));
      } else {
        send(() => dispatch(actions.setUserLocation(place)));
      }
    },
  };
}

function CDLSelectionView(props: StepProps & ReturnType<typeof useCDLSelection>) {
  const { navigation, context, disabled, isLoading, changeLocation, submit } = props;
  const i18n = useTranslator();
  const isQuarnEdition = useAppSelector(isQuarn);
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Logo isAuth />
        <LocationDetails
          changeLocationCallback={changeLocation}
          isRegistration
          context={context}
          navigation={navigation}
        />
        {isQuarnEdition && (
          <Agreements
            introduction={i18n.t('termsAndPrivacyPolicyNew')}
            navigation={navigation}
            style={styles.agreements}
          />
        )}
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <NextButton
          isEnabled={!disabled}
          isSending={isLoading}
          onPress={submit}
          testID="location:id/next"
        />
      </Layout.FixedModalFooterButton>
    </View>
  );
}

export const WithCDLSelectionBase = withLogic(useCDLSelection);
/** Asks a new member where they work. */
export const CDLSelection = WithCDLSelectionBase(CDLSelectionView);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s3 },
  agreements: { textAlign: 'center', marginTop: spacing.s3 },
});
