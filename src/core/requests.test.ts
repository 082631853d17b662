/*
 * Feeds plain request actions to the reducers and the middleware, without calling a service, and
 * looks at the flags, toasts and errors they leave. The same action can touch several slices: a
 * failure may end a flag, add a toast and store its body. Only the last test calls `validateError`
 * and a reducer directly.
 */
import { configureStore } from '@reduxjs/toolkit';

import { analytics } from '@/platform/analytics';

import {
  addError,
  addToast,
  createActionTypes,
  errorReducer,
  getRequestId,
  loadingReducer,
  removeError,
  requestMiddleWare,
  RESET,
  toastReducer,
  validateError,
} from './requests';

const LOGIN = createActionTypes('AUTH/LOGIN');
const answer = (data: unknown) => ({ message: 'Refused', response: { status: 400, data } });

const createStore = () =>
  configureStore({
    reducer: { loading: loadingReducer, error: errorReducer, toasts: toastReducer },
    middleware: (getDefault) => getDefault().concat(requestMiddleWare),
  });

test('a loading flag ends with its own request, however the type goes on', () => {
  const { dispatch, getState } = createStore();
  // The request for id 7 has a flag apart from that of the bare type, so both can run at once.
  const requestId = getRequestId(LOGIN.NAME, 7);
  dispatch({ type: LOGIN.REQUEST });
  dispatch({ type: LOGIN.REQUEST, payload: { requestId } });
  // The longer ending still counts as an end of LOGIN. As it carries no `requestId`, only the bare
  // flag goes off; `request` relies on such endings for its `_OVERTAKEN` actions.
  dispatch({ type: 'AUTH/LOGIN_ERROR_REGISTRATION' });
  expect(getState().loading).toEqual({ [LOGIN.NAME]: false, [requestId]: true });
  dispatch({ type: RESET });
  expect(getState().loading).toEqual({});
});

// The rows go down in precedence: `displayMessage` beats `message`, and the toast's own `msg`
// serves when the body has neither.
test.each([
  ["the server's words", { displayMessage: 'Too late', message: 'late' }, 'Too late'],
  ["the server's reason", { message: 'late' }, 'late'],
  ["the caller's words", null, 'Ours'],
])('a failure ends in a toast with %s, and its body is kept when asked', (_who, data, message) => {
  const { dispatch, getState } = createStore();
  const payload = { error: answer(data), toast: { msg: 'Ours' }, isErrorStore: true };
  dispatch({ type: LOGIN.ERROR, payload });
  expect(getState().toasts).toEqual([{ type: 'danger', title: 'Error', message }]);
  expect(getState().error).toHaveProperty([LOGIN.NAME]);
  dispatch(removeError(LOGIN.NAME));
  expect(getState().error).toEqual({});
});

test('a fault of the app is told in general words, and reported in its own', () => {
  const { dispatch, getState } = createStore();
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  const error = new TypeError("Cannot read properties of null (reading 'id')");
  // Asking for the error to be stored makes the check on the whole state below cover the error
  // slice as well as the toasts.
  const payload = { error, toast: {}, isErrorStore: true };
  dispatch({ type: LOGIN.ERROR, payload });
  expect(getState().toasts[0]?.message).toBe(addToast('danger').payload?.message);
  expect(JSON.stringify(getState())).not.toContain('Cannot read');
  expect(log).toHaveBeenCalledWith(error);
  const text = expect.stringContaining('Cannot read') as string;
  expect(analytics.log).toHaveBeenCalledWith('error', { text });
});

test('a toast without words takes those of its kind', () => {
  const { dispatch, getState } = createStore();
  dispatch({ type: LOGIN.SUCCESS, payload: { toast: { actionType: 'changePassword' } } });
  dispatch({ type: LOGIN.ERROR, payload: { toast: {} } });
  // Toasts stand newest first, so the failure sent last comes before the success.
  const [newest, first] = getState().toasts;
  expect(newest!.message).not.toBe('');
  expect(first).toMatchObject({ type: 'success', title: expect.stringMatching(/password/i) });
});

test('only the refusal of a duplicate stays silent', () => {
  const handler = jest.fn();
  // The bare string never reaches the handler, while an error object with the same words does,
  // hence one call.
  validateError('Similar request already in progress', handler);
  validateError({ message: 'Similar request already in progress' }, handler);
  expect(handler).toHaveBeenCalledTimes(1);
  expect(errorReducer({ a: {} }, addError('b', { message: 'x' }))).toEqual({
    a: {},
    b: { message: 'x' },
  });
});
