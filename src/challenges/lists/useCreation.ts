import { useMemo } from 'react';
import { bindActionCreators } from '@reduxjs/toolkit';

import { selectors as core } from '@/core';
import type { AppNavigation, RouteParams } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions } from '@/challenges/model';

import { createChallenge } from './services';

const { updateNewChallenge, updateCreateChallengeStep } = actions;

/** The choice with which the creation of a challenge begins, for the signed-in member. */
export function useCreation(navigation: AppNavigation, params?: RouteParams): () => void {
  const dispatch = useAppDispatch();
  const isExtendedRole = useAppSelector(core.isUserExtendedRole);
  const userId = useAppSelector(core.getCurrentUserId);
  const creation = useMemo(
    () => bindActionCreators({ updateNewChallenge, updateCreateChallengeStep }, dispatch),
    [dispatch],
  );
  return () => createChallenge(params, isExtendedRole, userId, creation, navigation);
}
