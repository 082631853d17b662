import type { TextProps } from 'react-native';

import { fontFaces } from '@/theme';
import { Text } from '@/ui';

const BOLD = { fontFamily: fontFaces.bold };

/** A value within a message, in the bold font itself: a regular one that is only thickened looks blurred. */
export const Value = ({ children }: TextProps) => <Text style={BOLD}>{children}</Text>;
