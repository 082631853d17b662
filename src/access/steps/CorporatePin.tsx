/*
 * Takes a company PIN, has it checked as soon as the last digit is in, and shows a check mark
 * before the wizard goes on. PinDots hands the text to pinReturned, which sends a full entry, and
 * the outcome is read from the store as hasError and isPin. A refusal empties the entry and shows
 * the error; success mounts CheckMark, whose end leads through onAnimationEnd to callback. A cover
 * lies over the page from the request until the step is left, so nothing can be typed in between.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { actions, constants, selectors } from '@/session';
import { baseColors, overlays, spacing } from '@/theme';
import { CalculatingCircles, FieldError, Icon, PinDots, Text, type PinDotsHandle } from '@/ui';
import { useSubmit } from '@/core/hooks/useSubmit';

import { Logo } from '../screens/Logo';
import type { StepProps } from '../wizards/wizard';

import { StepPage } from './StepPage';

const ANIMATION_DURATION = 1200;
/**
 * The pause after the fade: the step is left about 1700 ms after the check mark appears, 1200 for
 * the fade and 500 here.
 */
const REPORT_DELAY = 500;
const DEFAULT_LENGTH = 4;

function useCorporatePin({ step, callback }: StepProps) {
  const dispatch = useAppDispatch();
  // Takes the place of the global setTimeout within this hook, so both delays below go through
  // useTimers.
  const { setTimeout } = useTimers();
  // With || a length of 0 falls back to 4 as well as a missing one; a length of 0 would make an
  // empty text count as a full entry.
  const numOfDigits = useAppSelector(selectors.getGlobalSettings).pin?.numbers || DEFAULT_LENGTH;
  const hasError = Boolean(useAppSelector(selectors.getCompanyError));
  const isPin = useAppSelector(selectors.isPin);
  const entry = useRef<PinDotsHandle>(null);
  // A ref, because the delayed focus must see the value of that moment and a change needs no new
  // render.
  const isBegun = useRef(false);
  const [pin, setPin] = useState('');
  const [showCheck, setShowCheck] = useState(false);

  // Success does not call callback here. It only shows the check mark, and the wizard waits for
  // onAnimationEnd.
  const { isSending, send } = useSubmit(() => {
    if (hasError) entry.current?.clearText();
    else if (isPin) setShowCheck(true);
  });

  useEffect(() => {
    // What another screen has asked for in vain is no wrong PIN.
    dispatch(actions.clearCompanyConfigurationError());
    setTimeout(() => {
      // The focus empties the entry.
      if (!isBegun.current) entry.current?.focus();
    }, constants.DELAY_RENDER_TIME);
  }, [dispatch, setTimeout]);

  return {
    entry,
    numOfDigits,
    pin,
    hasError: hasError && pin !== '',
    isLoading: isSending,
    showCheck,
    // With four digits, "123" only takes an old error away, while "1234" is also sent. An empty
    // text does neither, so emptying the entry after a refusal leaves the message standing.
    pinReturned(text: string) {
      isBegun.current = true;
      if (text.length === numOfDigits) {
        send(() => {
          // Keeps the PIN that was sent, since the error text names it after the entry itself has
          // been emptied.
          setPin(text);
          return dispatch(actions.getProgramConfigurations({ pin: text }));
        });
      }
      if (text && hasError) dispatch(actions.clearCompanyConfigurationError());
    },
    onAnimationEnd() {
      setTimeout(() => {
        setShowCheck(false);
        callback(step);
      }, REPORT_DELAY);
    },
  };
}

/** Comes up slowly, and tells when it is there. */
function CheckMark({ onEnd }: { onEnd: () => void }) {
  // The initialiser function creates the value once; written as a plain argument, a new
  // Animated.Value would be made and dropped at each render.
  const [opacity] = useState(() => new Animated.Value(0));
  // Keeps the first onEnd, so a new function from the parent does not restart the fade. It is
  // wrapped because useState would call a bare function as its initialiser.
  const [end] = useState(() => onEnd);
  useEffect(() => {
    const fadeIn = Animated.timing(opacity, {
      toValue: 1,
      duration: ANIMATION_DURATION,
      useNativeDriver: true,
    });
    // Stopping the animation also calls this, with finished false, so a check mark that is
    // unmounted halfway does not move the wizard on.
    fadeIn.start(({ finished }) => finished && end());
    return () => fadeIn.stop();
  }, [opacity, end]);
  return (
    <Animated.View style={{ opacity }}>
      <Icon name="check" size={spacing.s9} color={baseColors.secondary} />
    </Animated.View>
  );
}

function CorporatePinView(props: ReturnType<typeof useCorporatePin>) {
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
}

export const WithCorporatePinBase = withLogic(useCorporatePin);
/** Asks for the PIN by which a partner programme knows the member's company. */
export const CorporatePin = WithCorporatePinBase(CorporatePinView);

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
