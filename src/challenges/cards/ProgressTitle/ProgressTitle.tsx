/*
 * Lays out a section title together with a text button. The label comes from the logic hook, while
 * the title, the press handler and the daily flag arrive from the caller. That flag switches the
 * layout: a column with the button below and no arrow, or else a row with the button at the far
 * end and an arrow.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Button, Icon, Text } from '@/ui';

import { WithProgressTitleBase } from './useProgressTitle';

/** Heads a section on progress, with the way to the history. */
export const ProgressTitle = WithProgressTitleBase(function ProgressTitle(props) {
  const { title, isDailyProgress } = props;
  return (
    <View style={isDailyProgress ? styles.column : styles.row}>
      {title ? (
        <Text role="heading" size="lgBold" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <Button
        type="text"
        size={Button.SIZES.small}
        testID="progressTitle:id/history"
        label={props.buttonTitle}
        onPress={props.onPress}
        icon={
          isDailyProgress ? undefined : (
            <Icon name="angle-right" type="fa" size={14} color={baseColors.secondary} />
          )
        }
        buttonContent={styles.link}
        style={[styles.button, isDailyProgress && styles.buttonBelow]}
      />
    </View>
  );
});

/**
 * The automatic left margin keeps the button at the right end even when there is no title to push
 * it there. In buttonBelow, paddingLeft needs its own zero, because it outranks paddingHorizontal.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: spacing.s3,
  },
  column: { alignItems: 'flex-start', marginTop: spacing.s5 },
  title: { flexShrink: 1 },
  // The icon stands behind the text.
  link: { flexDirection: 'row-reverse' },
  button: { paddingLeft: spacing.s1, paddingRight: 0, marginLeft: 'auto' },
  // Its text lines up with the title.
  buttonBelow: { paddingHorizontal: 0, paddingLeft: 0, marginLeft: 0, marginTop: -spacing.s0 },
});
