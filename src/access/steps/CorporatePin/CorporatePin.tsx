/*
 * Draws the PIN step: the entry, the error beneath it and a cover that shows circles during the
 * check and a check mark after it. The logic comes from WithCorporatePinBase, and the view reports
 * back through pinReturned for text and onAnimationEnd for the end of the fade. CheckMark runs its
 * animation once per mount, so it has to be mounted only when showCheck turns true.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { useNativeDriver } from '@/platform/animation';
import { baseColors, overlays, spacing } from '@/theme';
import { CalculatingCircles, FieldError, Icon, PinDots, Text } from '@/ui';

import { Logo } from '../../screens/Logo';
import { StepPage } from '../StepPage';

import { WithCorporatePinBase } from './useCorporatePin';

const ANIMATION_DURATION = 1200;

/** Comes up slowly, and tells when it is there. */
function CheckMark({ onEnd }: { onEnd: () => void }) {
  // Held in state so that the same animated value lasts through all renders; a new one would put
  // the opacity back to 0.
  const [opacity] = useState(() => new Animated.Value(0));
  // The outer arrow is needed because useState calls a function it is given: a bare onEnd would
  // run at the first render and its result would be kept.
  const [end] = useState(() => onEnd);
  useEffect(() => {
    const fadeIn = Animated.timing(opacity, {
      toValue: 1,
      duration: ANIMATION_DURATION,
      useNativeDriver,
    });
    // finished is true only if the fade reached its end; the stop in the cleanup reports false,
    // and then end is not called.
    fadeIn.start(({ finished }) => finished && end());
    return () => fadeIn.stop();
  }, [opacity, end]);
  return (
    <Animated.View style={{ opacity }}>
      <Icon name="check" size={spacing.s9} color={baseColors.secondary} />
    </Animated.View>
  );
}

/** Asks for the PIN by which a partner programme knows the member's company. */
export const CorporatePin = WithCorporatePinBase(function CorporatePin(props) {
  const { entry, numOfDigits, pin, hasError, isLoading, showCheck } = props;
  const i18n = useTranslator();
  return (
    <View style={styles.screen}>
      <StepPage>
        <Logo isSaved />
        <Text size="lgMedium" style={styles.centered}>
          {i18n.t('enterPIN')}
        </Text>
        <PinDots
          ref={entry}
          numOfDigits={numOfDigits}
          callback={props.pinReturned}
          obfuscate={false}
        />
        {hasError && <FieldError error={i18n.t('pinError', { pin })} style={styles.centered} />}
      </StepPage>
      {(isLoading || showCheck) && (
        <View style={styles.cover} accessibilityViewIsModal>
          {showCheck ? <CheckMark onEnd={props.onAnimationEnd} /> : <CalculatingCircles />}
        </View>
      )}
    </View>
  );
});

/**
 * The cover fills its parent and comes after StepPage in the tree, which puts it on top of the
 * page without a zIndex.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  centered: { textAlign: 'center', marginRight: 0 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: overlays.light,
  },
});
