/*
 * Shows a tooltip with a privacy panel inside it, as long as the hook says that it is wanted. It
 * has no close button, so `onGotIt` is the way given here to dismiss it.
 */
import { StyleSheet, View } from 'react-native';

import { components } from '@/tours';

import { spacing } from '@/theme';
import { DisclaimerSection } from '@/ui';

import { WithPrivacyTooltipBase } from './usePrivacyTooltip';

const ICON_NAME = 'hand-paper';

/** Explains once who sees what the member is about to write. */
export const PrivacyTooltip = WithPrivacyTooltipBase(function PrivacyTooltip(props) {
  const { isShown, title, subtitle, message, position, isFeedDetails, onGotIt } = props;
  // Nothing is mounted for a tooltip already dismissed.
  if (!isShown) return null;
  return (
    <components.ToolTipModal
      title={title}
      subtitle={subtitle}
      position={position}
      isFeedDetails={isFeedDetails}
      hasCloseButton={false}
      onGotIt={onGotIt}
      buttonGotItContainer={styles.button}
      disclaimer={
        <View style={styles.panel}>
          <DisclaimerSection message={message} iconName={ICON_NAME} />
        </View>
      }
    />
  );
});

/**
 * The panel is clipped so that its background follows the rounded corners.
 */
const styles = StyleSheet.create({
  button: { justifyContent: 'flex-end' },
  panel: { marginTop: spacing.s3, borderRadius: spacing.s1, overflow: 'hidden' },
});
