import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Image, Text } from '@/ui';

import type { StreamMedia } from '../types';

interface Props {
  /** The post's photo. */
  image?: string;
  isEditing: boolean;
  preview?: StreamMedia | null;
  link: string;
  showLinkModal: () => void;
  showPicker: () => void;
}

const SIDE = 100;

/** What goes with the post's text: a photo, or what the linked page shows of itself, and the link. */
export function FeedPostEditorPreview(props: Props) {
  const { image, isEditing, preview, link, showLinkModal, showPicker } = props;
  const i18n = useTranslator();
  const page = !image && !isEditing && link ? preview : undefined;
  const linkLine = link ? (
    <Text size="smRegular" color={baseColors.secondary} onPress={showLinkModal}>
      {`${i18n.t('postLink')}: ${link}`}
    </Text>
  ) : null;

  if (page) {
    return (
      <View style={styles.row}>
        {page.src ? <Image source={{ uri: page.src }} style={styles.picture} /> : null}
        <View style={styles.texts}>
          <Text size="mdMedium" numberOfLines={1}>
            {page.title}
          </Text>
          {page.description ? (
            <Text size="smRegular" color={baseColors.grey40} numberOfLines={3}>
              {page.description}
            </Text>
          ) : null}
          {linkLine}
        </View>
      </View>
    );
  }
  return (
    <View style={styles.column}>
      {image ? (
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={i18n.t('photo')}
          testID="postEditor:id/photo"
          onPress={showPicker}
          style={styles.press}
        >
          <Image source={{ uri: image }} style={styles.picture} />
        </Pressable>
      ) : null}
      {linkLine}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s2 },
  column: { gap: spacing.s2 },
  texts: { flex: 1, gap: spacing.s0 },
  press: { alignSelf: 'flex-start' },
  picture: { width: SIDE, height: SIDE, borderRadius: spacing.s1 },
});
