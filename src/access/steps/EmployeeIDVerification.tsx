/*
 * Has the member type an employee id twice and checks it once both entries agree. The hook keeps
 * the two texts in one object and derives the error and the button's state from them; submit sends
 * the id, and the resulting status in the store decides what follows. A known id goes on to
 * registration, an unknown one opens a help window whose close button clears the status, and any
 * other status leaves the step as it is.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { escapeHtml } from '@/core/utils/parsers';
import { actions, constants, selectors } from '@/session';
import { appFonts, baseColors, spacing } from '@/theme';
import { Input, type InputHandle } from '@/ui';
import { useSubmit } from '@/core/hooks/useSubmit';

import { Logo } from '../screens/Logo';
import type { StepProps } from '../wizards/wizard';

import { openHelp, SUPPORT_LINK } from './helpModal';
import { NextButton } from './NextButton';
import { StepPage } from './StepPage';

const { HRIS_ID_STATUS, LOGIN_ITEM_IDS } = constants;

function useEmployeeIDVerification({ navigation, step, callback }: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const employeeIDStatus = useAppSelector(selectors.getEmployeeIDStatus);
  const [texts, setTexts] = useState({ firstIDText: '', secondIDText: '' });
  const { firstIDText, secondIDText } = texts;
  // The two flags keep three states apart: "" with "A12" is unfinished and shows no error, "A12"
  // with "A1" is a mismatch, and "A12" twice is a match. The comparison is exact, so case and
  // spaces count.
  const eitherFieldIsEmpty = !firstIDText || !secondIDText;
  const bothIDMatch = !eitherFieldIsEmpty && firstIDText === secondIDText;

  const clearIDCheckError = () => void dispatch(actions.clearEmployeeIDExistsError());
  // Built when the answer is in, so that the window names the id as it was typed. The id goes into
  // HTML and is escaped, or a "<" in it would be read as markup.
  const getInfoModalProps = () => {
    const help = `${i18n.t('notRegistered.infoModal.emailHelp')} ${SUPPORT_LINK}`;
    return {
      title: i18n.t('notRegistered.infoModal.title'),
      htmlText: [
        `<strong>${escapeHtml(secondIDText)}</strong> ${i18n.t('hrisEmployeeID.infoModal.notInSystem')}`,
        i18n.t('hrisEmployeeID.infoModal.administrator'),
        help,
      ].join('<br><br>'),
      buttons: [{ text: i18n.t('close'), onPress: clearIDCheckError }],
      isButtonVisible: false,
    };
  };

  // callback gets the register item as well as the step, which tells the wizard where to go from
  // here.
  const { isSending, send } = useSubmit(() => {
    if (employeeIDStatus === HRIS_ID_STATUS.exists) callback(step, LOGIN_ITEM_IDS.register);
    if (employeeIDStatus === HRIS_ID_STATUS.doesnot_exist) {
      openHelp(navigation, getInfoModalProps());
    }
  });
  return {
    firstIDText,
    secondIDText,
    fieldError: eitherFieldIsEmpty || bothIDMatch ? '' : i18n.t('employeeIDNoMatch'),
    buttonEnabled: bothIDMatch,
    isCheckingEmployeeID: isSending,
    // Called with a field's name it returns that field's handler. The update builds on the state
    // before it, so a change to one field does not lose the other.
    onChange: (name: keyof typeof texts) => (text: string) =>
      setTexts((before) => ({ ...before, [name]: text })),
    submit() {
      // Guards against calls that do not come through the button, which is disabled in the same
      // case.
      if (!bothIDMatch) return;
      // What an earlier id came to is no answer for this one.
      clearIDCheckError();
      // Either text would do, as both are equal here.
      send(() => dispatch(actions.checkEmployeeIDExists(secondIDText)));
    },
  };
}

function EmployeeIDVerificationView(props: ReturnType<typeof useEmployeeIDVerification>) {
  const { firstIDText, secondIDText, fieldError, buttonEnabled, isCheckingEmployeeID } = props;
  const i18n = useTranslator();
  // Lets the first field pass the focus to the second when the keyboard's next key is pressed.
  const confirmation = useRef<InputHandle>(null);
  // Spread first in both inputs, so a prop written after it wins. The const assertion keeps 'none'
  // a literal type, where a plain object would widen it to string.
  const shared = {
    autoCapitalize: 'none',
    autoCorrect: false,
    mainInputContainerStyle: styles.id,
  } as const;
  return (
    <StepPage
      footer={
        <NextButton
          isEnabled={buttonEnabled}
          isSending={isCheckingEmployeeID}
          onPress={props.submit}
          testID="employeeId:id/next"
        />
      }
    >
      <Logo isAuth resetStyle={styles.logo} />
      <Input
        {...shared}
        name={i18n.t('employeeId')}
        value={firstIDText}
        onChangeText={props.onChange('firstIDText')}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => confirmation.current?.focusField()}
        testID="employeeId:id/first"
      />
      <Input
        {...shared}
        name={i18n.t('confirmEmployeeID')}
        value={secondIDText}
        onChangeText={props.onChange('secondIDText')}
        error={fieldError}
        showErrorBorder
        errorStyle={{ color: baseColors.dangerDarker }}
        returnKeyType="done"
        ref={confirmation}
        testID="employeeId:id/second"
      />
    </StepPage>
  );
}

/**
 * Binds the logic without a view; the view below only has to accept what the hook returns.
 */
export const WithEmployeeIDVerificationBase = withLogic(useEmployeeIDVerification);
/** Asks for the id by which the employer's HR system knows the new member. */
export const EmployeeIDVerification = WithEmployeeIDVerificationBase(EmployeeIDVerificationView);

/**
 * Read at render time, when the whole module has run, so the view above can refer to it.
 */
const styles = StyleSheet.create({
  logo: { alignItems: 'center', marginBottom: spacing.s1 },
  id: { letterSpacing: 2, fontSize: appFonts.lgMedium.fontSize },
});
