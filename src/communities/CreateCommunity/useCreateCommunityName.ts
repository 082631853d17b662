import { useEffect, useState } from 'react';

import { ENTITIES } from '@/core/constants';
import { withLogic } from '@/core/logic';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { entityNameValidation, isEmoji } from '@/core/utils/validation';

import * as actions from '../actions';
import {
  CREATE_COMMUNITY_ITEM_IDS as ITEMS,
  MAX_COUNT,
  PRIVATE_COMMUNITY,
  PUBLIC_COMMUNITY,
  TYPES,
} from '../constants';
import * as selectors from '../selectors';

import type { StepProps } from './nextScreens';

/** Whether a community is held whose name contains this one. */
const isTaken =
  (name: string): AppThunk<boolean> =>
  (_dispatch, getState) =>
    Object.values(selectors.getCommunities(getState())).some((community) =>
      community.name?.toLowerCase().includes(name.toLowerCase()),
    );

export const WithCreateCommunityNameBase = withLogic(function useCreateCommunityName({
  onPress,
}: StepProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const held = useAppSelector(selectors.getNewCommunity);
  const [name, setName] = useState(held.name ?? '');
  const [error, setError] = useState('');
  const [isPublic, setPublic] = useState(0);
  useEffect(() => {
    // For the search of similar names; the screen below keeps its list.
    const query = { filter: TYPES.ALL, limit: MAX_COUNT, start: 0 };
    void dispatch(actions.getCommunities(query, false, false));
  }, [dispatch]);

  const validate = (text: string): boolean => {
    const isGood = entityNameValidation(text) && !isEmoji(text);
    setError(isGood ? '' : i18n.t('entityInvalidNameError', { entity: ENTITIES.community }));
    return isGood;
  };
  return {
    i18n,
    name,
    error,
    isPublic,
    togglePublic: () => setPublic((value) => (value === 1 ? 0 : 1)),
    changeName(text: string) {
      setName(text);
      validate(text);
    },
    next() {
      if (!validate(name) || !name.trim()) return;
      const hasSimilar = isPublic === 1 && dispatch(isTaken(name));
      onPress({
        id: hasSimilar ? ITEMS.publicCommunityName : ITEMS.privateCommunityName,
        data: { name, type: isPublic === 1 ? PUBLIC_COMMUNITY : PRIVATE_COMMUNITY },
      });
    },
  };
});
