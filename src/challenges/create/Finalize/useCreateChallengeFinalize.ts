import { useState } from 'react';

import { selectors as core } from '@/core';
import { withLogic } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { entityNameValidation, isEmoji } from '@/core/utils/validation';
import { actions, constants, selectors, type Id, type NewChallenge } from '@/challenges/model';
import { selectors as session } from '@/session';

import type { StepProps } from '../nextScreens';
import { openNotice } from '../openNotice';
import { useBuilt } from '../useBuilt';
import { useHandOver } from '../useHandOver';

import {
  getActivityLines,
  getDefaultInstruction,
  getDefaultName,
  getSummary,
  type Gathered,
} from './review';

const { CHALLENGE_ENTITY_TYPES, CREATE_CHALLENGE_ITEM_IDS: ITEMS } = constants;

const isGood = (text: string): boolean => entityNameValidation(text) && !isEmoji(text);

function useGathered(): Gathered {
  const built = useBuilt();
  const categories = useAppSelector(selectors.getActivityCategories);
  const units = useAppSelector(selectors.getActivityUnits);
  return {
    built,
    category: categories[String(built.categoryQuantity?.[0]?.categoryId)],
    activities: (built.activityQuantity ?? []).flatMap(({ activityUnitId, quantityUnits }) => {
      const unit = units[activityUnitId];
      return unit ? { ...unit, quantityUnits } : [];
    }),
    pointsName: useAppSelector(core.getCustomPointsName) ?? '',
    pointsUnit: useAppSelector(core.getCustomPointsUnit) ?? '',
  };
}

/** What the platform makes a goal or challenge of. */
interface CustomChallengeRequest extends NewChallenge {
  challenger: Id | null;
  published: number;
  recommended: number;
}

/** Sends the new challenge. What an earlier try has left behind says nothing about this one. */
const create =
  ({ pictureFull: _shown, ...built }: NewChallenge): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // Whoever has waited long may have gone back and pressed once more.
    if (selectors.isCreatingChallenge(getState())) return undefined;
    dispatch(actions.clearCreateChallengeError());
    const body: CustomChallengeRequest = {
      challenger: core.getCurrentUserId(getState()),
      published: 0,
      recommended: 0,
      ...built,
    };
    const created = await dispatch(actions.createCustomChallenge(body));
    if (!created) dispatch(actions.clearCreateChallengeError());
    return created;
  };

export const CreateChallengeFinalizeBase = withLogic(function useCreateChallengeFinalize({
  navigation,
  onPress,
  challengeType,
}: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const gathered = useGathered();
  const { built } = gathered;
  const [usual] = useState(() => ({
    name: getDefaultName(gathered),
    instruction: getDefaultInstruction(gathered),
  }));
  const [name, setName] = useState(built.name ?? usual.name);
  const [instruction, setInstruction] = useState(built.instruction ?? usual.instruction);
  const [description, setDescription] = useState(built.description ?? '');
  const [isPublic, setPublic] = useState(Number(built.public ?? 0));
  useHandOver(navigation, {
    // Untouched, they are made anew from what is chosen by then.
    name: name === usual.name ? undefined : name,
    instruction: instruction === usual.instruction ? undefined : instruction,
    description,
    public: isPublic,
  });

  const isUnderWay = useAppSelector(selectors.isCreatingChallenge);
  const { isSending, send } = useSubmit(() => onPress({ id: ITEMS.created }), { navigation });

  const isGoal = Boolean(built.solo);
  return {
    i18n,
    title: i18n.t(`createChallenge.finalize.${isGoal ? 'title' : 'titleChallenge'}`),
    isGoal,
    isTeamChallenge: built.entity === CHALLENGE_ENTITY_TYPES.group,
    isSwitchShown: !isGoal && built.entity === CHALLENGE_ENTITY_TYPES.user,
    picture: built.pictureFull,
    programName: useAppSelector(session.getProgramName) ?? '',
    activityLines: getActivityLines(gathered),
    comboPoints: built.comboPoints,
    summary: getSummary(gathered),
    name,
    instruction,
    description,
    isPublic,
    setName,
    setInstruction,
    setDescription,
    togglePublic: () => setPublic((value) => (value === 1 ? 0 : 1)),
    // Whoever has gone back meanwhile waits for what was sent before.
    isCreating: isSending || isUnderWay,
    create() {
      if (isSending) return;
      if (!isGood(name) || !isGood(instruction)) {
        openNotice(
          navigation,
          i18n.t('createChallenge.finalize.noFieldsTitle'),
          i18n.t('createChallenge.finalize.noFieldsMessage'),
        );
        return;
      }
      const texts = { name, instruction, description, public: isPublic };
      send(() => {
        onPress({ id: ITEMS.finalize, data: texts });
        return dispatch(create({ ...built, ...texts, challengeType }));
      });
    },
    discard: () =>
      navigation.push(ROUTES.infoModal(), {
        title: i18n.t('discardAlert.createChallenge', { challengeType }),
        isButtonVisible: false,
        buttons: [
          {
            text: i18n.t('discardAlert.confirm'),
            isDangerText: true,
            onPress: () => onPress({ id: ITEMS.discard }),
          },
          { text: i18n.t('discardAlert.cancel') },
        ],
      }),
  };
});
