export interface AlertButton {
  text?: string;
  onPress?: () => void;
  isPrimary?: boolean;
  isDangerButton?: boolean;
  style?: unknown;
}

export interface AlertOptions {
  titleNoTopPadding?: boolean;
  /** False keeps the alert open until one of its buttons is pressed. */
  cancelable?: boolean;
}

export type OpenAlert = (
  title?: string,
  text?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

/** The app-wide alert; `alert` is there once an `AlertComponent` has been drawn. */
export const Alert: { alert?: OpenAlert } = {};
