import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { baseColors, spacing } from '@/theme';
import { Text } from '@/ui';

export interface NotificationSectionProps {
  title: string;
  text?: string;
  icon?: ReactNode;
  /** Of the box. */
  bg?: string;
  /** Of both texts. */
  detailColor?: string;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const WithNotificationSectionBase = withLogic(
  ({ bg = baseColors.grey20, detailColor = baseColors.white }: NotificationSectionProps) => ({
    bg,
    detailColor,
  }),
);

/** A notice about the challenge. */
export const NotificationSection = WithNotificationSectionBase(function NotificationSection(props) {
  const { title, text, icon, detailColor } = props;
  return (
    <View style={[styles.box, { backgroundColor: props.bg }, props.containerStyle]}>
      <View style={styles.row}>
        {icon ? <View style={styles.icon}>{icon}</View> : null}
        <View style={styles.texts}>
          <Text size="mdMedium" color={detailColor} style={props.titleStyle}>
            {title}
          </Text>
          {text ? (
            <Text size="smRegular" color={detailColor} style={[styles.text, props.textStyle]}>
              {text}
            </Text>
          ) : null}
        </View>
      </View>
      {props.children}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { padding: spacing.s3, marginHorizontal: spacing.s3, borderRadius: 8 },
  row: { flexDirection: 'row' },
  icon: { marginRight: spacing.s3 },
  texts: { flex: 1 },
  text: { marginTop: spacing.s1 },
});
