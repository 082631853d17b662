/*
 * Draws the element at a field's right end, chosen by `iconMode`: a unit, a picker glyph, a
 * caller's icon or element, or the press area that clears a search. It keeps no state; presses go
 * to callbacks from the props, and the field tells it whether it is editable and empty. Most
 * shapes share the `quarter` style, so the text beside them keeps a steady width.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { baseColors, spacing } from '@/theme';

import { Icon } from '../Icon';
import { Text } from '../Text';

import { getScaledHeightOfInputs } from './scaling';

/**
 * Each mode has a case in `Adornment`, which has no default branch; a new mode without one would
 * draw nothing.
 */
export type IconMode = 'unit' | 'date' | 'time' | 'select' | 'search' | 'text' | 'custom';

export interface CustomIcon {
  iconName?: string;
  /** A glyph family's name. */
  iconType?: string;
  iconSize?: number;
  color?: string;
  callback?: () => void;
  /** What a screen reader says. */
  accessibilityLabel?: string;
}

export interface AdornmentProps {
  iconMode?: IconMode;
  icon?: CustomIcon;
  onPressIcon?: () => void;
  unit?: string;
  /** Draws the unit without its outline; it can be pressed all the same. */
  iconDisabled?: boolean;
  unitTextStyle?: StyleProp<TextStyle>;
  /** The element of the "text" mode. */
  textIcon?: ReactNode;
  alignBottom?: boolean;
  fromFeedPost?: boolean;
  clear?: () => void;
}

/**
 * `iconMode` is optional for callers but required here, because `Box` renders an adornment only
 * once a mode is set.
 */
interface Props extends AdornmentProps {
  iconMode: IconMode;
  isEditable: boolean;
  isEmpty: boolean;
}

const IcoMoon = 'IcoMoon';
/**
 * Counts the characters kept before the dots, not the final length: "centimetres" has 11, so it
 * becomes "centimetre...", which is 13 long. A unit of exactly 10 stays whole.
 */
const LONGEST_UNIT = 10;
/**
 * Scaled once, when the module loads; half of it is the border radius, which makes the outline a
 * pill.
 */
const UNIT_HEIGHT = getScaledHeightOfInputs(spacing.s5);

/** What stands at the right end of a field. */
export function Adornment(props: Props) {
  const { iconMode, icon = {}, onPressIcon, unit, isEditable, isEmpty } = props;
  // Colours the picker glyphs and is the fallback for a custom icon without a `color`. The unit
  // does not use it and goes by `iconDisabled` instead.
  const iconColor = isEditable ? baseColors.secondary : baseColors.grey50;
  switch (iconMode) {
    case 'unit': {
      // A missing or empty unit still takes its share of the row, so the text does not widen and
      // then jump when a unit arrives.
      if (!unit) return <View style={styles.quarter} />;
      const { iconDisabled } = props;
      // The cut bounds the length of the string, and `numberOfLines` below handles what is still
      // too wide, for instance with enlarged system fonts.
      const text = unit.length > LONGEST_UNIT ? `${unit.slice(0, LONGEST_UNIT)}...` : unit;
      return (
        <Pressable accessibilityRole="button" onPress={onPressIcon} style={styles.quarter}>
          <View
            style={[
              styles.unit,
              { borderColor: iconDisabled ? 'transparent' : baseColors.secondary },
            ]}
          >
            <Text
              size="smRegular"
              numberOfLines={1}
              maxFontSizeMultiplier={2}
              color={iconDisabled ? baseColors.grey40 : baseColors.secondary}
              style={[styles.centered, props.unitTextStyle]}
            >
              {text}
            </Text>
          </View>
        </Pressable>
      );
    }
    // Both pickers share one press area and differ only in the glyph. It is at least 44 wide
    // although the glyph measures 15, which leaves room for a finger.
    case 'date':
    case 'time':
      return (
        <Pressable
          // The field itself opens the picker too; nobody needs to hear it twice.
          accessible={false}
          aria-hidden
          tabIndex={-1}
          onPress={onPressIcon}
          style={styles.glyph}
        >
          <Icon
            iconSet="Feather"
            name={iconMode === 'date' ? 'calendar' : 'clock'}
            size={15}
            color={iconColor}
          />
        </Pressable>
      );
    case 'select':
      return (
        <View
          style={[
            styles.select,
            props.alignBottom && styles.bottom,
            props.fromFeedPost && styles.atEnd,
          ]}
        />
      );
    // The press area runs the icon's own `callback`, while `onPressIcon` is handed only to an
    // IcoMoon glyph. Other families take `iconSize`, or 26 without one. A missing name is passed
    // on as an empty string.
    case 'custom':
      return (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={icon.accessibilityLabel}
          onPress={icon.callback}
          style={styles.quarter}
        >
          {icon.iconType === IcoMoon ? (
            <Icon
              iconSet={IcoMoon}
              name={icon.iconName ?? ''}
              size={25}
              color={icon.color ?? iconColor}
              onPress={onPressIcon}
            />
          ) : (
            <Icon
              type={icon.iconType}
              name={icon.iconName ?? ''}
              size={icon.iconSize ?? 26}
              color={icon.color ?? iconColor}
            />
          )}
        </Pressable>
      );
    case 'text':
      return <View style={styles.quarter}>{props.textIcon}</View>;
    // An empty search has nothing to clear, so it gets a plain view. Both branches have the same
    // style, so the first typed letter does not shift the text.
    case 'search':
      return isEmpty ? (
        <View style={styles.quarter} />
      ) : (
        <Pressable accessible={false} onPress={props.clear} style={styles.quarter} />
      );
  }
}

/**
 * The percentages of `quarter` refer to the field's box, so an adornment takes at least a quarter
 * of its width and leaves the text no less than 40%.
 */
const styles = StyleSheet.create({
  // A long unit takes the room that it needs.
  quarter: {
    minWidth: '25%',
    maxWidth: '60%',
    height: '100%',
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: spacing.s3,
  },
  unit: {
    minWidth: spacing.s9,
    height: UNIT_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spacing.s1,
    borderWidth: 1,
    borderRadius: UNIT_HEIGHT / 2,
  },
  centered: { textAlign: 'center' },
  glyph: {
    minWidth: 44,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  select: { height: '100%', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
  atEnd: { alignItems: 'flex-end' },
});
