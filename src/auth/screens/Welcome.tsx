import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { appName } from '@/app/editions';
import { useIncomingLinks } from '@/app/links';
import { withLogic } from '@/app/logic';
import type { ScreenProps } from '@/app/navigationRef';
import { ROUTES } from '@/app/routes';
import { global } from '@/app/session';
import { useTranslator } from '@/app/useTranslator';
import { tracker } from '@/app/tracker';
import { Platform } from '@/platform/os';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { AlertComponent, Button, Icon, Text } from '@/ui';

import { useSlides } from './useSlides';

function useWelcome({ navigation }: ScreenProps) {
  const i18n = useTranslator();
  const slides = useSlides();
  const { environment } = global.systemEnvironment;
  useIncomingLinks(navigation);
  useEffect(() => tracker.logEvent('PreLogin_View_Page1'), []);
  return {
    slides: slides.map((slide) => ({
      icon: slide.icon_image,
      title: i18n.t(slide.titleSlug),
      description: i18n.t(slide.descriptionSlug),
    })),
    signinLabel: i18n.t('signin') + (environment === 'live' ? '' : ` ${environment}`),
    signupLabel: i18n.t('signup'),
    onSignIn: () => navigation.push(ROUTES.signInFlow()),
    onSignUp: () => navigation.push(ROUTES.signup()),
  };
}

type Logic = ReturnType<typeof useWelcome>;

function WelcomeView({ slides, signinLabel, signupLabel, onSignIn, onSignUp }: Logic) {
  return (
    <View style={styles.screen}>
      <AlertComponent />
      <Text size="xxlBold" color={baseColors.primary} style={styles.logo}>
        {appName}
      </Text>
      <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
        {slides.map(({ icon, title, description }) => (
          <View key={icon} style={styles.slide}>
            <Icon name={icon} size={windowSize.width / 3} color={baseColors.primary} type="light" />
            <Text size="xlBold" style={styles.centered}>
              {title}
            </Text>
            <Text color={baseColors.grey40} style={styles.centered}>
              {description}
            </Text>
          </View>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <Button testID="welcome:id/signin" label={signinLabel} onPress={onSignIn} />
        <Button
          testID="welcome:id/signup"
          type="whiteOutline"
          label={signupLabel}
          onPress={onSignUp}
        />
      </View>
    </View>
  );
}

export const WithWelcomeBase = withLogic(useWelcome);
/** The first screen of a signed-out member. */
export const Welcome = WithWelcomeBase(WelcomeView);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: baseColors.white,
    paddingTop: Platform.OS === 'ios' ? spacing.s12 : spacing.s8,
  },
  logo: { textAlign: 'center' },
  slide: {
    width: windowSize.width,
    padding: commonPadding * 2,
    gap: spacing.s3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centered: { textAlign: 'center' },
  buttons: { padding: commonPadding, paddingBottom: spacing.s8, gap: spacing.s2 },
});
