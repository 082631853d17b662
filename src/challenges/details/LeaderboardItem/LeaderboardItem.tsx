/*
 * Draws one row of a leaderboard: rank, avatar, names and points, with a golden ground and a crown
 * where the logic asks for them. The colours, texts and the press handler come from
 * useLeaderboardItem; here they are only put in place. The component is wrapped in memo, so a row
 * is drawn again only when one of its props is no longer the same or its own logic changes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, Icon, Image, Text, TextSeeMore } from '@/ui';

import { USER_ICON_SIZE, WithLeaderboardItemBase } from './useLeaderboardItem';

type Props = ViewProps<typeof WithLeaderboardItemBase>;

/**
 * In React Native, requiring a picture gives a number that stands for the asset. The path has to
 * be a literal, as the bundler resolves it.
 */
const CROWN: number = require('../../../../assets/pictures/crown.png');

function Names({ name, userInfo, isViewer, isGoldenItem, viewerNotTeam }: Props) {
  // If there are no pieces, or all are empty, the second line is left out and the name stands
  // alone in the middle of the row.
  const hasInfo = userInfo.some((piece) => piece !== '');
  return (
    <View style={styles.names}>
      <View style={styles.name}>
        {viewerNotTeam && (
          <Icon
            name="user"
            type="fa"
            fill="solid"
            size={USER_ICON_SIZE}
            color={baseColors.primary}
          />
        )}
        <Text
          size={isViewer || isGoldenItem ? 'mdBold' : 'mdRegular'}
          numberOfLines={1}
          style={styles.text}
        >
          {name}
        </Text>
      </View>
      {hasInfo && (
        <TextSeeMore
          numberOfLines={1}
          hideButton
          style={[styles.info, { color: baseColors.grey40 }]}
        >
          {userInfo}
        </TextSeeMore>
      )}
    </View>
  );
}

/** One row of a leaderboard. */
export const LeaderboardItem = memo(
  WithLeaderboardItemBase(function LeaderboardItem(props) {
    // Without onPress the row is disabled and isn't announced as a button.
    const { leaderboard, isViewer, isGoldenItem, onPress } = props;
    const { rank, avatarURL, itemEntityId } = leaderboard;
    const { gradientGolden_1, gradientGolden_2, gradientGolden_3, warn, primary } = baseColors;
    // The gradient comes before the row and fills the whole of it, so it lies behind. The row
    // paints itemBg over it; an opaque colour there would hide the gold. A rankFont that is
    // undefined leaves the size of the rank to Text.
    return (
      <Pressable
        testID={`leaderboardItem:id/${itemEntityId}`}
        accessibilityRole={onPress ? 'button' : undefined}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {isGoldenItem && (
          <LinearGradient
            colors={[gradientGolden_1, gradientGolden_2, gradientGolden_3]}
            locations={GOLD}
            start={RIGHT}
            end={LEFT}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View style={[styles.row, { backgroundColor: props.itemBg }]}>
          <Text
            size="mdBold"
            numberOfLines={1}
            allowFontScaling={false}
            style={[styles.rank, props.rankFont !== undefined && { fontSize: props.rankFont }]}
          >
            {rank}
          </Text>
          <View>
            <Avatar
              url={avatarURL}
              name={props.fullName}
              disablePress
              style={isGoldenItem && [styles.gold, { borderColor: isViewer ? primary : warn }]}
            />
            {props.showCrownIcon && <Image source={CROWN} style={styles.crown} />}
          </View>
          <Names {...props} />
          <Text size={isViewer || isGoldenItem ? 'mdBold' : 'mdRegular'}>{props.points}</Text>
        </View>
      </Pressable>
    );
  }),
);

/**
 * One place for each of the three colours, so the two lists have to stay equally long. The first
 * colour is at the right edge, the second in the middle, the third at the left.
 */
const GOLD = [0, 0.5, 1] as const;
const RIGHT = { x: 1, y: 0 };
const LEFT = { x: 0, y: 0 };
/**
 * The crown is 22 wide and 16.5 high, and its top lies 22 / 2 + 2 = 13 above the box of the
 * avatar. Its lower 3.5 thus overlap that box, and the rest sticks out above it.
 */
const CROWN_WIDTH = 22;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: spacing.s12,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s1,
  },
  rank: { width: 24, textAlign: 'center' },
  gold: { borderWidth: 2 },
  crown: {
    position: 'absolute',
    top: -CROWN_WIDTH / 2 - 2,
    alignSelf: 'center',
    width: CROWN_WIDTH,
    height: CROWN_WIDTH * 0.75,
  },
  names: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
  text: { flexShrink: 1 },
  info: { fontSize: 14, lineHeight: 20 },
  pressed: { opacity: 0.5 },
});
