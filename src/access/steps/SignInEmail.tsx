/*
 * Asks for an e-mail address, looks up its registration status and goes on accordingly: to the
 * password, to registration, to a sign-on service, or to a message that the address is unknown.
 * checkEmail starts the lookup, the answer arrives in the store as registrationStatus, and the
 * handler given to useSubmit acts on it once. The status is cleared both before a lookup and after
 * its use, so that one answer cannot steer the next attempt.
 */
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isQuarn } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { escapeHtml } from '@/core/utils/parsers';
import { actions, constants, selectors } from '@/session';
import { appFonts, baseColors, spacing } from '@/theme';
import { Button, Text } from '@/ui';
import { useSubmit } from '@/core/hooks/useSubmit';

import { sso } from '../services/sso';
import { useSamlReturn, useUnfinishedRegistration } from '../wizards/signInEvents';
import type { StepProps } from '../wizards/wizard';

import { EmailInput } from './EmailInput';
import { openHelp, SUPPORT_LINK } from './helpModal';
import { StepPage } from './StepPage';

const { LOGIN_ITEM_IDS, USER_REGISTRATION_STATUS } = constants;

function useSignInEmail(props: StepProps) {
  const { navigation, step, callback } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const remembered = useAppSelector((state) => selectors.getUser(state).username);
  const isLogining = useAppSelector(selectors.isLogining);
  // The virtual care's new members get their account while they wait here.
  const isCreatingAccount = useAppSelector(selectors.isCreatingAccount);
  // The answer of the lookup is read from the store here, not from what the dispatch returns.
  const registrationStatus = useAppSelector(selectors.getRegistrationStatus);
  const ssoLoginURL = useAppSelector(selectors.getSSOLoginURLNewFlow);
  // An empty remembered name becomes undefined, the one value for which checkEmail does nothing.
  const [username, setUsername] = useState<string | undefined>(remembered || undefined);
  const isCheckingSamlStatus = useSamlReturn(props);
  useUnfinishedRegistration(navigation);

  const showNotFoundModal = () => {
    // The typed address is escaped because it is placed in HTML; an angle bracket in it would
    // otherwise be read as markup. The translated texts and SUPPORT_LINK go in as they are.
    const htmlText = [
      `<b>${escapeHtml(username ?? '')}</b> ${i18n.t('notRegistered.infoModal.notInSystem')}`,
      i18n.t('notRegistered.infoModal.correctEmail'),
      `${i18n.t('notRegistered.infoModal.emailHelp')} ${SUPPORT_LINK}`,
    ].join('<br><br>');
    const title = i18n.t('notRegistered.infoModal.title');
    const buttonTitle = i18n.t('close');
    openHelp(navigation, { title, buttonTitle, htmlText }, appFonts.smRegular);
  };

  const proceedNextStep = () => {
    // A status without a case, or none at all, leads nowhere, and the member stays on this page.
    switch (registrationStatus) {
      case USER_REGISTRATION_STATUS.notFound:
        return showNotFoundModal();
      case USER_REGISTRATION_STATUS.registered:
        // The username travels along, so that the sign-in step can be told which address was
        // checked.
        return callback(step, LOGIN_ITEM_IDS.signin, { username });
      // Both statuses take the same way out: an address that belongs to a sign-on service goes to
      // its login URL whether or not it is registered yet.
      case USER_REGISTRATION_STATUS.registeredSSO:
      case USER_REGISTRATION_STATUS.notRegisteredSSO:
        return sso.triggerSamlSSOFromNewLoginFlow(ssoLoginURL);
      case USER_REGISTRATION_STATUS.notRegistered:
        // What an abandoned sign-on has left behind would become part of the new account.
        dispatch(actions.clearUserSSOInfo());
        return callback(step, LOGIN_ITEM_IDS.register);
      case USER_REGISTRATION_STATUS.registeredQMZK:
        return sso.openQuarnLoginUrl();
    }
  };

  // The handler uses registrationStatus and username as they were in its own render, so it depends
  // on being run from a render that already has the answer.
  const { isSending, send } = useSubmit(() => {
    // Who has gone on to another screen meanwhile is left in peace there.
    if (navigation.isFocused()) proceedNextStep();
    // Runs even when the screen has lost focus, so an answer that was not acted on is dropped as
    // well. It has to follow proceedNextStep, which still needs the status.
    dispatch(actions.clearRegistrationStatus());
  });
  return {
    username,
    isBusy: isSending || isLogining || isCheckingSamlStatus || isCreatingAccount,
    setUsername,
    checkEmail() {
      if (username === undefined) return;
      // Clearing and looking up happen in one callback, in this order; the other way round could
      // wipe out the new answer. The lookup's result is returned to send.
      send(() => {
        // A check that ended after its screen was left has told of another address.
        dispatch(actions.clearRegistrationStatus());
        return dispatch(actions.checkEmailRegistrationStatus(username));
      });
    },
    // A push leaves this screen mounted beneath the new one, so a lookup can still end here while
    // another screen is in front.
    onSignUp: () => navigation.push(ROUTES.signup()),
  };
}

function SignInEmailView(props: StepProps & ReturnType<typeof useSignInEmail>) {
  const { navigation, username, isBusy, setUsername, checkEmail, onSignUp } = props;
  const i18n = useTranslator();
  const isQuarnEdition = useAppSelector(isQuarn);
  // A layout effect sets the header title before the screen is painted, so no other title flashes
  // up first.
  useLayoutEffect(() => navigation.setOptions({ title: i18n.t('signin') }), [navigation, i18n]);
  // The return key and the continue button both run checkEmail. While isBusy holds, the address is
  // locked and the sign-up link is disabled, so neither can interfere with a running lookup.
  return (
    <StepPage>
      <View style={styles.band} />
      <EmailInput
        name={i18n.t('emailaddress')}
        value={username ?? ''}
        onChangeText={setUsername}
        returnKeyType="next"
        editable={!isBusy}
        onSubmitEditing={checkEmail}
        testID="signin:id/emailInput"
      />
      <Button
        label={i18n.t('continue')}
        type={isBusy ? 'processing' : 'primary'}
        useQuarnColors={isQuarnEdition}
        onPress={checkEmail}
        testID="signin:id/continue"
      />
      <View style={styles.row}>
        <Text size="smRegular" color={baseColors.grey40}>
          {i18n.t('dontHaveAccount')}{' '}
        </Text>
        <Button
          type="text"
          size="small"
          label={i18n.t('signup')}
          onPress={onSignUp}
          disabled={isBusy}
          style={styles.link}
          testID="signin:id/signup"
        />
      </View>
    </StepPage>
  );
}

/**
 * Exported apart from the view, so that the same logic can be joined to another one.
 */
export const WithSignInEmailBase = withLogic(useSignInEmail);
/** Asks for the e-mail address and finds out how it signs in. */
export const SignInEmail = WithSignInEmailBase(SignInEmailView);

const styles = StyleSheet.create({
  band: { height: spacing.s3 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  link: { paddingHorizontal: 0 },
});
