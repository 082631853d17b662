/*
 * Draws the privacy hint in the form that `usePrivacySection` has chosen: a notice with a close
 * button, a panel without one, or nothing at all. Both forms get the same link to the settings,
 * and closing the notice calls the hook's `putAway`.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPaddingVertical, spacing } from '@/theme';
import { ClosableInfoSection, DisclaimerSection, Icon, Text } from '@/ui';

import { WithPrivacySectionBase } from './usePrivacySection';

/** Tells, where it matters, whether others see the member there, and leads to the settings. */
export const PrivacySection = WithPrivacySectionBase(function PrivacySection(props) {
  const { form, linkTitle, openSettings, modalLightDesign = false } = props;
  if (!form) return null;

  // Outside the light design this is `false`, so `lightLinkMessage` then carries no element.
  const lightLink = modalLightDesign && (
    <Pressable
      accessibilityRole="link"
      hitSlop={spacing.s2}
      onPress={openSettings}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text size="mdMedium" color={baseColors.secondary} style={styles.linkText}>
        {linkTitle}
      </Text>
      <Icon name="angle-right" type="regular" size={spacing.s3} color={baseColors.secondary} />
    </Pressable>
  );
  // The link goes along both as plain text with an action and as a finished element for the light
  // design.
  const common = {
    modalLightDesign,
    linkMessage: linkTitle,
    linkAction: openSettings,
    lightLinkMessage: lightLink,
  };

  if (form === 'notice') {
    return (
      <View style={styles.padded}>
        <ClosableInfoSection
          {...common}
          text={props.noticeText}
          isLightStyle={props.isLightStyle}
          onClose={props.putAway}
        />
      </View>
    );
  }
  // With both flags set, `paddingVertical` decides above and below, while the sides keep the
  // general padding.
  return (
    <View style={[props.hasPadding && styles.padded, props.hasVerticalPadding && styles.vertical]}>
      <View style={styles.rounded}>
        <DisclaimerSection {...common} message={props.panelMessage} iconName={props.iconName} />
      </View>
    </View>
  );
});

/**
 * `overflow: 'hidden'` is what cuts the panel's background to the rounded corners.
 */
const styles = StyleSheet.create({
  padded: { padding: spacing.s3 },
  vertical: { paddingVertical: commonPaddingVertical },
  rounded: { borderRadius: spacing.s1, overflow: 'hidden' },
  link: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0, marginTop: spacing.s2 },
  linkText: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
});
