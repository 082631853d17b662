/*
 * Builds a card from whichever parts it is given, from the icon at the top to the buttons at the
 * foot. Each button without a handler of its own calls goBack, which leaves the modal.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { goBack } from '@/app/navigationRef';
import { useTranslator } from '@/app/useTranslator';
import { baseColors, modalStyle, spacing } from '@/theme';

import { Button } from './Button';
import { Icon } from './Icon';
import { Text } from './Text';

export interface InfoModalButton {
  text: string;
  /**
   * Replaces goBack and is not added to it, so a handler that should also close the card has to do
   * that itself.
   */
  onPress?: () => void;
  isBoldText?: boolean;
  isDangerText?: boolean;
}

/**
 * When buttons is given, buttonTitle and onButtonPress are ignored. An empty list counts as given,
 * so the card then has no button at all.
 */
export interface InfoModalParams {
  title?: string;
  text?: string;
  iconName?: string;
  iconBackgroundColor?: string;
  buttonTitle?: string;
  onButtonPress?: () => void;
  buttons?: InfoModalButton[];
  /**
   * Called while the card renders; its result comes below text and does not replace it.
   */
  renderText?: () => ReactNode;
}

/** A card over the screen with a short text and its answers. */
export function InfoModal(props: InfoModalParams) {
  const i18n = useTranslator();
  const { title, text, iconName, buttons, renderText } = props;
  // Empty texts count as absent, so they leave neither an element nor a gap. A button's text is
  // also its key, so the texts within one card must differ.
  return (
    <View style={modalStyle.screenContainer}>
      <View style={[modalStyle.bodyContainer, styles.card]}>
        {iconName ? (
          <View
            style={[
              styles.icon,
              { backgroundColor: props.iconBackgroundColor ?? baseColors.primary },
            ]}
          >
            <Icon name={iconName} color={baseColors.white} size={spacing.s7} type="light" />
          </View>
        ) : null}
        {title ? (
          <Text size="lgMedium" style={styles.centered}>
            {title}
          </Text>
        ) : null}
        {text ? (
          <Text size="smRegular" color={baseColors.grey20} style={styles.centered}>
            {text}
          </Text>
        ) : null}
        {renderText?.()}
        {(buttons ?? []).map((button) => (
          <Button
            key={button.text}
            type="text"
            label={button.text}
            onPress={button.onPress ?? goBack}
            textStyle={button.isDangerText && { color: baseColors.dangerDarker }}
          />
        ))}
        {!buttons && (
          <Button
            label={props.buttonTitle ?? i18n.t('ok')}
            onPress={props.onButtonPress ?? goBack}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The icon's radius equals its full side, more than the half that a circle needs.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.s3, padding: spacing.s5 },
  centered: { textAlign: 'center' },
  icon: {
    alignSelf: 'center',
    width: spacing.s13,
    height: spacing.s13,
    borderRadius: spacing.s13,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
