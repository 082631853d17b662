import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { navigateFrom } from '@/app/navigationRef';
import { ROUTES } from '@/app/routes';
import { useAppDispatch, useAppSelector } from '@/app/state';
import { useTranslator } from '@/app/useTranslator';
import { settings } from '@/platform/settings';
import { actions, constants, selectors } from '@/session';
import { commonPadding, spacing } from '@/theme';
import { Button, Input, Text } from '@/ui';

import type { StepProps } from './types';

const { LOGIN_ITEM_IDS, USER_REGISTRATION_STATUS } = constants;

/** Asks for the e-mail address and finds out how it signs in. */
export function SignInEmail({ navigation, step, callback }: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const remembered = useAppSelector((state) => selectors.getUser(state).username);
  const isBusy = useAppSelector(selectors.isCheckingRegistrationStatus);
  const status = useAppSelector(selectors.getRegistrationStatus);
  const [username, setUsername] = useState(remembered);

  useLayoutEffect(() => navigation.setOptions({ title: i18n.t('signin') }), [navigation, i18n]);

  useEffect(() => {
    if (!status || !navigation.isFocused()) return;
    dispatch(actions.clearRegistrationStatus());
    if (status === USER_REGISTRATION_STATUS.registered) {
      callback(step, LOGIN_ITEM_IDS.signin, { username });
    } else {
      navigateFrom(navigation, ROUTES.infoModal(), {
        title: i18n.t('notRegistered.infoModal.title'),
        iconName: 'question',
        buttonTitle: i18n.t('close'),
        text: [
          `${username} ${i18n.t('notRegistered.infoModal.notInSystem')}`,
          i18n.t('notRegistered.infoModal.correctEmail'),
          `${i18n.t('notRegistered.infoModal.emailHelp')} ${settings.supportEmail}`,
        ].join('\n\n'),
      });
    }
    // Only the end of a check routes the member.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [status]);

  const check = () => void dispatch(actions.checkEmailRegistrationStatus(username));
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <Input
        name={i18n.t('emailaddress')}
        value={username}
        onChangeText={setUsername}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        editable={!isBusy}
        onSubmitEditing={check}
        testID="signin:id/emailInput"
      />
      <Button
        label={i18n.t('continue')}
        type={isBusy ? 'processing' : 'primary'}
        onPress={check}
        testID="signin:id/continue"
      />
      <View style={styles.row}>
        <Text size="smRegular">{i18n.t('dontHaveAccount')} </Text>
        <Button
          type="text"
          size="small"
          label={i18n.t('signup')}
          testID="signin:id/signup"
          onPress={() => navigation.push(ROUTES.signup())}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: commonPadding, paddingTop: spacing.s7, gap: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
