/*
 * Draws the dialog's wording from top to bottom: heading, first paragraph, second paragraph, then
 * the caller's own content. Whichever parts are missing are left out, and the spacing adapts to
 * what remains. The parts share one paragraph style, and the caller's `textStyle` comes last so
 * that it wins.
 */
import { StyleSheet, View } from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';

import { Text } from '../Text';

import type { InfoModalParams } from './types';

interface Props extends InfoModalParams {
  /**
   * Worked out by `useInfoModal`; it is true only if `text` is there and something follows it.
   */
  hasSecondLineText: boolean;
}

/** The title, the paragraphs and what the caller draws under them. */
export function DialogTexts(props: Props) {
  const { title, text, textSecondLine, textStyle, renderText } = props;
  // A nested array is fine here, as React Native flattens styles and skips false entries.
  const paragraph = [styles.paragraph, props.isTextCentered && styles.centered];
  return (
    <>
      {title ? (
        <Text role="heading" style={[styles.title, props.titleStyle]}>
          {title}
        </Text>
      ) : null}
      {text ? (
        <Text
          style={[
            paragraph,
            !title && styles.first,
            props.hasSecondLineText && styles.followed,
            textStyle,
          ]}
        >
          {text}
        </Text>
      ) : null}
      {textSecondLine ? <Text style={[paragraph, textStyle]}>{textSecondLine}</Text> : null}
      {renderText && (
        <View style={[styles.content, !title && !text && styles.first, textStyle]}>
          {renderText()}
        </View>
      )}
    </>
  );
}

/**
 * `first` replaces the top gap that a missing title would have left, and `followed` must come
 * after `paragraph` to shrink its bottom margin.
 */
const styles = StyleSheet.create({
  title: {
    ...appFonts.lgMedium,
    color: baseColors.black,
    textAlign: 'center',
    marginVertical: spacing.s3,
  },
  paragraph: { ...appFonts.smRegular, color: baseColors.grey20, marginBottom: spacing.s7 },
  first: { marginTop: spacing.s3 },
  followed: { marginBottom: spacing.s3 },
  centered: { textAlign: 'center' },
  content: { flexShrink: 1, marginBottom: spacing.s7 },
});
