import * as Apple from 'expo-apple-authentication';

import { Platform } from './os';

export type AppleButtonKind = 'signIn' | 'signUp' | 'continue';

const { CONTINUE, SIGN_IN, SIGN_UP } = Apple.AppleAuthenticationButtonType;
/** iOS can draw the sign-up kind since 13.2. */
const canSignUp = parseFloat(Platform.version) >= 13.2;
const TYPES = { signIn: SIGN_IN, signUp: canSignUp ? SIGN_UP : SIGN_IN, continue: CONTINUE };

export interface AppleButtonProps {
  kind: AppleButtonKind;
  cornerRadius: number;
  height: number;
  onPress: () => void;
}

/** The platform's own button for its sign-in, which alone its rules allow. */
export const AppleButton = ({ kind, cornerRadius, height, onPress }: AppleButtonProps) => (
  <Apple.AppleAuthenticationButton
    buttonType={TYPES[kind]}
    buttonStyle={Apple.AppleAuthenticationButtonStyle.BLACK}
    cornerRadius={cornerRadius}
    style={{ width: '100%', height }}
    onPress={onPress}
  />
);
