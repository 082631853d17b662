import { getCurrentUser } from '@/core/selectors';
import { request } from '@/core/request';
import { removeError } from '@/core/requests';
import { global } from '@/core/sessionRecord';
import type { AppThunk, PlainAction } from '@/core/state';
import type { Id } from '@/core/types';
import { t } from '@/i18n';
import { getLightenColor, updateColors, type ColorName } from '@/theme';

import * as types from '../actionTypes';
import { hasEnded, LATE } from '@/core/http';
import { getProgram } from '../selectors';
import { asHostLabel } from '../helper';
import * as service from '../service';
import type { Brand, Company, Partner } from '../types';

import { hasDirectory, programKey, queryDirectoryInternal, userKey } from './directory';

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
    updateColors(Object.fromEntries(Object.entries(colors).filter(([, color]) => color)));
  };

export const clearCompanyConfiguration = (): PlainAction => ({
  type: types.CLEAR_COMPANY_CONFIGURATION,
});

export const clearCompanyConfigurationError = (): AppThunk => (dispatch) =>
  void dispatch(removeError(types.GET_COMPANY_CONFIGURATION.NAME));

let lastLoad = 0;
let lastAnswered = 0;

/** Counts the loads of a company: what an older one answers after a newer one says nothing any more. */
function beginLoad() {
  const own = (lastLoad += 1);
  const isOvertaken = () => own < lastAnswered;
  return {
    isOvertaken,
    take(): boolean {
      if (isOvertaken()) return false;
      lastAnswered = own;
      return true;
    },
  };
}

/** The signed-in member's tenant. Without either id it fails at once, before anything is sent. */
export const getCompanyConfiguration =
  (ids: { partnerId?: Id | null; companyId?: Id | null }): AppThunk<Promise<void>> =>
  (dispatch, getState, { settings }) => {
    const load = beginLoad();
    // Without an id the caller gets the refusal, too, and a company may load from two sides at once.
    dispatch({ type: types.GET_COMPANY_CONFIGURATION.REQUEST });
    let answer: ReturnType<typeof service.getCompanyConfiguration>;
    try {
      answer = service.getCompanyConfiguration(ids);
    } catch (refusal) {
      dispatch(getCompanyConfigurationError(refusal));
      throw refusal;
    }
    return answer
      .then(({ data }) => {
        if (!load.take()) return;
        dispatch(getCompanyConfigurationSuccess(data));
        dispatch(updateWhiteLabelConfiguration(data.brand ?? {}));
        const { partnerId } = getCurrentUser(getState());
        if (partnerId) dispatch(settings.actions.getFeedbackMetadata(partnerId));
      })
      .catch((error: unknown) => {
        if (!load.isOvertaken()) dispatch(getCompanyConfigurationError(error));
      });
  };

/** Asks for a programme, which also becomes the API host; a failure leaves the host where it was. */
async function findProgram(
  params: service.ProgramParams,
  isUsable: (status: number) => boolean,
): Promise<Company & Partner> {
  const { systemSubdomain: before, token } = global;
  const request = service.getProgramConfigurations(params);
  const asked = global.systemSubdomain;
  try {
    const { data, status } = await request;
    if (hasEnded(token)) throw LATE;
    if (!isUsable(status)) {
      throw { message: `No programme: ${status}`, response: { status, data: null } };
    }
    const { programName, skipSubdomainSave } = params;
    // A name with blanks is nobody's host; the programme that was found tells its own.
    if (programName && !skipSubdomainSave && !asHostLabel(programName)) {
      global.systemSubdomain = asHostLabel(data.subdomain) || before;
    }
    return data;
  } catch (error) {
    // The host of a session that has started meanwhile stays, though it may well be the same.
    if (global.token === token && global.systemSubdomain === asked) {
      global.systemSubdomain = before;
    }
    throw error;
  }
}

const getProgramConfigurationsInternal =
  (params: service.ProgramParams): AppThunk<Promise<Company | undefined>> =>
  async (dispatch) => {
    const load = beginLoad();
    // Its answer is announced as a programme and as a company.
    dispatch({ type: types.GET_COMPANY_CONFIGURATION.REQUEST });
    try {
      const data = await findProgram(params, (status) => status === 200);
      if (!load.take()) return data;
      const { programName: enteredProgramName, pin: enteredProgramPin } = params;
      if (!enteredProgramPin) dispatch(getProgramDetailsSuccess(data));
      dispatch(
        getCompanyConfigurationSuccess(
          { ...data, enteredProgramName, enteredProgramPin },
          Boolean(enteredProgramPin),
        ),
      );
      return data;
    } catch (error) {
      if (load.isOvertaken()) return undefined;
      dispatch(getCompanyConfigurationError(error, true));
      throw error;
    }
  };

/**
 * The configuration of a programme, found by its name or a corporate PIN. Answers nothing after a failure,
 * which `isThrowing` hands on to the caller.
 */
export const getProgramConfigurations =
  (
    params: service.ProgramParams = {},
    { isThrowing = false } = {},
  ): AppThunk<Promise<Company | undefined>> =>
  async (dispatch) => {
    try {
      if (hasDirectory) {
        const key = programKey(params.programName);
        const failure = await queryDirectoryInternal(dispatch, 'program', key);
        if (failure) {
          dispatch(getCompanyConfigurationError(failure, true));
          throw failure;
        }
      }
      return await dispatch(getProgramConfigurationsInternal(params));
    } catch (failure) {
      if (isThrowing) throw failure;
      return undefined;
    }
  };

export const getProgramDetails = (params: service.ProgramParams) =>
  request(types.GET_PROGRAM_DETAILS, async () => ({ data: await findProgram(params, () => true) }));

/** Loads a programme anew: the edition's own, or the one named last, unless the caller names another. */
export const resetCompanyConfiguration =
  (programName?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(clearCompanyConfiguration());
    await dispatch(
      getProgramConfigurations({ programName: programName || getProgram(getState()) }),
    );
  };

const getEmailProgramNameInternal = (email: string) =>
  request(types.GET_EMAIL_PROGRAM_NAME, () => service.getEmailProgramName(email), {
    toast: { msg: t('findProgramSuccessMessage'), title: t('findProgramSuccessTitle') },
    isErrorStore: true,
  });

/** Has the platform mail the name of the programme that an address belongs to. */
export const getEmailProgramName =
  (email: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (hasDirectory) {
      // The look-up belongs to the request.
      dispatch({ type: types.GET_EMAIL_PROGRAM_NAME.REQUEST });
      const error = await queryDirectoryInternal(dispatch, 'user', userKey(email));
      if (error) {
        dispatch({
          type: types.GET_EMAIL_PROGRAM_NAME.ERROR,
          payload: { error, isErrorStore: true },
        });
        return;
      }
    }
    await dispatch(getEmailProgramNameInternal(email));
  };

export const clearEmailProgramNameError = (): AppThunk => (dispatch) =>
  void dispatch(removeError(types.GET_EMAIL_PROGRAM_NAME.NAME));
