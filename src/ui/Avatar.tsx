import { Image } from 'expo-image';
import { memo } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { getCurrentUser } from '@/core/selectors';
import { withLogic, type ViewProps } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { removeEmojiFromText } from '@/core/utils/validation';
import { baseColors, fontFaces, spacing } from '@/theme';

import { Image as KitImage, type ImageProps } from './Image';
import { reachBeyond } from './press';
import { Text } from './Text';

/** Diameters in points. */
export const SIZES = {
  xsmall: 16,
  xmsmall20: 20,
  xmsmall: 24,
  xlsmall: 32,
  small: 40,
  medium: 60,
  custom: 73,
  large: 80,
  xlarge: 100,
} as const;

export type AvatarSize = Exclude<keyof typeof SIZES, 'custom'>;

export interface AvatarProps {
  size?: AvatarSize | '';
  url?: string | null;
  /** Its initials stand in for a missing picture. */
  name?: string | null;
  /** The user whose profile a press opens. */
  id?: number | string | null;
  disablePress?: boolean;
  /** Takes picture and name from the signed-in member. */
  isCurrentUser?: boolean;
  /** A picture of the app's own, shown in place of `url`. */
  defaultImage?: number | { uri: string };
  /** In place of opening the profile. */
  onPress?: () => void;
  navigation?: AppNavigation;
  style?: StyleProp<ViewStyle>;
  /** One of a row of pictures that overlap. */
  isGoalsSection?: boolean;
}

/** The platform's picture for members who have none. */
const PLACEHOLDER = 'placeholder_user_';

/** The first letters of the first two words, or the first two letters of a single one. */
export function getInitials(name: string): string {
  const text = removeEmojiFromText(name);
  if (!text.trim()) return '';
  const [first = '', second] = text.split(' ');
  const letters = second === undefined ? [...first].slice(0, 2) : [[...first][0], [...second][0]];
  return letters.join('').toUpperCase();
}

export const withAvatarBase = withLogic(function useAvatar(props: AvatarProps) {
  const user = useAppSelector(getCurrentUser);
  const { isCurrentUser, defaultImage } = props;
  const size: AvatarSize = props.size || 'small';
  const url = (isCurrentUser ? user.avatarURL : props.url) || '';
  const ownName = isCurrentUser
    ? `${user.firstNameDisplay ?? ''} ${user.lastNameDisplay ?? ''}`
    : '';
  const fullName = props.name || ownName;
  return {
    size,
    url,
    fontSize: SIZES[size] / 2.5,
    isAvatar: Boolean(defaultImage) || (url !== '' && !url.includes(PLACEHOLDER)),
    fullName,
    name: getInitials(fullName),
    id: props.id && Number(props.id) !== 0 ? props.id : (user.userId ?? 0),
  };
});

type Props = ViewProps<typeof withAvatarBase>;

function Face({ size, isAvatar, defaultImage, url, style, isGoalsSection, ...rest }: Props) {
  if (!isAvatar) {
    return (
      <View style={[styles.disc, sizeStyles[size], style, { backgroundColor: baseColors.primary }]}>
        {rest.name ? (
          <Text
            allowFontScaling={false}
            color={baseColors.white}
            style={[styles.initials, { fontSize: rest.fontSize, lineHeight: rest.fontSize * 1.3 }]}
          >
            {rest.name}
          </Text>
        ) : null}
      </View>
    );
  }
  const source = defaultImage ?? { uri: url };
  if (isGoalsSection) {
    return (
      <View style={styles.overlap}>
        <KitImage
          source={source as ImageProps['source']}
          style={[sizeStyles[size], styles.ring, { borderColor: baseColors.white }]}
        />
      </View>
    );
  }
  return (
    <Image
      source={source}
      // A row that a list uses again must not show the last person's picture.
      recyclingKey={typeof source === 'object' ? source.uri : undefined}
      contentFit="cover"
      style={[sizeStyles[size], styles.picture, style as StyleProp<ImageStyle>]}
    />
  );
}

/** A person's picture, or the initials of the name. */
export const Avatar = Object.assign(
  memo(
    withAvatarBase(function Avatar(props) {
      const { disablePress, onPress, navigation, id } = props;
      if (disablePress) {
        return (
          <View>
            <Face {...props} />
          </View>
        );
      }
      const press = () => {
        if (onPress) onPress();
        else if (navigation) navigateFrom(navigation, ROUTES.userProfile(), { id });
      };
      return (
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={props.fullName.trim() || undefined}
          hitSlop={reachBeyond(SIZES[props.size])}
          onPress={press}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Face {...props} />
        </Pressable>
      );
    }),
  ),
  { SIZES },
);

const circle = (diameter: number) => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

const sizeStyles = StyleSheet.create({
  xsmall: circle(SIZES.xsmall),
  xmsmall20: circle(SIZES.xmsmall20),
  xmsmall: circle(SIZES.xmsmall),
  xlsmall: circle(SIZES.xlsmall),
  small: circle(SIZES.small),
  medium: circle(SIZES.medium),
  large: circle(SIZES.large),
  xlarge: circle(SIZES.xlarge),
});

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  initials: { fontFamily: fontFaces.medium, textAlign: 'center' },
  picture: { overflow: 'hidden', backgroundColor: baseColors.grey80 },
  overlap: { marginLeft: -spacing.s1 },
  ring: { borderWidth: 1 },
  pressed: { opacity: 0.2 },
});
