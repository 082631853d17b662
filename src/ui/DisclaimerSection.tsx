import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';

import { Icon } from './Icon';
import { dimmed } from './press';
import { Text } from './Text';

export interface DisclaimerSectionProps {
  message: string;
  title?: string;
  iconName?: string;
  /** Shows a link under the message, in the dark form alone. */
  linkAction?: () => void;
  linkMessage?: string;
  /** The light form, for dialogs. */
  modalLightDesign?: boolean;
  /** The caller's own link, last in either form. */
  lightLinkMessage?: ReactNode;
}

export const ICON_SIZE = spacing.s7;

/** A flat note: why something is asked, or what becomes of it. */
export function DisclaimerSection(props: DisclaimerSectionProps) {
  const { message, title, iconName = 'lock-alt', linkAction, modalLightDesign: isLight } = props;
  const color = isLight ? baseColors.contextDarkest : baseColors.white;
  return (
    <View
      style={[styles.outer, { backgroundColor: isLight ? baseColors.white : baseColors.grey40 }]}
    >
      <View
        style={[
          styles.row,
          isLight && [styles.lightRow, { backgroundColor: baseColors.contextLightest }],
        ]}
      >
        <Icon name={iconName} type="light" size={ICON_SIZE} color={color} style={styles.icon} />
        <View style={styles.texts}>
          {title ? (
            <Text size="mdMedium" color={baseColors.white} style={styles.title}>
              {title}
            </Text>
          ) : null}
          {message ? (
            <Text
              size={isLight ? 'mdRegular' : 'smRegular'}
              color={color}
              style={isLight && styles.lightMessage}
            >
              {message}
            </Text>
          ) : null}
          {linkAction && !isLight && (
            <Pressable
              accessibilityRole="link"
              hitSlop={spacing.s2}
              onPress={linkAction}
              style={({ pressed }) => [styles.link, pressed && dimmed]}
            >
              <Text size="mdMedium" color={baseColors.white}>
                {props.linkMessage}
              </Text>
            </Pressable>
          )}
          {props.lightLinkMessage}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { flexGrow: 1 },
  row: { flexDirection: 'row', padding: spacing.s2 },
  lightRow: { padding: spacing.s3, borderRadius: spacing.s1 },
  icon: { marginRight: spacing.s3 },
  texts: { flex: 1 },
  title: { lineHeight: appFonts.xlBold.lineHeight },
  lightMessage: { paddingTop: spacing.s0 },
  link: { marginTop: spacing.s2 },
});
