/*
 * Loads the configuration of a company or a programme and applies it. A company is fetched by ids
 * and also recolours the app; a programme is fetched by name or PIN, after a directory query that
 * one edition skips. Both paths report through the GET_COMPANY_CONFIGURATION actions, while a
 * programme's details have actions of their own.
 */
import { getCurrentUser } from '@/app/core/selectors';
import { BUILD, BUILDS } from '@/app/editions';
import { global } from '@/app/session';
import type { AppThunk, PlainAction } from '@/app/state';
import { getLightenColor, updateColors, type ColorName } from '@/theme';

import * as types from './actionTypes';
import { programKey, queryDirectoryInternal } from './directory';
import { features } from './features';
import * as service from './service';
import type { Brand, Company, Partner } from './types';

type Id = number | string | null | undefined;

export const getCompanyConfigurationSuccess = (
  data: Company = {},
  isPin?: boolean,
): PlainAction => ({
  type: types.GET_COMPANY_CONFIGURATION.SUCCESS,
  payload: { data, isPin },
});

export const getCompanyConfigurationError = (
  error: unknown,
  isErrorStore?: boolean,
): PlainAction => ({
  type: types.GET_COMPANY_CONFIGURATION.ERROR,
  payload: { error, isErrorStore },
});

export const getProgramDetailsSuccess = (data: Partner): PlainAction => ({
  type: types.GET_PROGRAM_DETAILS.SUCCESS,
  payload: { data },
});

/** Draws the app in the company's colours; a colour that can't be read leaves the present ones. */
export const updateWhiteLabelConfiguration =
  (brand?: Brand): AppThunk =>
  () => {
    if (!brand) return;
    const { primaryColor, secondaryColor, backgroundColor } = brand;
    const colors: Partial<Record<ColorName, string | undefined>> = {
      primary: primaryColor,
      secondary: secondaryColor,
      background: backgroundColor,
      dashboardLeftGradient: primaryColor,
      dashboardRightGradient: primaryColor,
    };
    try {
      if (primaryColor) colors.primaryLighten = getLightenColor(primaryColor, 0.1);
    } catch (error) {
      console.log('The brand has no usable colour:', (error as Error).message);
      return;
    }
    // Colours that the brand doesn't give are taken out first. A brand with only a primaryColor
    // changes primary, primaryLighten and the two gradients, and passes no undefined for the rest.
    updateColors(Object.fromEntries(Object.entries(colors).filter(([, color]) => color)));
  };

export const getCompanyConfiguration =
  (ids: { partnerId?: Id; companyId?: Id }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: types.GET_COMPANY_CONFIGURATION.REQUEST });
    let answer: ReturnType<typeof service.getCompanyConfiguration>;
    try {
      // The call itself can throw before it returns a promise. Such a refusal is dispatched as an
      // error and also thrown on to the caller, whereas a failed request, caught further down, is
      // only dispatched.
      answer = service.getCompanyConfiguration(ids);
    } catch (refusal) {
      dispatch(getCompanyConfigurationError(refusal));
      throw refusal;
    }
    try {
      const { data } = await answer;
      dispatch(getCompanyConfigurationSuccess(data));
      dispatch(updateWhiteLabelConfiguration(data.brand ?? {}));
      // The partner is taken from the current user in the store, not from `ids`; without one no
      // feedback metadata is loaded.
      const { partnerId } = getCurrentUser(getState());
      if (partnerId) dispatch(features().getFeedbackMetadata(partnerId));
    } catch (error) {
      dispatch(getCompanyConfigurationError(error));
    }
  };

const getProgramConfigurationsInternal =
  (params: service.ProgramParams = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Kept so that a failed attempt puts back the subdomain that was in force before it.
    const before = global.systemSubdomain;
    dispatch({ type: types.GET_COMPANY_CONFIGURATION.REQUEST });
    try {
      const answer = await service.getProgramConfigurations(params);
      // A resolved answer with another status becomes an error here, with the answer as its
      // `response`, so the catch below deals with both kinds of failure.
      if (answer.status !== 200) throw { message: 'No configuration', response: answer };
      const { programName: enteredProgramName, pin: enteredProgramPin } = params;
      // An answer found by PIN isn't dispatched as programme details. For { pin: '1234' } only the
      // company configuration goes out, with isPin true; for { programName: 'x' } both go out, and
      // isPin is false.
      if (!enteredProgramPin) dispatch(getProgramDetailsSuccess(answer.data));
      dispatch(
        getCompanyConfigurationSuccess(
          { ...answer.data, enteredProgramName, enteredProgramPin },
          Boolean(enteredProgramPin),
        ),
      );
    } catch (error) {
      global.systemSubdomain = before;
      dispatch(getCompanyConfigurationError(error, true));
    }
  };

/** The configuration of a programme, found by its name or a corporate PIN. */
export const getProgramConfigurations =
  (params: service.ProgramParams = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (BUILD !== BUILDS.myfernwise) {
      const { environment } = global.systemEnvironment;
      const key = programKey(params.programName);
      const failure = await queryDirectoryInternal(dispatch, 'program', environment, key);
      if (failure) {
        dispatch(getCompanyConfigurationError(failure, true));
        return;
      }
    }
    await dispatch(getProgramConfigurationsInternal(params));
  };

/**
 * Fetches the programme's details alone: it asks no directory and dispatches no company
 * configuration.
 */
export const getProgramDetails =
  (params: service.ProgramParams): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: types.GET_PROGRAM_DETAILS.REQUEST });
    try {
      const { data } = await service.getProgramConfigurations(params);
      dispatch(getProgramDetailsSuccess(data));
    } catch (error) {
      dispatch({ type: types.GET_PROGRAM_DETAILS.ERROR, payload: { error } });
    }
  };
