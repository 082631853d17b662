import { validateError, type RequestError, type RequestTypes, type ToastRequest } from './requests';
import type { AppThunk } from './state';

interface RequestOptions<D> {
  /** The request key of an operation on one item. */
  requestId?: string;
  /** What the reducer gets of the answer; {data} when left out. */
  toPayload?: (data: D) => Record<string, unknown>;
  toast?: ToastRequest;
  /** May depend on the failure; without a toast nobody is told. */
  errorToast?: ToastRequest | ((error: RequestError) => ToastRequest | undefined);
  isErrorStore?: boolean;
  /** Hands a failure on to the caller after it has been reported. */
  isThrowing?: boolean;
}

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
    const { requestId, toPayload = (data: D) => ({ data }) } = options;
    dispatch({ type: types.REQUEST, payload: requestId ? { requestId } : undefined });
    try {
      const { data } = await call();
      const payload = { ...toPayload(data), requestId, toast: options.toast };
      dispatch({ type: types.SUCCESS, payload });
      return data;
    } catch (failure) {
      validateError(failure as RequestError, (error) => {
        const { errorToast, isErrorStore, isThrowing } = options;
        const toast = typeof errorToast === 'function' ? errorToast(error) : errorToast;
        dispatch({ type: types.ERROR, payload: { error, requestId, toast, isErrorStore } });
        if (isThrowing) throw error;
      });
      return undefined;
    }
  };
