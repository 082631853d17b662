import { Circle, Path, Svg } from 'react-native-svg';

import { baseColors } from '@/theme';

/** A target that moves up, in the weight of the light icons. */
export const SmartModeOutline = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" stroke={baseColors.black}>
    <Path d="M12.5 3.5a9 9 0 1 0 8 8" strokeLinecap="round" />
    <Circle cx={12} cy={12} r={4.5} />
    <Path d="m12 12 8-8m-4.5 0H20v4.5" strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
