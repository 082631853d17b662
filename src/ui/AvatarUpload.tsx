/*
 * Shows the current user's avatar with a camera badge, and both open the same picker. The picker
 * belongs to the surrounding `ImageUploadGeneral`, which hands its handle up through `onRef`; a
 * press calls that handle. The result comes back through one callback, which is split here into a
 * new picture or a deletion.
 */
import { useRef, type ComponentProps } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Avatar } from './Avatar';
import { Icon } from './Icon';
import { ImageUploadGeneral, type ImageUploadHandle } from './ImageUploadGeneral';

export interface AvatarUploadProps {
  /** The name whose initials stand in for a missing picture. */
  title?: string;
  /** The current picture's address; without one there is nothing to delete. */
  picture?: string;
  /**
   * Called with both values non-empty; a result that lacks either one goes to `deleteFile`.
   */
  fileChanged: (base64: string, address: string) => void;
  /**
   * Without it, a deletion chosen in the picker has no effect here.
   */
  deleteFile?: () => void;
  navigation: AppNavigation;
  size?: ComponentProps<typeof Avatar>['size'];
  iconCustomStyles?: StyleProp<ViewStyle>;
}

export const ICON_SIZE = 14;

/** The member's own picture, which a press replaces or deletes. */
export function AvatarUpload(props: AvatarUploadProps) {
  const { title = '', picture = '', fileChanged, deleteFile, navigation, size = 'large' } = props;
  const i18n = useTranslator();
  // A ref and not state, since the handle is needed at the moment of a press and storing it must
  // not cause another render.
  const chooser = useRef<ImageUploadHandle>(null);
  // A press before the handle has arrived does nothing.
  const choose = () => chooser.current?.showPicker();
  return (
    <ImageUploadGeneral
      picture={picture}
      navigation={navigation}
      onRef={(handle) => {
        chooser.current = handle;
      }}
      fileChanged={(base64, address) =>
        base64 && address ? fileChanged(base64, address) : deleteFile?.()
      }
    >
      <View style={styles.row}>
        <View>
          <Pressable
            testID="me:id/picker"
            accessibilityRole="imagebutton"
            accessibilityLabel={i18n.t('choosePhoto')}
            onPress={choose}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <Avatar name={title} size={size} isCurrentUser disablePress />
          </Pressable>
          <Pressable
            testID="me:id/pickerCamera"
            // The picture itself says the same.
            accessible={false}
            aria-hidden
            hitSlop={spacing.s2}
            onPress={choose}
            style={({ pressed }) => [
              styles.badge,
              { backgroundColor: baseColors.secondary },
              props.iconCustomStyles,
              pressed && styles.pressed,
            ]}
          >
            <Icon name="camera" type="solid" size={ICON_SIZE} color={baseColors.white} />
          </Pressable>
        </View>
      </View>
    </ImageUploadGeneral>
  );
}

/**
 * `badge` is placed against the inner view, which wraps the picture alone. Placed directly in
 * `row`, it would move to the right edge of the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: spacing.s5,
    height: spacing.s5,
    borderRadius: spacing.s2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.8 },
});
