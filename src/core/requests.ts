import type { Middleware } from '@reduxjs/toolkit';

import { i18n, t } from '@/i18n';

import { reportError } from './reportError';
import type { AppDispatch, PlainAction } from './state';

export const API_CALL_STATES = Object.freeze({
  REQUEST: 'REQUEST',
  SUCCESS: 'SUCCESS',
  ERROR: 'ERROR',
} as const);

export const TOAST_TYPES = Object.freeze({
  SUCCESS: 'success',
  DANGER: 'danger',
  INFO: 'info',
} as const);

export type ToastType = (typeof TOAST_TYPES)[keyof typeof TOAST_TYPES];

export const DUPLICATE_CALL_MESSAGE = 'Similar request already in progress';

export interface RequestTypes {
  NAME: string;
  REQUEST: string;
  SUCCESS: string;
  ERROR: string;
}

/** The types of one request: the base and, joined to it, the three states. */
export const createActionTypes = (base: string): RequestTypes => ({
  NAME: base,
  REQUEST: `${base}_REQUEST`,
  SUCCESS: `${base}_SUCCESS`,
  ERROR: `${base}_ERROR`,
});

/** The key under which an operation on one item keeps its loading flag and its error. */
export const getRequestId = (base: string, id: string | number): string => `${base}_${id}`;

/** What the server says of a refused request. */
export interface ErrorBody {
  errorCode?: string;
  displayMessage?: string;
  message?: string;
}

/** A failure as the HTTP client reports it; without `response` no answer came. */
export interface RequestError {
  message: string;
  response?: { status: number; data: ErrorBody | null };
  /** The session ended before the answer came. Nobody waits for it any more, so nobody is told. */
  isLate?: boolean;
}

export interface ToastRequest {
  type?: ToastType;
  /** Names the texts of this kind of toast: "savingUser" reads "savingUserToast". */
  actionType?: string;
  msg?: string;
  title?: string;
}

export interface Toast {
  type: ToastType;
  title: string;
  message: string;
}

export interface RequestPayload {
  requestId?: string;
  error?: unknown;
  toast?: ToastRequest;
  isErrorStore?: boolean;
}

/** Passes every failure on but the refusal of a duplicate, whose first request still answers. */
export function validateError<E>(error: E, handler: (error: E) => void): void {
  if (error !== (DUPLICATE_CALL_MESSAGE as unknown)) handler(error);
}

const PREFIX = 'CORE';
export const ADD_ERROR = `${PREFIX}/ADD_ERROR`;
export const REMOVE_ERROR = `${PREFIX}/REMOVE_ERROR`;
export const ADD_TOAST = `${PREFIX}/ADD_TOAST`;
export const REMOVE_TOAST = `${PREFIX}/REMOVE_TOAST`;
/** Every slice but `auth`, `tours` and `other` goes back to its start on this type. */
export const RESET = `${PREFIX}/RESET`;

export function addToast(
  type: ToastType,
  actionType?: string,
  message?: string,
  title?: string,
): PlainAction<Toast> {
  const texts = actionType ? i18n.group(`${actionType}Toast.${type}`) : undefined;
  return {
    type: ADD_TOAST,
    payload: {
      type,
      title: title || texts?.title || t(`${type}ToastTitle`),
      message: message || texts?.message || t(`${type}ToastMessage`),
    },
  };
}

export const removeToast = (): PlainAction => ({ type: REMOVE_TOAST });

export const addError = (requestId: string, error: unknown): PlainAction => ({
  type: ADD_ERROR,
  payload: { requestId, error },
});

export const removeError = (requestId: string): PlainAction => ({
  type: REMOVE_ERROR,
  payload: { requestId },
});

/**
 * The base and the state that a type speaks of: the last "_REQUEST", "_SUCCESS" or "_ERROR" in it,
 * which need not end it. So "AUTH/LOGIN_ERROR_REGISTRATION" ends the flag of "AUTH/LOGIN".
 */
function readState(type: string): { base: string; state: keyof typeof API_CALL_STATES } | null {
  const match = /^(.+)_(REQUEST|SUCCESS|ERROR)/s.exec(type);
  return match && { base: match[1]!, state: match[2] as keyof typeof API_CALL_STATES };
}

export type LoadingState = Record<string, boolean>;
export type ErrorState = Record<string, ErrorBody | RequestError>;
/**
 * The requests whose newest try has failed: with the platform's word that there is no such thing, or with none
 * on what was asked for.
 */
export type FailureState = Record<string, 'gone' | 'unanswered'>;

export const loadingInitialState: LoadingState = {};
export const errorInitialState: ErrorState = {};
const failureInitialState: FailureState = {};
export const toastInitialState: Toast[] = [];

export function loadingReducer(
  state: LoadingState | undefined = loadingInitialState,
  action: PlainAction,
): LoadingState {
  if (action.type === RESET) return loadingInitialState;
  const found = readState(action.type);
  if (!found) return state;
  const key = (action.payload as RequestPayload | undefined)?.requestId || found.base;
  const isLoading = found.state === 'REQUEST';
  return state[key] === isLoading ? state : { ...state, [key]: isLoading };
}

const SERVER_FAULT = 500;
/** Time-outs and too many requests: another try may well succeed. */
const PASSING = [408, 429];
const GONE = [404, 410];

type Failure = Partial<RequestError> | undefined;

/**
 * Whether the platform has refused what was asked for. A time-out, too many requests, a fault of its own and a
 * lost connection say nothing of that.
 */
export function isRefusal(error: Failure): boolean {
  const { status = SERVER_FAULT } = error?.response ?? {};
  return status < SERVER_FAULT && !PASSING.includes(status);
}

/** Whether what was asked for isn't there. Whoever may not ask, or asks too often, learns nothing of it. */
export const isGone = (error: Failure): boolean => GONE.includes(error?.response?.status ?? 0);

export function failureReducer(
  state: FailureState | undefined = failureInitialState,
  action: PlainAction,
): FailureState {
  if (action.type === RESET) return failureInitialState;
  const found = readState(action.type);
  // Keeping a failure's words, or dropping them, is no request.
  if (!found || action.type === ADD_ERROR || action.type === REMOVE_ERROR) return state;
  const { requestId, error } = (action.payload ?? {}) as RequestPayload;
  const key = requestId || found.base;
  const failure = isGone(error as Failure) ? 'gone' : 'unanswered';
  const next = found.state === 'ERROR' ? failure : undefined;
  if (state[key] === next) return state;
  if (next) return { ...state, [key]: next };
  const { [key]: _ended, ...others } = state;
  return others;
}

export function errorReducer(
  state: ErrorState | undefined = errorInitialState,
  { type, payload }: PlainAction,
): ErrorState {
  const { requestId = '', error } = (payload ?? {}) as { requestId?: string; error?: ErrorBody };
  if (type === ADD_ERROR) return { ...state, [requestId]: error ?? {} };
  if (type === RESET) return errorInitialState;
  if (type !== REMOVE_ERROR || !(requestId in state)) return state;
  const { [requestId]: _removed, ...others } = state;
  return others;
}

// Only the newest toast is ever shown; a few stay for readers that compare.
const MOST_TOASTS = 20;

export function toastReducer(
  state: Toast[] | undefined = toastInitialState,
  { type, payload }: PlainAction,
): Toast[] {
  if (type === ADD_TOAST) {
    const { type: kind, title, message } = payload as Toast;
    return [{ type: kind, title, message }, ...state].slice(0, MOST_TOASTS);
  }
  if (type === REMOVE_TOAST) return state.slice(1);
  return type === RESET ? toastInitialState : state;
}

/**
 * What a failure says. A request fails with a plain record; an `Error` is a fault of the app, whose words
 * are for its makers.
 */
function errorBodyOf(error: unknown): ErrorBody | null | undefined {
  if (error instanceof Error) return { message: '' };
  const response = (error as RequestError | undefined)?.response;
  return response && response.data !== undefined ? response.data : (error as ErrorBody);
}

/** Turns the `toast` and `isErrorStore` of a request's end into a toast and a stored error. */
const showOutcome: Middleware = (api) => (next) => (action) => {
  const { type, payload } = action as PlainAction<RequestPayload>;
  const found = typeof type === 'string' && payload ? readState(type) : null;
  if (found && payload) {
    const dispatch = api.dispatch as AppDispatch;
    const { requestId, error, toast, isErrorStore } = payload;
    if (found.state === 'SUCCESS' && toast) {
      dispatch(
        addToast(toast.type || TOAST_TYPES.SUCCESS, toast.actionType, toast.msg, toast.title),
      );
    }
    if (found.state === 'ERROR' && !(error as RequestError | undefined)?.isLate) {
      if (error instanceof Error) reportError(error);
      const body = errorBodyOf(error);
      if (toast) {
        const text = body?.displayMessage || body?.message || toast.msg;
        dispatch(addToast(toast.type || TOAST_TYPES.DANGER, toast.actionType, text, toast.title));
      }
      if (isErrorStore) dispatch(addError(requestId || found.base, body));
    }
  }
  return next(action);
};

export const requestMiddleWare: Middleware[] = [showOutcome];
