import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type ScrollView as Page } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { constants } from '@/session';
import { commonPadding, spacing } from '@/theme';
import {
  FieldError,
  FixedHeader,
  Layout,
  ScrollView,
  Switch,
  type InputHandle,
  useFixedHeader,
} from '@/ui';

import { Logo } from '../../screens/Logo';
import { Agreements } from '../Agreements';
import { NextButton } from '../NextButton';

import { RegistrationField } from './RegistrationField';
import { WithRegisterBase } from './useRegister';

const { POLICY_FIELD_NAME, POSSIBLE_TYPES } = constants;

/** The form that creates an account, with the fields that the programme asks for. */
export const Register = WithRegisterBase(function Register(props) {
  const { navigation, fields, refusedField, isLoading } = props;
  const { fieldValue, getFieldError, onChangeBool } = props;
  const i18n = useTranslator();
  const header = useFixedHeader();
  const [isPasswordShown, setPasswordShown] = useState(false);
  const page = useRef<Page>(null);
  const inputs = useRef(new Map<string, InputHandle | null>());
  const inputNames = fields
    .filter(({ type }) => type !== POSSIBLE_TYPES.bool)
    .map(({ name }) => name);

  const show = (name: string) => {
    const input = inputs.current.get(name);
    if (input) input.focusField();
    else if (name === POLICY_FIELD_NAME) page.current?.scrollToEnd();
  };
  useEffect(() => {
    // While the form is being sent, no field takes the focus.
    if (refusedField && !isLoading) inputs.current.get(refusedField)?.focusField();
  }, [refusedField, isLoading]);

  const submit = () => {
    Keyboard.dismiss();
    const wrong = props.onFormSubmit();
    if (wrong) show(wrong);
  };

  const title = i18n.t('signup_heading');
  const consentError = getFieldError(POLICY_FIELD_NAME);
  return (
    <View style={styles.screen}>
      <FixedHeader
        navbarTitle={title}
        // The form has no heading of its own that the bar could take over.
        defaultTitle={title}
        navigation={navigation}
        onRef={header.onRef}
      />
      <ScrollView
        ref={page}
        contentContainerStyle={styles.content}
        onScroll={header.onScroll}
        scrollEventThrottle={16}
      >
        <Logo isAuth />
        {fields.map((field) => {
          const { name } = field;
          const next = inputNames[inputNames.indexOf(name) + 1];
          return (
            <RegistrationField
              key={name}
              field={field}
              value={fieldValue(name)}
              error={getFieldError(name)}
              isDisabled={props.isFieldDisabled(field)}
              onChangeText={props.onChangeText(name)}
              onChangeBool={onChangeBool(name)}
              isPasswordShown={isPasswordShown}
              togglePassword={() => setPasswordShown(!isPasswordShown)}
              isLast={!next}
              onSubmitEditing={() => next && show(next)}
              inputRef={(input) => void inputs.current.set(name, input)}
            />
          );
        })}
        <View style={styles.consent}>
          <Agreements
            introduction={i18n.t('termsOfUsePrivacyPreLinks')}
            navigation={navigation}
            style={styles.agreements}
          />
          <Switch
            value={fieldValue(POLICY_FIELD_NAME) === true}
            onValueChange={onChangeBool(POLICY_FIELD_NAME)}
            accessibilityLabel={[
              i18n.t('termsOfUsePrivacyPreLinks'),
              i18n.t('termsOfService'),
              i18n.t('and'),
              i18n.t('privacyPolicy'),
            ].join(' ')}
            testID={`register:id/${POLICY_FIELD_NAME}`}
          />
        </View>
        {consentError ? <FieldError error={consentError} /> : null}
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <NextButton isSending={isLoading} onPress={submit} testID="register:id/next" />
      </Layout.FixedModalFooterButton>
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, marginTop: spacing.s5 },
  agreements: { flex: 1 },
});
