import { baseColors } from '@/theme';
import { Text } from '@/ui';

interface Props {
  /** With their unit; without any there is nothing to tell. */
  points: string;
  requirement: string;
}

/** "40pts required to meet daily goal". */
export const RequiredPoints = ({ points, requirement }: Props) =>
  points ? (
    <Text size="smRegular">
      <Text size="smBold" color={baseColors.primary}>
        {points}
      </Text>
      {` ${requirement}`}
    </Text>
  ) : null;
