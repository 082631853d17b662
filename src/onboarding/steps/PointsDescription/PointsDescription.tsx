import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { appFonts, baseColors, spacing } from '@/theme';
import { Icon, ProgressCircle, Text } from '@/ui';

import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';

import {
  CROP_DEGREE,
  HEIGHT,
  ICON_SIZE,
  LEVEL_RING_WIDTH,
  SIZE,
  WithPointsDescriptionBase,
} from './usePointsDescription';

type Props = ViewProps<typeof WithPointsDescriptionBase>;

const Question = ({ color }: { color?: string }) => (
  <Icon name="question-circle" type="light" size={ICON_SIZE} color={color} />
);

function Ring(props: Props) {
  const { percentage, showLevelAlert } = props;
  return (
    <View style={styles.ring}>
      <ProgressCircle
        size={SIZE}
        width={LEVEL_RING_WIDTH}
        cropDegree={CROP_DEGREE}
        isTouchable={false}
        fill={percentage}
        backgroundColor={baseColors.grey70}
        tintColor={baseColors.primary}
      />
      <View style={styles.middle}>
        <Text size="mdMedium">{props.levelName}</Text>
        <Text size="xxxxlBold">{`${percentage} %`}</Text>
        <Text size="smRegular">
          <Text size="smBold">{props.scoreForPeriod}</Text>
          {` / ${props.neededPoints}`}
        </Text>
        <Pressable accessibilityRole="button" onPress={showLevelAlert} style={styles.row}>
          <Text size="smRegular">
            <Text size="smBold">{props.daysLeft}</Text>
            {` ${props.leftText}`}
          </Text>
          <Question />
        </Pressable>
      </View>
    </View>
  );
}

const Level = (props: Props) => (
  <View style={styles.body}>
    <Ring {...props} />
    {props.levelStatus ? (
      <Text size="mdMedium" style={styles.centred}>
        {props.levelStatus}
      </Text>
    ) : null}
    <Text size="smRegular" color={baseColors.grey40} style={styles.centred}>
      {props.progressSubtitle}
    </Text>
    <Pressable accessibilityRole="button" onPress={props.showLevelAlert} style={styles.row}>
      <Question color={baseColors.secondary} />
      <Text size="smMedium" color={baseColors.secondary}>
        {props.learnMoreText}
      </Text>
    </Pressable>
  </View>
);

/** What the points are for: the level of the running period, and how far it is. */
export const PointsDescription = WithPointsDescriptionBase(function PointsDescription(props) {
  return (
    <OnboardingInfoScreen
      navigation={props.navigation}
      title={props.title}
      bodyText={props.bodyText}
      headerStyles={appFonts.lgBold}
      onClick={props.onClick}
      customBody={props.isLevelShown && <Level {...props} />}
    />
  );
});

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: spacing.s2 },
  ring: { width: SIZE, height: HEIGHT, overflow: 'hidden' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'flex-end' },
  centred: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s0,
    minHeight: spacing.s7,
  },
});
