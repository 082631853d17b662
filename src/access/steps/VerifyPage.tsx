/*
 * Lays out a page that asks the member to open a mail: heading, messages, the address and an
 * envelope, then buttons to resend, restart and confirm. It keeps no state and sends nothing; the
 * presses go to the handlers in the props. The toast's texts come from the plain t instead of the
 * hook, so createResendToast can be called from an event handler.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { t } from '@/i18n';
import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, Button, Icon, Layout, ScrollView, Text } from '@/ui';

/**
 * The messages must differ from one another, because each text is also its React key.
 */
interface Props {
  title: string;
  /** What the member has to do with the mail to this address. */
  messages: string[];
  /**
   * Shown in bold below the messages, so that the member can spot a mistyped address.
   */
  email: string;
  resendEmail: () => void;
  /** Leaves for the wizard's beginning, where that is possible. */
  restart?: () => void;
  /**
   * Runs when the member presses done. Nothing on this page checks by itself whether the mail was
   * opened.
   */
  checkVerification: () => void;
  isLoading: boolean;
}

const ICON_SIZE = 100;

/** Tells that the mail is on its way once more. */
export const createResendToast = (userEmail: string) => ({
  title: t('resendEmailTitle'),
  msg: t('resendEmailMsg', { userEmail }),
});

/** Waits for the member to open a mail that proves their address. */
export function VerifyPage(props: Props) {
  const { title, messages, email, resendEmail, restart, checkVerification, isLoading } = props;
  const i18n = useTranslator();
  // The done button stands outside the ScrollView and so doesn't scroll away with long texts. The
  // overlay comes last to lie over everything while isLoading holds.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" size="xxlBold">
          {title}
        </Text>
        <View style={styles.texts}>
          {messages.map((message) => (
            <Text key={message} style={styles.centered}>
              {message}
            </Text>
          ))}
          <Text size="mdBold" style={styles.centered} testID="verify:id/email">
            {email}
          </Text>
        </View>
        <View style={styles.icon} aria-hidden>
          <Icon name="envelope" type="light" size={ICON_SIZE} color={baseColors.primary} />
        </View>
        <Button
          type="text"
          size="medium"
          label={i18n.t('resendEmail')}
          onPress={resendEmail}
          testID="verify:id/resend"
        />
        {restart && (
          <Button
            type="text"
            size="medium"
            label={i18n.t('restart')}
            onPress={restart}
            testID="verify:id/restart"
          />
        )}
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <Button label={i18n.t('done')} onPress={checkVerification} testID="verify:id/done" />
      </Layout.FixedModalFooterButton>
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: commonPadding, paddingTop: spacing.s1 },
  texts: { gap: spacing.s1, marginTop: spacing.s5 },
  centered: { textAlign: 'center' },
  icon: { alignItems: 'center', marginVertical: spacing.s5 },
});
