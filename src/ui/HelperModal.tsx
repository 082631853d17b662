/*
 * Shows a text in a dialog with a single OK button. The button and the dialog's escape both lead
 * to the caller's onButtonPress, which gets the navigation object and has to close the modal
 * itself. The exported screen hands routeScreen a check that this callback is a function, since
 * without it there would be no way out.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, modalStyle, spacing } from '@/theme';

import { Button } from './Button';
import { Dialog } from './Dialog';
import { isFunction, routeScreen, type RouteScreenProps } from './routeScreen';
import { Text } from './Text';

export interface HelperModalParams {
  text: string;
  /** Closes the modal; it does not close by itself. */
  onButtonPress: (event: unknown, navigation: AppNavigation) => void;
  isSmall?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
}

/**
 * Escape has no press event, so onButtonPress must cope with undefined as its first argument.
 */
function HelperModalView(props: HelperModalParams & RouteScreenProps) {
  const { text, onButtonPress, navigation, isSmall = true, buttonStyle } = props;
  const i18n = useTranslator();
  return (
    <Dialog onEscape={() => onButtonPress(undefined, navigation)}>
      <View style={[modalStyle.bodyContainerNoPadding, styles.card]}>
        <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
          <Text color={baseColors.grey20} style={styles.text}>
            {text}
          </Text>
        </ScrollView>
        <View style={[styles.footer, { borderTopColor: baseColors.grey80 }]}>
          <Button
            type="text"
            testID="helperModal:id/button"
            label={i18n.t('ok')}
            isSmall={isSmall}
            onPress={(event) => onButtonPress(event, navigation)}
            style={[styles.button, modalStyle.bottomButton, buttonStyle]}
          />
        </View>
      </View>
    </Dialog>
  );
}

/** One explanation with one button. */
export const HelperModal = routeScreen(HelperModalView, ({ onButtonPress }: HelperModalParams) =>
  isFunction(onButtonPress),
);

/**
 * The card and its text may shrink but the footer does not, so a long explanation scrolls while
 * the button stays in view. Without growth, a short text keeps the card small.
 */
const styles = StyleSheet.create({
  card: { width: 300, flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  text: { padding: spacing.s5 },
  footer: { borderTopWidth: 1 },
  button: { minHeight: 50, borderWidth: 0 },
});
