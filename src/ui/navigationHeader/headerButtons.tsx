import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { dismissAllModals } from '@/core/utils/modals';
import { useTranslator } from '@/core/hooks/useTranslator';
import { t } from '@/i18n';
import { Platform } from '@/platform/os';
import { baseColors, spacing } from '@/theme';

import { Button } from '../Button';
import { Icon } from '../Icon';

type Press = (navigation: AppNavigation) => void;

const sideOf = (isRight: boolean) => (isRight ? 'headerRight' : 'headerLeft');

/** What a screen reader says of an icon button. */
const SPOKEN: Record<string, string | undefined> = {
  times: 'close',
  'ellipsis-h': 'menu',
  search: 'search',
  plus: 'create',
  'question-circle': 'getHelp',
};

interface BackProps {
  onPress: () => void;
  tintColor?: string;
  style?: StyleProp<ViewStyle>;
}

const BackArrow = (look: Pick<ComponentProps<typeof Icon>, 'color' | 'style'>) => (
  <Icon name={BACK_ICON} type="regular" size={spacing.s5} {...look} />
);

function BackButton({ onPress, tintColor = baseColors.secondary, style }: BackProps) {
  const i18n = useTranslator();
  return (
    <Button
      type="text"
      isNavigationButton
      accessibilityLabel={i18n.t('back')}
      onPress={onPress}
      style={style}
      icon={<BackArrow color={tintColor} />}
    />
  );
}

/** The stack's back arrow without a label; a press goes back unless it has something else to do. */
export const renderBackButton = (
  navigation: AppNavigation,
  onPress: () => void = () => navigation.goBack(),
  tintColor?: string,
  style?: StyleProp<ViewStyle>,
): void =>
  navigation.setOptions({
    headerLeft: () => <BackButton onPress={onPress} tintColor={tintColor} style={style} />,
  });

/** The same arrow for the button that the stack draws by itself. */
export const renderBackImage = ({ tintColor }: { tintColor?: string }) => (
  <BackArrow color={tintColor} style={styles.backImage} />
);

/** Draws the stack's own back button as another icon. */
export const renderCloseModalImage = (navigation: AppNavigation, iconName = 'times'): void =>
  navigation.setOptions({
    headerBackImage: () => (
      <Icon
        name={iconName}
        type="light"
        size={spacing.s4}
        color={baseColors.secondary}
        style={styles.backImage}
      />
    ),
  });

/** An icon button on one side of the header; without an action of its own it closes all modals. */
export const renderCustomButton = (
  navigation: AppNavigation,
  iconName: string,
  isRight = false,
  size: number = spacing.s4,
  onPress: Press = (one) => dismissAllModals(one),
  color?: string,
  contentStyle?: StyleProp<ViewStyle>,
  style?: StyleProp<ViewStyle>,
  iconType = 'light',
): void =>
  navigation.setOptions({
    [sideOf(isRight)]: () => (
      <Button
        type="text"
        isNavigationButton
        testID={sideOf(isRight)}
        accessibilityLabel={iconName in SPOKEN ? t(SPOKEN[iconName]!) : sideOf(isRight)}
        onPress={() => onPress(navigation)}
        buttonContent={contentStyle}
        style={style}
        icon={
          <Icon name={iconName} type={iconType} size={size} color={color ?? baseColors.secondary} />
        }
      />
    ),
  });

export const renderBackModalButton = (
  navigation: AppNavigation,
  isRight = false,
  onPress?: Press,
  style?: StyleProp<ViewStyle>,
): void =>
  renderCustomButton(navigation, 'times', isRight, undefined, onPress, undefined, undefined, style);

export const renderEllipsisButton = (
  navigation: AppNavigation,
  onPress?: Press,
  color?: string,
  contentStyle?: StyleProp<ViewStyle>,
  size: number = spacing.s5,
  style?: StyleProp<ViewStyle>,
): void =>
  renderCustomButton(
    navigation,
    'ellipsis-h',
    true,
    size,
    onPress,
    color,
    contentStyle,
    style,
    'regular',
  );

export const renderTextButton = (
  navigation: AppNavigation,
  text: ReactNode,
  isRight = false,
  color?: string,
  onPress?: () => void,
): void =>
  navigation.setOptions({
    [sideOf(isRight)]: () => (
      <Button
        type="text"
        isNavigationButton
        onPress={onPress}
        textStyle={{ fontSize: spacing.s3, color: color ?? baseColors.secondary }}
      >
        {text}
      </Button>
    ),
  });

export const removeLeftButton = (navigation: AppNavigation): void =>
  navigation.setOptions({ headerLeft: () => null, headerLeftContainerStyle: undefined });

export const removeRightButton = (navigation: AppNavigation): void =>
  navigation.setOptions({ headerRight: undefined, headerRightContainerStyle: undefined });

export const removeBackButton = removeLeftButton;

const isAndroid = Platform.OS === 'android';
const BACK_ICON = isAndroid ? 'arrow-left' : 'angle-left';

/** Header options that leave the left side without a button, where a list of buttons is asked for. */
export const getRemovedLeftButtons = () =>
  isAndroid ? [] : [{ title: 'back', id: 'back', buttonColor: 'transparent' }];

const styles = StyleSheet.create({
  // With the insets of the stack's own button, above the margin of the screen's content.
  backImage: { marginHorizontal: spacing.s0 },
});
