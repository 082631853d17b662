import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { getCurrentUser } from '@/core/selectors';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Avatar } from './Avatar';
import { Text } from './Text';

/** The fields of a member's record that tell who it is. */
export interface ShownUser {
  userId?: number | string;
  avatarURL?: string | null;
  firstNameDisplay?: string | null;
  lastNameDisplay?: string | null;
}

export interface UserAvatarHeaderProps {
  /** The signed-in member by default. */
  user?: ShownUser;
  /** In place of the user's full name. */
  title?: string;
  hideTitle?: boolean;
  subtitle?: string;
  /** At the right end. */
  action?: ReactNode;
  onPress?: () => void;
  /** Lets the whole row take presses, around the avatar too. */
  hasTouchableOpacity?: boolean;
  /** Lets the avatar open the user's profile. */
  isAvatarEnabled?: boolean;
  /** Off for another person, whose own picture is to show. */
  isCurrentUser?: boolean;
  navigation?: AppNavigation;
  style?: StyleProp<ViewStyle>;
  avatarStyle?: StyleProp<ViewStyle>;
  customSubtitleStyle?: StyleProp<TextStyle>;
}

export const WithUserAvatarHeaderBase = withLogic(({ user }: UserAvatarHeaderProps) => {
  const current: ShownUser = useAppSelector(getCurrentUser);
  return { user: user ?? current, i18n: useTranslator() };
});

/** A person's picture beside the name, a second line and an action. */
export const UserAvatarHeader = WithUserAvatarHeaderBase(function UserAvatarHeader(props) {
  const { user, subtitle, onPress, isCurrentUser = true, hasTouchableOpacity = false } = props;
  const name = [user.firstNameDisplay, user.lastNameDisplay].filter(Boolean).join(' ');
  return (
    <Pressable
      accessible={false}
      disabled={!hasTouchableOpacity}
      onPress={onPress && (() => onPress())}
      style={({ pressed }) => [styles.row, props.style, pressed && styles.pressed]}
    >
      <Avatar
        url={user.avatarURL}
        name={name}
        id={Number(user.userId)}
        isCurrentUser={isCurrentUser}
        navigation={props.navigation}
        disablePress={!props.isAvatarEnabled}
        style={[styles.avatar, props.avatarStyle]}
      />
      <Pressable
        accessibilityRole={onPress ? 'button' : undefined}
        onPress={onPress && (() => onPress())}
        style={({ pressed }) => [styles.body, pressed && Boolean(onPress) && styles.pressed]}
      >
        <View style={styles.texts}>
          {!props.hideTitle && (
            <Text size="mdBold" numberOfLines={1}>
              {props.title || name}
            </Text>
          )}
          {subtitle ? (
            <Text
              size="smRegular"
              color={baseColors.grey40}
              numberOfLines={2}
              style={props.customSubtitleStyle}
            >
              {subtitle}
            </Text>
          ) : null}
        </View>
        {props.action}
      </Pressable>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: spacing.s0,
    marginRight: spacing.s1,
    marginLeft: spacing.s2,
  },
  avatar: { marginRight: spacing.s2 },
  body: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  texts: { flex: 1 },
  pressed: { opacity: 0.2 },
});
