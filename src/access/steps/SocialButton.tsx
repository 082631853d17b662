/*
 * Draws a sign-on button with a white icon and text on the service's own colour.
 */
import { StyleSheet } from 'react-native';

import { appFonts, baseColors, spacing } from '@/theme';
import { Button, Icon } from '@/ui';

/**
 * The keys are also the services that the button accepts; Apple isn't among them. "as const" keeps
 * the colours as literal names, so that they can index baseColors.
 */
const LOOKS = {
  Facebook: { color: 'facebook', icon: 'facebook-square' },
  Google: { color: 'google', icon: 'google' },
} as const;

interface Props {
  service: keyof typeof LOOKS;
  label: string;
  onPress: () => void;
}

/** A button in the colour of an outside service. */
export function SocialButton({ service, label, onPress }: Props) {
  const { color, icon } = LOOKS[service];
  const { white } = baseColors;
  return (
    <Button
      type={null}
      label={label}
      icon={<Icon name={icon} type="solid" size={spacing.s4} color={white} />}
      onPress={onPress}
      style={{ backgroundColor: baseColors[color] }}
      textStyle={[styles.text, { color: white }]}
    />
  );
}

const styles = StyleSheet.create({ text: appFonts.mdMedium });
