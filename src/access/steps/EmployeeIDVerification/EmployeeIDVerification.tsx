/*
 * Draws two inputs for the same employee id and the button that has it checked. Both are
 * controlled: the hook from WithEmployeeIDVerificationBase owns the texts, gets each change
 * through onChange with the field's name, and returns the error and the button's state. The only
 * thing kept here is the ref by which the first field hands the focus to the second.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, spacing } from '@/theme';
import { Input, type InputHandle } from '@/ui';

import { Logo } from '../../screens/Logo';
import { NextButton } from '../NextButton';
import { StepPage } from '../StepPage';

import { WithEmployeeIDVerificationBase } from './useEmployeeIDVerification';

/** Asks for the id by which the employer's HR system knows the new member. */
export const EmployeeIDVerification = WithEmployeeIDVerificationBase(
  function EmployeeIDVerification(props) {
    // fieldError is an empty string while either field is empty or both agree, and it goes to the
    // second input alone, where the mismatch is put right.
    const { firstIDText, secondIDText, fieldError, buttonEnabled, isCheckingEmployeeID } = props;
    const i18n = useTranslator();
    // Null until the second input is mounted, hence the optional call. As the first field does not
    // blur on submit, the keyboard stays up while the focus moves.
    const confirmation = useRef<InputHandle>(null);
    // What both inputs have in common. Capitals and corrections are switched off because the
    // keyboard could otherwise change an id as it is typed, and the two entries must be equal to
    // the letter.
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
  },
);

const styles = StyleSheet.create({
  logo: { alignItems: 'center', marginBottom: spacing.s1 },
  id: { letterSpacing: 2, fontSize: appFonts.lgMedium.fontSize },
});
