/*
 * Shows a floating button with an arrow towards the member's row, and scrolls there when pressed.
 * Its place comes from the tracker, an external store, so a change of place renders this button
 * and not the whole page.
 */
import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';

import { appFonts, baseColors, isBigScreen, overlays, spacing, windowSize } from '@/theme';
import { Button, Icon } from '@/ui';

import type { YouTracker } from './youTracker';

/** Leads to the member's row of the leaderboard while it is out of view. */
export function YouButton({ label, tracker }: { label: string; tracker: YouTracker }) {
  // The methods are passed on their own, so they mustn't rely on this. Place is compared by
  // identity, which suits plain strings.
  const place = useSyncExternalStore(tracker.subscribe, tracker.getPlace);
  if (!place) return null;
  return (
    <Button
      type={null}
      size="medium"
      testID="challengeDetails:id/you"
      label={label}
      onPress={tracker.scrollToRow}
      icon={
        <Icon
          name={place === 'above' ? 'arrow-up' : 'arrow-down'}
          type="regular"
          size={spacing.s3}
          color={baseColors.black}
        />
      }
      buttonContent={styles.content}
      textStyle={[appFonts.mdBold, { color: baseColors.black }]}
      style={[styles.pill, { backgroundColor: baseColors.white }, styles[place]]}
    />
  );
}

/**
 * The keys above and below match the values of place. Both count from the top: in a window 800
 * high that isn't a big screen, they give 100 and 720.
 */
const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    alignSelf: 'center',
    minWidth: 120,
    minHeight: 44,
    borderRadius: 22,
    shadowColor: overlays.black,
    shadowOpacity: 0.2,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
    elevation: 5,
  },
  content: { flexDirection: 'row-reverse' },
  above: { top: isBigScreen ? 120 : 100 },
  below: { top: windowSize.height - (isBigScreen ? 100 : 80) },
});
