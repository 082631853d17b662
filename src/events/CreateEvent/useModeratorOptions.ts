/*
 * Prepares the labels and choices for the moderator fields. It asks for the locations of the
 * current user's company and partner, and turns what the store holds into lists of id and label.
 * Alongside them it gives plain texts for the places and the department already chosen.
 */
import { useEffect } from 'react';

import { selectors as core } from '@/core';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { capitalized } from '@/core/utils/capitalized';
import { actions as session, selectors as sessionSelectors } from '@/session';

import { ALL_ID, EVENT_TYPES, SELECTED_ID } from '../constants';

import type { ModeratorData } from './entries';
import type { useModeratorData } from './useModeratorData';

/**
 * Taken from what the hook returns, so a handler changed there changes these props with it.
 */
type Handlers = ReturnType<typeof useModeratorData>['handlers'];

export interface ModeratorOptionsProps extends ModeratorData, Handlers {
  errors: Record<string, string>;
  isEditing: boolean;
  isSelectedLocations: boolean;
  navigation: AppNavigation;
}

export const WithModeratorOptionsBase = withLogic(function useModeratorOptions({
  locations,
  department,
}: ModeratorOptionsProps) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { companyId, partnerId } = useAppSelector(core.getCurrentUser);
  // Asks again only if the company or the partner changes. Nothing waits for the answer; the lists
  // below are built from what the store holds at each render.
  useEffect(() => {
    void dispatch(session.getUserLocations(companyId, partnerId));
  }, [companyId, dispatch, partnerId]);

  const departments = useAppSelector(sessionSelectors.getDepartmentsForSelect);
  const places = useAppSelector(sessionSelectors.getAssociatedLocations);
  const pointsName = useAppSelector(core.getCustomPointsName) ?? '';
  // The same entry heads both the places and the departments, so either choice gives ALL_ID.
  const all = { id: ALL_ID, label: i18n.t('all') };
  // A place without an id becomes an empty array, which flatMap drops. readOnlyDepartment is
  // undefined for an id that isn't among the departments.
  return {
    i18n,
    eventTypes: Object.values(EVENT_TYPES).map((id) => ({
      id,
      label: i18n.t(`createEvent.type.${id}`),
    })),
    pointsLabel: capitalized(pointsName.toLowerCase()),
    associatedLocations: [all, { id: SELECTED_ID, label: i18n.t('selected') }],
    associatedDepartments: [all, ...departments],
    locationsList: places.flatMap(({ location_id: id, location_name: label }) =>
      id === undefined ? [] : { id, label },
    ),
    readOnlyLocations: locations.map(({ label }) => label).join(', '),
    readOnlyDepartment: departments.find(({ id }) => id === department)?.label,
  };
});
