import { selectors as core } from '@/core';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { toTyped } from '@/core/utils/quantity';
import { services } from '@/challenges/model';
import { baseColors } from '@/theme';
import { Text } from '@/ui';

import { useBuilt } from './useBuilt';

interface Props {
  /** Without any there is nothing to tell. */
  comboPoints?: number;
  challengeType: string;
}

/** "40pts required to meet daily goal". */
export function RequiredPoints({ comboPoints, challengeType }: Props) {
  const i18n = useTranslator();
  const pointsUnit = useAppSelector(core.getCustomPointsUnit);
  const period = services.helper.frequencyToLabel(useBuilt().frequency) ?? '';
  if (!comboPoints) return null;
  return (
    <Text size="smRegular">
      <Text size="smBold" color={baseColors.primary}>
        {`${toTyped(comboPoints)}${pointsUnit}`}
      </Text>
      {` ${i18n.t('createChallenge.activities.requiredPoints', { period, challengeType })}`}
    </Text>
  );
}
