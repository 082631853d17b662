import { isValidElement, type ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';

import { Icon, type IconProps } from './Icon';
import { dimmed } from './press';
import { Text, type TextProps } from './Text';

/** An icon told by its name. */
export type IconDescription = Partial<IconProps>;

export interface ListItemProps {
  title?: ReactNode;
  subtitle?: ReactNode;
  /** Drawn beside the title. */
  label?: ReactNode;
  leftIcon?: ReactNode;
  /** In place of the chevron; an empty element leaves the end blank. */
  rightIcon?: ReactNode | IconDescription;
  rightTitle?: ReactNode;
  rightElement?: ReactNode;
  hideChevron?: boolean;
  chevron?: IconDescription | boolean;
  chevronColor?: string;
  /** In place of the title and all else: the row's parts (`ListItem.Content` and so on). */
  children?: ReactNode;
  onPress?: () => void;
  /** The row's background while pressed. */
  underlayColor?: string;
  bottomDivider?: boolean;
  /** A row that can be pressed even without `onPress`. */
  button?: boolean;
  /** The gap between the row's parts. */
  pad?: number;
  numberOfLines?: number;
  subtitleNumberOfLines?: number;
  disabled?: boolean;
  /** Of the outer box. */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Of the row in it. */
  wrapperStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  subtitleContainerStyle?: StyleProp<ViewStyle>;
  rightTitleStyle?: StyleProp<TextStyle>;
  rightTitleContainerStyle?: StyleProp<ViewStyle>;
  rightContentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

const isText = (part: ReactNode): part is string | number =>
  typeof part === 'string' || typeof part === 'number';

const Title = ({ style, ...rest }: TextProps) => <Text {...rest} style={style} />;

const Subtitle = ({ style, ...rest }: TextProps) => (
  <Text size="smRegular" color={baseColors.grey40} {...rest} style={style} />
);

const Content = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.content, style]}>{children}</View>
);

const Chevron = ({ name = 'chevron-right', size = spacing.s3, ...rest }: IconDescription) => (
  <Icon color={baseColors.grey50} type="regular" {...rest} name={name} size={size} />
);

/** The end of a row: what the caller gives, else a chevron. */
function End({ rightIcon, hideChevron, chevron = true, chevronColor }: ListItemProps) {
  if (rightIcon) {
    const isDescription =
      typeof rightIcon === 'object' && !isValidElement(rightIcon) && 'name' in rightIcon;
    return isDescription ? <Chevron {...rightIcon} /> : (rightIcon as ReactNode);
  }
  if (hideChevron || !chevron) return null;
  const description = typeof chevron === 'object' ? chevron : {};
  return <Chevron {...(chevronColor && { color: chevronColor })} {...description} />;
}

function Parts(props: ListItemProps) {
  const { title, subtitle, label, leftIcon, rightTitle, rightElement } = props;
  return (
    <>
      {leftIcon}
      <Content>
        <View style={styles.titleRow}>
          {isText(title) ? (
            <Title numberOfLines={props.numberOfLines} style={[styles.title, props.titleStyle]}>
              {title}
            </Title>
          ) : (
            title
          )}
          {label}
        </View>
        {subtitle === undefined || subtitle === null || subtitle === '' ? null : (
          <View style={props.subtitleContainerStyle}>
            {isText(subtitle) ? (
              <Subtitle numberOfLines={props.subtitleNumberOfLines} style={props.subtitleStyle}>
                {subtitle}
              </Subtitle>
            ) : (
              subtitle
            )}
          </View>
        )}
      </Content>
      {rightTitle === undefined || rightTitle === null || rightTitle === '' ? null : (
        <View style={[styles.right, props.rightContentContainerStyle]}>
          <View style={props.rightTitleContainerStyle}>
            {isText(rightTitle) ? (
              <Text color={baseColors.grey40} style={[appFonts.smRegular, props.rightTitleStyle]}>
                {rightTitle}
              </Text>
            ) : (
              rightTitle
            )}
          </View>
        </View>
      )}
      {rightElement}
      <End {...props} />
    </>
  );
}

/** The general row of a list. */
export function ListItem(props: ListItemProps) {
  const { children, onPress, underlayColor, pad = spacing.s3, button, disabled } = props;
  const outer = [
    styles.row,
    props.bottomDivider && [styles.divider, { borderBottomColor: baseColors.grey80 }],
    props.containerStyle,
    props.style,
  ];
  const row = (
    <View style={[styles.wrapper, { gap: pad }, props.wrapperStyle]}>
      {children ?? <Parts {...props} />}
    </View>
  );
  const identity = { testID: props.testID, accessibilityLabel: props.accessibilityLabel };
  if (!onPress && !button) {
    return (
      <View {...identity} style={outer}>
        {row}
      </View>
    );
  }
  return (
    <Pressable
      {...identity}
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress && (() => onPress())}
      style={({ pressed }) => [
        outer,
        pressed && { backgroundColor: underlayColor ?? baseColors.grey85 },
        pressed && underlayColor !== undefined && dimmed,
      ]}
    >
      {row}
    </Pressable>
  );
}

ListItem.Content = Content;
ListItem.Title = Title;
ListItem.Subtitle = Subtitle;
ListItem.Chevron = Chevron;

const styles = StyleSheet.create({
  row: { minHeight: spacing.s10, justifyContent: 'center', padding: spacing.s3 },
  divider: { borderBottomWidth: 1 },
  wrapper: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  // A long address breaks in the browser too.
  title: { flexShrink: 1, minWidth: 0 },
  right: { flexShrink: 0, alignItems: 'flex-end' },
});
