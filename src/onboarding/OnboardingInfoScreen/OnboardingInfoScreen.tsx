import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { appFonts, baseColors, spacing } from '@/theme';
import { Icon, ListLoading, Text } from '@/ui';
import { components as wellbeing } from '@/wellbeing';

import { SkipGoButtons } from '../SkipGoButtons';

import { WithOnboardingInfoScreenBase } from './useOnboardingInfoScreen';

type Props = ViewProps<typeof WithOnboardingInfoScreenBase>;

/** What the group earns, and how long it takes. */
function EarnPart({ screen, isLoading, earnText, points, timeText }: Props) {
  return (
    <View style={styles.earn}>
      {screen?.points !== 0 && !isLoading && (
        <Text size="mdMedium">
          {earnText} <Text style={{ color: baseColors.primary }}>{points}</Text>
        </Text>
      )}
      <View style={styles.time}>
        <Icon name="clock" type="light" size={spacing.s4} color={baseColors.grey40} />
        <Text style={[appFonts.smRegular, { color: baseColors.grey40 }]}>{timeText}</Text>
      </View>
    </View>
  );
}

function Body(props: Props) {
  const { customBody, hasEarnPart, isLoading, isAboutDevices } = props;
  if (props.onboardingNewDesign && props.isWelcomeUserScreen) return customBody;
  if (isLoading && !isAboutDevices) return <ListLoading />;
  return (
    <>
      {customBody}
      {hasEarnPart && <EarnPart {...props} />}
    </>
  );
}

/** The page of a step: what its group is about, the step's own content, and the way on. */
export const OnboardingInfoScreen = WithOnboardingInfoScreenBase(
  function OnboardingInfoScreen(props) {
    const { customButtons, hasSkipGoBtns } = props;
    return (
      <wellbeing.InfoScreen
        {...props}
        customBody={<Body {...props} />}
        customButtons={<SkipGoButtons {...props} />}
        hasNextButton={!customButtons && !hasSkipGoBtns}
      />
    );
  },
);

const styles = StyleSheet.create({
  earn: { alignItems: 'center', gap: spacing.s1, marginTop: spacing.s2 },
  time: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
});
