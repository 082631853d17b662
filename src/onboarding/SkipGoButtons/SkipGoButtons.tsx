import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';
import { Button } from '@/ui';

import { WithSkipEAPModalsLogic } from './useSkipEAPModals';
import { WithSkipGoButtonsBase } from './useSkipGoButtons';

/** The foot of a step: pass it, or go on with it. */
export const SkipGoButtons = WithSkipEAPModalsLogic(
  WithSkipGoButtonsBase(function SkipGoButtons(props) {
    const { customButtons, hasSkipGoBtns, hasSkipButton = true, isButtonLoading } = props;
    const { leftButtonLabel, rightButtonLabel, onboardingNewDesign: isNew } = props;
    const isSkippable = hasSkipButton && !props.screen?.required;
    const place = isNew ? undefined : styles.half;
    const skipButton = isSkippable && (
      <Button
        testID="onboarding:id/skip"
        type="whiteOutline"
        size="large"
        style={place}
        label={leftButtonLabel || props.skipButtonLabel}
        onPress={props.onSkip}
      />
    );
    return (
      <View style={props.style}>
        {customButtons}
        {hasSkipGoBtns && (
          <View style={isNew ? styles.column : styles.row}>
            {!isNew && skipButton}
            <Button
              testID="onboarding:id/go"
              type={isButtonLoading ? 'processing' : 'primary'}
              size="large"
              style={place}
              label={rightButtonLabel || props.goButtonLabel}
              onPress={props.onGo}
            />
            {isNew && skipButton}
          </View>
        )}
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  column: { gap: spacing.s2 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  half: { flex: 1, paddingHorizontal: spacing.s1 },
});
