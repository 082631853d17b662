/*
 * Draws the change-password screen from the props that useChangePassword prepares, adding layout
 * and focus handling of its own. One of two views is shown: a notice with a button that opens an
 * outside page, or a form of three password inputs. The inputs register themselves in a ref under
 * their field names, so that the keyboard's next key can walk from one to the following and the
 * last one submits.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { ALERT_TIMEOUT } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { Button, FixedHeader, Icon, IOSKeyboardSpacer, Text, useFixedHeader } from '@/ui';

import { PasswordInput } from '../../steps/PasswordInput';

import { PASSWORDS, WithChangePasswordBase, type PasswordField } from './useChangePassword';

type Props = ViewProps<typeof WithChangePasswordBase>;

/**
 * Object.values keeps the order in which PASSWORDS is written. That order decides the layout, the
 * path of the next key and, through index 0, which input is offered the current password by
 * autofill.
 */
const FIELDS = Object.values(PASSWORDS);
/**
 * In milliseconds: the least time between two scroll events handed to the header.
 */
const SCROLL_INTERVAL = 100;

/** The virtual care keeps its members' passwords itself. */
function QuarnPassword(props: Props) {
  const { navigation, title, quarnInfoText, quarnButonText, openQuarnPasswordURL } = props;
  return (
    <View style={styles.content}>
      <FixedHeader title={title} navigation={navigation} />
      <Text color={baseColors.grey40} style={styles.info}>
        {quarnInfoText}
      </Text>
      <Button
        type="whiteOutline"
        label={quarnButonText}
        icon={
          <Icon
            name="external-link"
            type="regular"
            size={spacing.s4}
            color={baseColors.secondary}
          />
        }
        buttonContent={styles.iconLast}
        onPress={openQuarnPasswordURL}
      />
    </View>
  );
}

function PasswordForm(props: Props) {
  const { navigation, title, texts, fieldErrors, isLoading, isChanged } = props;
  const { onChange, submitChangePassword } = props;
  const i18n = useTranslator();
  const header = useFixedHeader();
  // Kept in a ref because the timer below is set once, on mount, and has to see the value as it
  // stands when it fires. State would give it the value of the first render.
  const hasBegun = useRef(false);
  const inputs = useRef<Partial<Record<PasswordField, { focus(): void } | null>>>({});

  useEffect(() => {
    // A field that takes the focus while the screen still slides in would jerk it. Whoever has begun
    // to type by then keeps their field.
    const timer = setTimeout(() => {
      if (!hasBegun.current) inputs.current.currentPassword?.focus();
    }, ALERT_TIMEOUT);
    // Leaving the screen early cancels the timer, so it does not try to focus an input that is
    // gone.
    return () => clearTimeout(timer);
  }, []);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      scrollEventThrottle={SCROLL_INTERVAL}
      onScroll={header.onScroll}
    >
      <FixedHeader title={title} navigation={navigation} onRef={header.onRef} />
      {FIELDS.map((field, index) => {
        // Undefined for the last field: at index 2, FIELDS[3] does not exist, so
        // confirmNewPassword shows the done key, blurs and submits. The other two show next and
        // keep the focus while handing it on, so the keyboard does not close in between.
        const next = FIELDS[index + 1];
        return (
          <PasswordInput
            key={field}
            name={i18n.t(field)}
            value={texts[field]}
            onChangeText={onChange(field)}
            error={fieldErrors[field]}
            textAlign="left"
            inputTextStyle={styles.input}
            autoComplete={index ? 'new-password' : 'current-password'}
            returnRef={(input) => {
              // The value may be null, which is why the calls to focus are optional.
              inputs.current[field] = input;
            }}
            focusCallback={() => {
              // Taking the focus is enough to count as having begun; no character need be typed
              // for the timer to leave the member's field alone.
              hasBegun.current = true;
            }}
            returnKeyType={next ? 'next' : 'done'}
            blurOnSubmit={!next}
            onSubmitEditing={() => (next ? inputs.current[next]?.focus() : submitChangePassword())}
            testID={`changePassword:id/${field}`}
          />
        );
      })}
      <Button
        label={i18n.t('submit')}
        type={isLoading ? 'processing' : 'primary'}
        disabled={isChanged}
        onPress={submitChangePassword}
        style={styles.submit}
        testID="changePassword:id/submit"
      />
      <IOSKeyboardSpacer />
    </ScrollView>
  );
}

/** Changes the member's password, which ends their session. */
export const ChangePassword = WithChangePasswordBase(function ChangePassword(props) {
  // The split is between two components, not inside one, so the form's refs and focus timer do not
  // exist in the Quarn view.
  return props.isQuarn ? <QuarnPassword {...props} /> : <PasswordForm {...props} />;
});

const { fontFamily, fontSize } = appFonts.lgMedium;

const styles = StyleSheet.create({
  input: { fontFamily, fontSize },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s7 },
  submit: { marginTop: spacing.s1 },
  info: { marginBottom: spacing.s5 },
  iconLast: { flexDirection: 'row-reverse' },
});
