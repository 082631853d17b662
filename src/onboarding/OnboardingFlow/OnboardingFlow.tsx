import { useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider, useStore } from 'react-redux';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ViewProps } from '@/core/logic';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { Button, CloseButton, Text } from '@/ui';

import { OnboardingProgressBar } from '../OnboardingProgressBar';

import { COMPONENTS } from './components';
import { createHeldStore } from './heldStore';
import type { StepProps } from './types';
import { WithOnboardingFlowBase, type FlowProps } from './useOnboardingFlow';

type Props = ViewProps<typeof WithOnboardingFlowBase>;

const BAR_HEIGHT = 44;

const Bar = ({ hasBackButton, hasSkipButton, navbarTitle, ...props }: Props) => (
  <View style={styles.bar}>
    <View style={styles.side}>
      {hasBackButton && (
        <CloseButton isModal={false} onPress={props.back} testID="onboarding:id/back" />
      )}
    </View>
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {navbarTitle}
    </Text>
    <View style={[styles.side, styles.right]}>
      {hasSkipButton && (
        <Button
          type="text"
          size="small"
          testID="onboarding:id/barSkip"
          label={props.rightButtonLabel}
          onPress={props.onSkip}
          style={styles.skip}
        />
      )}
    </View>
  </View>
);

/** The bar, how far the group is, and the step's own screen. */
const Page = WithOnboardingFlowBase(function Page(props) {
  const { step, hasBar, hasOnboardingProgress } = props;
  const Step = COMPONENTS[step] as ComponentType<StepProps> | undefined;
  return (
    <SafeAreaView edges={['top']} style={[styles.page, { backgroundColor: baseColors.white }]}>
      {hasOnboardingProgress && <OnboardingProgressBar step={step} />}
      {hasBar && <Bar {...props} />}
      <View style={styles.page}>{Step && <Step {...props} isOnboarding />}</View>
    </SafeAreaView>
  );
});

/** A page of the walk. The next step opens above it, and a step back leads here again. */
export function OnboardingFlow(props: FlowProps) {
  const store = useStore();
  const [held] = useState(() => createHeldStore(store));
  return (
    <Provider store={held.store}>
      <Page {...props} held={held} />
    </Provider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: BAR_HEIGHT,
    paddingHorizontal: commonPadding,
    gap: spacing.s1,
  },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { ...appFonts.mdBold, textAlign: 'center', flexShrink: 1 },
  skip: { paddingHorizontal: 0 },
});
