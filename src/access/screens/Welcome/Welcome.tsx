/*
 * Composes the welcome screen from the logic that WithWelcomeBase hands in. A Quarn build first
 * shows the launch alone, until onEnd flips a state and the real screen takes its place. After
 * that Fernwise gets glyph slides without a logo, Quarn a still picture, and other builds the
 * animated slides, with the same pair of buttons beneath.
 */
import { useContext, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { AlertComponent, Button } from '@/ui';

import { Logo } from '../Logo';

import { QuarnLaunch, QuarnPicture } from './QuarnWelcome';
import { isShorterThan } from './size';
import { GlyphSlides, PictureSlides } from './Slides';
import { WithWelcomeBase, type WelcomeLogic } from './useWelcome';

function Buttons(props: WelcomeLogic) {
  const { isFernwise, isQuarn, isLoggingInQuarn, changeEnv, delayLongPress } = props;
  // For other builds the style is false, which React Native ignores.
  const common = {
    isLoading: isLoggingInQuarn,
    useQuarnColors: isQuarn,
    style: isFernwise && styles.slim,
  };
  const longPress = { onLongPress: changeEnv, delayLongPress };
  // The long press sits on both the wrapper and the button, so it still reaches changeEnv while
  // the button is loading. The wrapper is neither accessible nor a tab stop, so screen readers and
  // keyboards meet one sign-in control and not two.
  const signIn = (
    // A busy button takes no presses, and the long one counts at all times.
    <Pressable
      key="signin"
      accessible={false}
      tabIndex={-1}
      {...longPress}
      style={isFernwise && styles.half}
    >
      <Button
        {...common}
        {...longPress}
        testID="welcome:id/signin"
        type={isFernwise ? 'whiteOutline' : 'primary'}
        label={props.signinLabel}
        onPress={props.onSignIn}
      />
    </Pressable>
  );
  // Fernwise sets the buttons side by side at equal width and fills the sign-up; elsewhere they
  // are stacked and the sign-in is the filled one.
  return (
    <View style={[styles.buttons, isFernwise && styles.sideBySide]}>
      {signIn}
      <View style={isFernwise && styles.half}>
        <Button
          {...common}
          testID="welcome:id/signup"
          type={isFernwise ? 'primary' : 'whiteOutline'}
          label={props.signupLabel}
          onPress={props.onSignUp}
        />
      </View>
    </View>
  );
}

/** The first screen of a signed-out member. */
export const Welcome = WithWelcomeBase(function Welcome(props) {
  const { navigation, slides, isFernwise, isQuarn } = props;
  // The context is null without a provider above, hence the empty object and the zeros.
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const [quarnAnimationPlayed, setPlayed] = useState(false);
  // The hooks stand above this early return, since React needs the same ones in both phases. The
  // state lives in the component, so a new mount plays the launch again.
  if (isQuarn && !quarnAnimationPlayed) {
    return (
      <View style={styles.screen}>
        <AlertComponent />
        <QuarnLaunch onEnd={() => setPlayed(true)} />
      </View>
    );
  }
  const quarnLogo = isQuarn ? styles.quarnLogo : undefined;
  // A short screen wins over the build: below 600 the logo is 30 high even for Quarn, which
  // otherwise gets 36.
  const imageStyle = isShorterThan(600) ? styles.smallLogo : quarnLogo;
  // The larger of the two counts, not their sum: with no inset at the bottom, spacing.s3 still
  // keeps the buttons off the edge.
  const insets = { paddingTop: top, paddingBottom: Math.max(bottom, spacing.s3) };
  return (
    <View style={[styles.screen, insets]}>
      <AlertComponent />
      {isFernwise ? (
        <View style={styles.glyphs}>
          <GlyphSlides slides={slides} />
        </View>
      ) : (
        <>
          <Logo isAuth isQuarnMobileWelcome={isQuarn} imageStyle={imageStyle} />
          {isQuarn ? (
            <QuarnPicture />
          ) : (
            <View style={styles.slides}>
              <PictureSlides slides={slides} navigation={navigation} />
            </View>
          )}
        </>
      )}
      <Buttons {...props} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseColors.white },
  smallLogo: { width: windowSize.width, height: 30 },
  quarnLogo: { width: windowSize.width, height: 36, alignSelf: 'center' },
  slides: { flex: 1, justifyContent: 'center' },
  glyphs: { flex: 1 },
  buttons: { paddingHorizontal: commonPadding, paddingTop: spacing.s2, gap: spacing.s2 },
  sideBySide: { flexDirection: 'row' },
  half: { flex: 1 },
  slim: { paddingHorizontal: spacing.s1 },
});
