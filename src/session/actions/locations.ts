import { hasSucceeded, request } from '@/core/request';
import type { AppThunk } from '@/core/state';
import type { Id } from '@/core/types';

import * as types from '../actionTypes';
import * as service from '../service';
import type { LocationEntry, UserLocation } from '../types';

import { refreshCurrentUser } from './dataLoad';

export interface Department {
  department_id?: Id;
  department_name?: string;
}

const TOAST = { actionType: 'savingUser' };

/** The places to choose from: a company's, or a partner programme's for members without a company. */
export const getLocationsList = (companyId?: Id | null, partnerId?: Id | null) =>
  request(types.GET_LOCATIONS, () => service.getLocationsList(companyId, partnerId), {
    errorToast: {},
  });

/** The departments of a location; an answer that comes after a newer question is dropped. */
export const getDepartmentsList =
  (companyId?: Id | null, locationId?: Id): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!companyId) return;
    const load = () => service.getDepartmentsList(companyId, locationId);
    await dispatch(request(types.GET_DEPARTMENTS, load, { latest: types.GET_DEPARTMENTS.NAME }));
  };

export const getRegions =
  (companyId?: Id | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (companyId) await dispatch(request(types.GET_REGIONS, () => service.getRegions(companyId)));
  };

const currentOf = (locations?: UserLocation[]) =>
  locations?.find(({ current }) => current === true);

/** The member's locations, and the lists by which their names are found. */
export const getUserLocations =
  (companyId?: Id | null, partnerId?: Id | null): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const load = async () => {
      const answer = await service.getUserLocations();
      const locationId = currentOf(answer.data)?.location_id;
      await Promise.all([
        dispatch(getLocationsList(companyId, partnerId)),
        locationId && dispatch(getDepartmentsList(companyId, locationId)),
      ]);
      return answer;
    };
    const toPayload = (data: UserLocation[]) => ({ data, currentLocation: currentOf(data) });
    return dispatch(request(types.GET_USER_LOCATIONS, load, { toPayload }));
  };

/**
 * Sends the steps of a save one after the other; the last one answers the member's locations. Answers
 * whether all is saved; a member always learns of a failure.
 */
const save =
  (
    steps: (() => Promise<{ data: unknown }>)[],
    { isLoud, isListed }: { isLoud: boolean; isListed: boolean },
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const send = async () => {
      let data: unknown;
      for (const step of steps) ({ data } = await step());
      if (isListed) dispatch({ type: types.GET_USER_LOCATIONS.SUCCESS, payload: { data } });
      if (isLoud) void dispatch(refreshCurrentUser());
      return { data };
    };
    const toasts = { toast: isLoud ? TOAST : undefined, errorToast: TOAST };
    return hasSucceeded(await dispatch(request(types.SET_USER_LOCATIONS, send, toasts)));
  };

const asFields = (location: LocationEntry) => location as UserLocation;
const add = (location: LocationEntry) => () => service.createUserLocations(asFields(location));
const choose = (location: LocationEntry) => () => service.updateUserLocations(asFields(location));
const describe = (location: LocationEntry, department: Department) => () =>
  service.updateUser({ ...location, ...department });

/** A place of work without its department is refused before anything is sent. */
const withDepartment =
  (
    location: LocationEntry,
    department: Department,
    onComplete: () => AppThunk<Promise<boolean>>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    if (location.location_id && !department.department_id) {
      dispatch({ type: types.SET_USER_LOCATIONS.ERROR, payload: { error: {}, toast: TOAST } });
      return false;
    }
    return dispatch(onComplete());
  };

/** Adds a location to the member's and makes it the current one. */
export const setUserLocation = (location: LocationEntry, refresh = false) =>
  save([add(location), choose(location)], { isLoud: refresh, isListed: true });

export const setUserLocationDepartment = (
  location: LocationEntry,
  department: Department,
  refresh = false,
) =>
  withDepartment(location, department, () =>
    save([describe(location, department), add(location), choose(location)], {
      isLoud: refresh,
      isListed: true,
    }),
  );

/** Makes one of the member's locations the current one. */
export const updateUserLocation = (location: LocationEntry) =>
  save([choose(location)], { isLoud: true, isListed: false });

export const updateUserLocationDepartment = (location: LocationEntry, department: Department) =>
  withDepartment(location, department, () =>
    save([describe(location, department), choose(location)], { isLoud: true, isListed: false }),
  );
