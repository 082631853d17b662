import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface InfoModalButton {
  /** The label; texts are distinct within one dialog. */
  text: string;
  onPress?: () => void;
  isBoldText?: boolean;
  isDangerText?: boolean;
  /** Out of use until the dialog's checkbox is ticked. */
  isDisabled?: boolean;
}

/** What any feature opens the info modal with; fields that it does not know are ignored. */
export interface InfoModalParams {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  text?: string;
  textSecondLine?: string;
  textStyle?: StyleProp<TextStyle>;
  isTextCentered?: boolean;
  renderText?: () => ReactNode;
  /** Drawn by `renderText`; here it only narrows the gap under `text`. */
  htmlText?: string;
  footerComponent?: (goBack: () => void) => ReactNode;
  getModalNavigationGoBack?: (goBack: () => void) => ReactNode;
  iconName?: string;
  iconType?: string;
  renderIcon?: () => ReactNode;
  iconBackgroundColor?: string;
  buttonTitle?: string;
  isButtonVisible?: boolean;
  /** Runs at every button's press, in place of closing the dialog. */
  onButtonPress?: () => void;
  buttons?: InfoModalButton[];
  customButtons?: ReactElement | null;
  checkboxLabel?: string;
  hasModalPadding?: boolean;
  isAlert?: boolean;
  hasNoScroll?: boolean;
  isAppUpgradeModal?: boolean;
  isAppsDevicesModal?: boolean;
  /** False keeps the dialog open until one of its buttons is pressed. */
  isCancelable?: boolean;
}
