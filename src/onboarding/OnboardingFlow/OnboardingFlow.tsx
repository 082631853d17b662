import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider, useStore } from 'react-redux';
import { SafeAreaView } from 'react-native-safe-area-context';

import { appFonts, baseColors } from '@/theme';
import { StepBar } from '@/ui';

import { OnboardingProgressBar } from '../OnboardingProgressBar';

import { COMPONENTS } from './components';
import { createHeldStore } from './heldStore';
import type { StepProps } from './types';
import { WithOnboardingFlowBase, type FlowProps } from './useOnboardingFlow';

/** The bar, how far the group is, and the step's own screen. */
const Page = WithOnboardingFlowBase(function Page(props) {
  const { step, hasBar, hasOnboardingProgress } = props;
  const Step = COMPONENTS[step] as ComponentType<StepProps> | undefined;
  return (
    <SafeAreaView edges={['top']} style={[styles.page, { backgroundColor: baseColors.white }]}>
      {hasOnboardingProgress && <OnboardingProgressBar step={step} />}
      {hasBar && (
        <StepBar
          title={props.navbarTitle}
          titleStyle={appFonts.mdBold}
          back={props.hasBackButton && { onPress: props.back, testID: 'onboarding:id/back' }}
          button={
            props.hasSkipButton && {
              label: props.rightButtonLabel,
              onPress: props.onSkip,
              testID: 'onboarding:id/barSkip',
            }
          }
        />
      )}
      <View style={styles.page}>{Step && <Step {...props} isOnboarding />}</View>
    </SafeAreaView>
  );
});

/**
 * A page of the walk. The next step opens above it, and a step back leads here again. While it is covered, its
 * selectors see a state that stands still (`heldStore.ts`).
 */
export function OnboardingFlow(props: FlowProps) {
  const store = useStore();
  const [held] = useState(() => createHeldStore(store));
  return (
    <Provider store={held.store}>
      <Page {...props} held={held} />
    </Provider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
