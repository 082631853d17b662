/*
 * Turns server entries of differing shapes into one row of pictures. The logic hook supplies the
 * `isFernwise` flag, the translator and the lookups for names and colours, and the view reads them
 * from the same props object as the caller's own values. The section flags then send the entries
 * down one of two paths: they become icons, or avatars with the first name and picture address
 * that can be found. The finished row goes into a button or a plain view, depending on whether a
 * press handler was given.
 */
import { memo, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { DEFAULT_ICON_CATEGORY, ICON_CATEGORIES } from '@/core/constants';
import { isFernwise } from '@/core/selectors';
import { withLogic, type ViewProps } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { getUserName, type NamedUser } from '@/core/utils/userName';
import { baseColors, spacing } from '@/theme';

import { Avatar, type AvatarSize } from './Avatar';
import { Icon } from './Icon';
import { Image } from './Image';
import { dimmed } from './press';
import { Text } from './Text';

/** A person, a team, a goal or an achievement, as the server's lists hold them. */
export interface AvatarListMember extends NamedUser {
  /**
   * The first choice for the entry's key in the row, so it must differ between the members of one
   * list.
   */
  id?: number | string;
  userId?: number | string;
  name?: string | null;
  eventName?: string | null;
  challengeName?: string | null;
  /**
   * The lists name their pictures differently; `getPicture` sets which of these fields wins.
   */
  imageURL?: string | null;
  userImageURL?: string | null;
  imageUrl?: string | null;
  challengeImageURL?: string | null;
  iconUrl?: string | null;
  eventImageURL?: string | null;
  groupImageURL?: string | null;
  challengeIconURL?: string | null;
  activityUnitDetails?: { activityCategory?: string | null }[] | null;
}

export interface AvatarListProps {
  members: readonly AvatarListMember[];
  /** The count in the default text behind the pictures. */
  numMembers?: number | string;
  /** Makes the whole row one button. */
  onPress?: () => void;
  sizeAvatar?: AvatarSize;
  /** Of every avatar; the first one keeps no left margin. */
  membersAvatarStyle?: StyleProp<ViewStyle>;
  mainContainerStyle?: StyleProp<ViewStyle>;
  avatarsContainerStyle?: StyleProp<ViewStyle>;
  numMembersStyle?: StyleProp<TextStyle>;
  /** In place of the count. */
  supplementaryComponent?: ReactNode;
  isShowNumbersOfMembers?: boolean;
  isGoalsSection?: boolean;
  isAchievements?: boolean;
  isGoal?: boolean;
  navigation?: AppNavigation;
}

/**
 * Looks at the first activity unit alone and lower-cases its category before the lookup, so "RUN"
 * and "run" find the same entry. No units, no category or an unlisted one ends at the default
 * colour.
 */
function getCategoryColor(goal: AvatarListMember): string {
  const category = goal.activityUnitDetails?.[0]?.activityCategory?.toLowerCase() ?? '';
  return ICON_CATEGORIES[category]?.bgr ?? DEFAULT_ICON_CATEGORY.bgr!;
}

export const WithAvatarListBase = withLogic(function useAvatarList(_: AvatarListProps) {
  return {
    isFernwise: useAppSelector(isFernwise),
    i18n: useTranslator(),
    // Empty strings are passed over as well as null: `{ name: '', eventName: 'Spring walk' }`
    // gives "Spring walk". `getUserName` comes last, for entries without a title of their own.
    getName: (member: AvatarListMember) =>
      member.name || member.eventName || member.challengeName || getUserName(member),
    categoryColor: getCategoryColor,
    isPressDisabled: true,
  };
});

type Props = ViewProps<typeof WithAvatarListBase>;

/** The icon of a goal or an achievement; in a row they overlap. */
function IconEntry({ member, ...props }: Props & { member: AvatarListMember }) {
  const { isGoal } = props;
  // In this case the goal is a glyph tinted by its category, and its `challengeIconURL` is not
  // read.
  if (isGoal && props.isFernwise) {
    return (
      <View style={[styles.icon, styles.backing, { backgroundColor: baseColors.white }]}>
        <Icon name="bullseye-arrow" type="light" color={props.categoryColor(member)} />
      </View>
    );
  }
  const uri = (isGoal ? member.challengeIconURL : member.iconUrl) ?? '';
  return (
    <View style={styles.icon}>
      <Image
        source={{ uri }}
        style={[styles.picture, isGoal && [styles.goal, { borderColor: baseColors.white }]]}
      />
    </View>
  );
}

/**
 * A goal has one source and no fallback. For other entries the first non-empty address wins, so
 * the order matters: with both `imageURL` and `iconUrl` present, the former is shown.
 */
const getPicture = (member: AvatarListMember, isGoal?: boolean) =>
  isGoal
    ? member.challengeIconURL
    : member.imageURL ||
      member.userImageURL ||
      member.imageUrl ||
      member.challengeImageURL ||
      member.iconUrl ||
      member.eventImageURL ||
      member.groupImageURL;

/** A group as one row of small pictures that overlap, and its count. */
export const AvatarList = memo(
  WithAvatarListBase(function AvatarList(props) {
    const { members, onPress, isShowNumbersOfMembers = true, supplementaryComponent } = props;
    // Chooses the path for the whole row. `isGoal` doesn't count here: alone it still gives
    // avatars, with the goal's icon as their picture.
    const isIcons = props.isAchievements || props.isGoalsSection;
    const content = (
      <>
        <View style={[styles.row, props.avatarsContainerStyle]}>
          {members.map((member, index) => {
            // `??` keeps an id of 0. The prefix stops a position from meeting a real id: without
            // it, a third entry that lacks both ids would share the key 2 with a member whose id
            // is 2.
            const key = member.id ?? member.userId ?? `place ${index}`;
            if (isIcons) return <IconEntry key={key} {...props} member={member} />;
            return (
              <Avatar
                key={key}
                url={getPicture(member, props.isGoal)}
                id={member.userId}
                name={props.getName(member)}
                size={props.sizeAvatar}
                navigation={props.navigation}
                isGoalsSection={props.isGoalsSection}
                disablePress={props.isPressDisabled}
                style={[props.membersAvatarStyle, index === 0 && styles.first]}
              />
            );
          })}
        </View>
        {isShowNumbersOfMembers && (
          <View style={styles.count}>
            {supplementaryComponent ?? (
              <Text style={props.numMembersStyle}>
                {props.i18n.t('communityMembers', { numberOfMembers: props.numMembers ?? 0 })}
              </Text>
            )}
          </View>
        )}
      </>
    );
    // Without a handler the row must not be announced as a button.
    if (!onPress) return <View style={[styles.list, props.mainContainerStyle]}>{content}</View>;
    return (
      <Pressable
        accessibilityRole="button"
        hitSlop={spacing.s1}
        onPress={onPress}
        style={({ pressed }) => [styles.list, props.mainContainerStyle, pressed && dimmed]}
      >
        {content}
      </Pressable>
    );
  }),
);

/**
 * The negative margin of `icon` pulls an icon 10 points over the one before it. `count` takes the
 * width that the pictures leave.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', alignItems: 'center', minWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  first: { marginLeft: 0 },
  count: { flex: 1 },
  icon: { marginLeft: -10 },
  backing: { borderRadius: spacing.s5 / 2 },
  picture: { width: spacing.s5, height: spacing.s5, zIndex: 1, overflow: 'visible' },
  goal: { borderWidth: 1, borderRadius: spacing.s5 },
});
