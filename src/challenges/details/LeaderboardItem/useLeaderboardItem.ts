import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { color, numbers, parsers } from '@/core/utils';
import { selectors, type Id, type LeaderboardEntry } from '@/challenges/model';
import { baseColors, fontSize, spacing } from '@/theme';
import { Text } from '@/ui';

import { isOfGroups, openContestant } from '../contestants';

export const USER_ICON_SIZE = 14;
/** How much of the primary colour marks the member's row. */
const TINT = 0.1;
/** The platform's name for the member in some rows. */
const OWN_NAME = 'You';

export interface LeaderboardItemProps {
  leaderboard: LeaderboardEntry;
  navigation: AppNavigation;
  /** The place in the list, from 0 on. */
  itemIndex?: number;
  /** The row of a challenge, whose score reads as sent. */
  isChallenge?: boolean;
  /** How many rows there are; without it none is golden. */
  leaderboardItemsCount?: number;
  /** Whether it is the member's row, or that of their team, where the list knows. */
  isCurrentUser?: boolean;
  challengeId?: Id;
  isDisabledAvatar?: boolean;
}

function isGolden(index: number | undefined, count = 0): boolean {
  if (index === undefined || count < 2) return false;
  return count > 3 ? index < 3 : index === 0;
}

/** Every second row is shaded; in a challenge so that the last one isn't. */
function isShaded({ itemIndex, isChallenge, leaderboardItemsCount = 0 }: LeaderboardItemProps) {
  if (itemIndex === undefined || isGolden(itemIndex, leaderboardItemsCount)) return false;
  const isOdd = itemIndex % 2 === 1;
  return isChallenge && leaderboardItemsCount % 2 === 0 ? !isOdd : isOdd;
}

function getRankSize(rank: number): number | undefined {
  const { length } = String(rank);
  if (length < 3) return undefined;
  return length === 3 ? fontSize.xxSmall : spacing.s1;
}

export const WithLeaderboardItemBase = withLogic(function useLeaderboardItem(
  props: LeaderboardItemProps,
) {
  const { leaderboard, itemIndex, leaderboardItemsCount, challengeId = '', navigation } = props;
  const { rank, name, score, itemEntityId, detailsDisplay } = leaderboard;
  const i18n = useTranslator();
  const user = useAppSelector(core.getCurrentUser);
  const pointsUnit = useAppSelector(core.getCustomPointsUnit);
  const challenge = useAppSelector((state) => selectors.getChallenge(state, challengeId));
  const isTeamRow = isOfGroups(challenge);

  // A group may have the number of the member.
  const isOwnRow = isTeamRow
    ? leaderboard.isViewer === 1
    : parseInt(itemEntityId) === Number(user.userId);
  const isViewer = props.isCurrentUser ?? isOwnRow;
  const viewerNotTeam = isViewer && !isTeamRow;
  const isGoldenItem = isGolden(itemIndex, leaderboardItemsCount);
  const ownName = [user.firstNameDisplay, user.lastNameDisplay].filter(Boolean).join(' ');
  const shade = isShaded(props) ? baseColors.grey90 : undefined;
  const shownScore = numbers.withLocalNumbers(String(score));
  return {
    rankFont: getRankSize(rank),
    points: props.isChallenge ? shownScore : `${shownScore} ${pointsUnit}`,
    name: viewerNotTeam ? i18n.t('you') : name === OWN_NAME ? ownName : name,
    fullName: name === OWN_NAME ? ownName : name,
    userInfo: detailsDisplay
      ? parsers.generateStringWithValuesStyled(
          detailsDisplay.template,
          detailsDisplay.values,
          null,
          null,
          Text,
        )
      : [],
    itemBg: isViewer ? (color.hexToRgba(baseColors.primary, TINT) ?? undefined) : shade,
    isViewer,
    viewerNotTeam,
    isGoldenItem,
    showCrownIcon: isGoldenItem && itemIndex === 0,
    onPress: props.isDisabledAvatar
      ? undefined
      : () => openContestant(navigation, challenge, itemEntityId),
  };
});
