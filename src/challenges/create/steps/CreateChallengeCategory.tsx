import { withLogic } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { constants, selectors } from '@/challenges/model';
import { CreateEntities } from '@/ui';

import { Catalogue } from '../Catalogue';
import type { StepProps } from '../nextScreens';

const { CHALLENGE_TYPES, CREATE_CHALLENGE_ITEM_IDS: ITEMS } = constants;

export const WithCreateChallengeCategoryBase = withLogic(function useCreateChallengeCategory({
  onPress,
}: StepProps) {
  const { type, categoryQuantity = [] } = useAppSelector(selectors.getNewChallenge);
  const isCompetition = type === CHALLENGE_TYPES.competition;
  /** With the points that were asked for on an earlier visit. */
  const find = (id: number) =>
    isCompetition ? undefined : categoryQuantity.find(({ categoryId }) => categoryId === id);
  return {
    i18n: useTranslator(),
    categories: useAppSelector(selectors.getActivityCategoriesForCreateChallenge),
    choose: ({ activityCategoryId }: { activityCategoryId: number }) =>
      onPress({
        id: isCompetition ? ITEMS.categoryCompetitionSelected : ITEMS.categorySelected,
        data: {
          categoryQuantity: [
            find(activityCategoryId) ?? { categoryId: activityCategoryId, quantityPoints: 0 },
          ],
          activityQuantity: [],
          comboPoints: 0,
        },
      }),
  };
});

/** The category whose activities count. */
export const CreateChallengeCategory = WithCreateChallengeCategoryBase(
  function CreateChallengeCategory({ i18n, categories, choose }) {
    return (
      <CreateEntities.Page
        title={i18n.t('createChallenge.category.title')}
        subtitle={i18n.t('createChallenge.category.subtitle')}
        items={categories}
        onPress={choose}
      >
        <Catalogue>{null}</Catalogue>
      </CreateEntities.Page>
    );
  },
);
