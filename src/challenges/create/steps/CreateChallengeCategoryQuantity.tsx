import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { capitalized } from '@/core/utils/capitalized';
import { toNumbers } from '@/core/utils/parsers';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, selectors, services } from '@/challenges/model';
import { spacing } from '@/theme';
import { CreateEntities, Input, Text } from '@/ui';

import { useNextButton } from '../headerButtons';
import type { StepProps } from '../nextScreens';
import { openNotice } from '../openNotice';
import { useBuilt } from '../useBuilt';
import { useHandOver } from '../useHandOver';

const { CREATE_CHALLENGE_ITEM_IDS, FREQUENCY } = constants;

export const CreateChallengeCategoryQuantityBase = withLogic(
  function useCreateChallengeCategoryQuantity({ navigation, onPress }: StepProps) {
    const i18n = useTranslator();
    const customPoints = useAppSelector(core.getCustomPointsName) ?? '';
    const pointsUnit = useAppSelector(core.getCustomPointsUnit);
    const { categoryQuantity, frequency } = useBuilt();
    const categoryId = categoryQuantity?.[0]?.categoryId ?? '';
    const category = useAppSelector((state) => selectors.getActivityCategory(state, categoryId));
    const [quantity, setQuantity] = useState(String(categoryQuantity?.[0]?.quantityPoints || ''));
    useHandOver(navigation, { categoryQuantity: [{ categoryId, quantityPoints: quantity }] });
    const [errorMessage, setErrorMessage] = useState('');
    const subtitle = frequency === FREQUENCY.total ? 'subtitleTotal' : 'subtitle';
    const text = (key: string, values?: Record<string, unknown>) =>
      i18n.t(`createChallenge.categoryQuantity.${key}`, values);
    return {
      i18n,
      title: text('title', { customPoints }),
      subtitle: text(subtitle, {
        customPoints,
        category: category?.activityCategoryDisplayName ?? text('defaultCategoryTitle'),
        period: services.helper.frequencyToUnit(frequency) ?? '',
      }),
      hint: text('text', { customPoints: pointsUnit }),
      label: capitalized(customPoints.toLowerCase()),
      quantity,
      errorMessage,
      changeQuantity: (typed: string) => setQuantity(toNumbers(typed)),
      next() {
        const comboPoints = Number(quantity);
        setErrorMessage(comboPoints ? '' : i18n.t('createChallenge.quantityError.greaterThanZero'));
        if (comboPoints) {
          onPress({
            id: CREATE_CHALLENGE_ITEM_IDS.categoryQuantity,
            data: {
              categoryQuantity: [{ categoryId, quantityPoints: quantity }],
              activityQuantity: [],
              comboPoints,
            },
          });
        } else if (!quantity) {
          openNotice(navigation, text('noQuantityModalTitle'), text('noQuantityModalDescription'));
        }
      },
    };
  },
);

/** The points that a goal asks for out of its category. */
export const CreateChallengeCategoryQuantity = CreateChallengeCategoryQuantityBase(
  function CreateChallengeCategoryQuantity(props) {
    useNextButton(props.navigation, props.i18n.t('next'), props.next);
    return (
      <CreateEntities.Page title={props.title} subtitle={props.subtitle}>
        <Text size="smRegular" style={styles.hint}>
          {props.hint}
        </Text>
        <Input
          testID="categoryQuantity:id/points"
          name={props.label}
          value={props.quantity}
          error={props.errorMessage}
          onChangeText={props.changeQuantity}
          keyboardType="numeric"
        />
      </CreateEntities.Page>
    );
  },
);

const styles = StyleSheet.create({
  hint: { textAlign: 'center', paddingBottom: spacing.s3 },
});
