import {
  isGone,
  validateError,
  type RequestError,
  type RequestTypes,
  type ToastRequest,
} from './requests';
import type { AppThunk, PlainAction } from './state';
import { getInapropriateErrors } from './utils/inappropriateContent';

export interface RequestOptions<D> {
  /** The request key of an operation on one item. */
  requestId?: string;
  /** What the reducer gets of the answer; {data} when left out. */
  toPayload?: (data: D) => Record<string, unknown>;
  /** May depend on the answer. */
  toast?: ToastRequest | ((data: D) => ToastRequest | undefined);
  /** May depend on the failure; without a toast nobody is told. */
  errorToast?: ToastRequest | ((error: RequestError) => ToastRequest | undefined);
  isErrorStore?: boolean;
  /**
   * The platform judges its text and picture. What it says of refused ones is stored, with `type` "text" or
   * "image", in place of a toast: the screen asks the member what to do.
   */
  isJudged?: boolean;
  /** Of several answers with this key, only the one to the newest question reaches the reducer. */
  latest?: string;
  /** The action that takes out what was asked for, where the platform says that there is no such thing. */
  ifGone?: PlainAction;
  /** Hands a failure on to the caller after it has been reported. */
  isThrowing?: boolean;
}

/** The newest question of each key, with the loading flag that it runs under. */
const newest = new Map<string, { flag: string }>();

/** What is stored of a refused text or picture; nothing for any other failure. */
function judge(error: RequestError) {
  const type = getInapropriateErrors(error);
  return type && { error: { ...error.response?.data, type }, toast: undefined, isErrorStore: true };
}

/** Gives a question up, as when its search field is emptied: an answer under way comes to nothing. */
export const dropAnswer = (latest: string): void => void newest.set(latest, { flag: '' });

/** Whether a request's answer is one: after a failure there is none, and own actions may answer false. */
export const hasSucceeded = (answer: unknown): boolean => answer !== undefined && answer !== false;

/**
 * One request by the app's convention: announces it, calls the service, announces the outcome.
 * Answers the data, or nothing after a failure.
 */
export const request =
  <D>(
    types: RequestTypes,
    call: () => Promise<{ data: D }>,
    options: RequestOptions<D> = {},
  ): AppThunk<Promise<D | undefined>> =>
  async (dispatch) => {
    const { requestId, latest, toPayload = (data: D) => ({ data }) } = options;
    const own = { flag: requestId ?? types.NAME };
    if (latest) newest.set(latest, own);
    const isOvertaken = () => {
      const other = (latest && newest.get(latest)) || own;
      // The newer request ends the flag that both have; another one would stay on for good.
      if (other.flag !== own.flag) {
        dispatch({ type: `${types.SUCCESS}_OVERTAKEN`, payload: { requestId } });
      }
      return other !== own;
    };
    dispatch({ type: types.REQUEST, payload: requestId ? { requestId } : undefined });
    try {
      const { data } = await call();
      if (isOvertaken()) return data;
      const toast = typeof options.toast === 'function' ? options.toast(data) : options.toast;
      const payload = { ...toPayload(data), requestId, toast };
      dispatch({ type: types.SUCCESS, payload });
      return data;
    } catch (failure) {
      if (isOvertaken()) return undefined;
      validateError(failure as RequestError, (error) => {
        const { errorToast, isErrorStore, isJudged, isThrowing, ifGone } = options;
        const toast = typeof errorToast === 'function' ? errorToast(error) : errorToast;
        const payload = { error, requestId, toast, isErrorStore, ...(isJudged && judge(error)) };
        dispatch({ type: types.ERROR, payload });
        if (ifGone && isGone(error)) dispatch(ifGone);
        if (isThrowing) throw error;
      });
      return undefined;
    }
  };
