/*
 * Lists achievements with what they pay, as a table inside the common onboarding screen. The logic
 * hook supplies the texts, the achievements and the wording for their frequency; Row draws one
 * line from them. While isPassing is true, a loading list replaces the whole screen.
 */
import { StyleSheet, View } from 'react-native';

import type { Achievement } from '@/rewards';
import { baseColors, spacing } from '@/theme';
import { Image, ListLoading, Text } from '@/ui';

import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';

import { WithLevelBreakdownBase } from './useLevelBreakdown';

const ICON_SIZE = 60;

/**
 * Without an earnMessage, or with an empty one, the row leaves out its third line of text.
 */
interface RowProps {
  achievement: Achievement;
  earnMessage?: string;
}

function Row({ achievement, earnMessage }: RowProps) {
  // The amount needs both points and a name; points of 0 hide it too. The ternary matters there:
  // with a plain && the 0 itself would be rendered outside a Text, which React Native does not
  // allow.
  const { iconUrl, name, badgeInstruction, externalRewardPoints, externalRewardName } = achievement;
  return (
    <View style={[styles.row, styles.line, { borderBottomColor: baseColors.grey80 }]}>
      <Image
        source={iconUrl ? { uri: iconUrl } : null}
        contentFit="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text size="mdMedium">{name}</Text>
        <Text size="smRegular">{badgeInstruction}</Text>
        {earnMessage ? (
          <Text size="xsRegular" color={baseColors.grey40}>
            {earnMessage}
          </Text>
        ) : null}
      </View>
      {externalRewardPoints && externalRewardName ? (
        <View style={styles.amount}>
          <Text size="lgBold">{externalRewardPoints}</Text>
          <Text size="xsRegular">{externalRewardName}</Text>
        </View>
      ) : null}
    </View>
  );
}

/** Which achievements pay, and how much. */
export const LevelBreakdown = WithLevelBreakdownBase(function LevelBreakdown(props) {
  const { achievements, getEarnMessage } = props;
  if (props.isPassing) return <ListLoading />;
  // Without achievements the heading row goes as well, and the title, the body text and the
  // screen's own button remain.
  return (
    <OnboardingInfoScreen
      navigation={props.navigation}
      title={props.title}
      bodyText={props.bodyText}
      onClick={props.onClick}
      customBody={
        achievements.length > 0 && (
          <View>
            <View style={styles.row}>
              <Text size="smBold" style={styles.texts}>
                {props.tableTitle}
              </Text>
              <Text size="smBold">{props.earnedText}</Text>
            </View>
            {achievements.map((achievement) => (
              <Row
                key={achievement.id}
                achievement={achievement}
                earnMessage={achievement.frequency && getEarnMessage(achievement.frequency)}
              />
            ))}
          </View>
        )
      }
    />
  );
});

/**
 * The heading and the rows share row and texts: the flexible middle takes the free width and
 * pushes the amounts to the right edge, under their heading. The picture keeps its 60 by 60 space
 * even without an icon, so the names stay aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, paddingVertical: spacing.s2 },
  line: { borderBottomWidth: 1 },
  picture: { width: ICON_SIZE, height: ICON_SIZE },
  texts: { flex: 1 },
  amount: { alignItems: 'center' },
});
