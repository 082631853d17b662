import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';

export interface ClosableInfoSectionProps {
  text: string;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  linkAction?: () => void;
  linkMessage?: string;
  isLightStyle?: boolean;
  /** The caller's own link, right after the message. */
  lightLinkMessage?: ReactNode;
  modalLightDesign?: boolean;
}

/** A note that the member can put away. */
export function ClosableInfoSection(props: ClosableInfoSectionProps) {
  const { text, onClose, style, linkAction, isLightStyle } = props;
  const i18n = useTranslator();
  const color = isLightStyle ? baseColors.contextDarkest : baseColors.white;
  const backgroundColor = isLightStyle ? baseColors.contextLightest : baseColors.secondary;
  return (
    <View style={[styles.box, { backgroundColor }, style]}>
      <Icon
        name="times"
        type="light"
        size={spacing.s3}
        color={color}
        accessibilityLabel={i18n.t('close')}
        onPress={onClose}
        containerStyle={styles.cross}
      />
      <View style={styles.content}>
        <Text size={isLightStyle ? 'smRegular' : 'smMedium'} color={color}>
          {text}
        </Text>
        {props.lightLinkMessage}
        {linkAction && !props.modalLightDesign && (
          <Pressable accessibilityRole="link" hitSlop={spacing.s2} onPress={linkAction}>
            <Text size="smMedium" color={color} style={styles.link}>
              {props.linkMessage}
            </Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: spacing.s1, marginVertical: spacing.s1 },
  cross: { alignSelf: 'flex-end', margin: spacing.s1 },
  content: { paddingHorizontal: spacing.s3, paddingBottom: spacing.s3 },
  link: { marginTop: spacing.s1, textDecorationLine: 'underline' },
});
