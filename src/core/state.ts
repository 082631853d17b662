import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

/**
 * The whole application state, a slice for each feature. A feature adds its own slice in its
 * `types.ts`: `declare module './state' { interface AppState { events: EventsState } }`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by the features
export interface AppState {}

/**
 * Every feature's face, as thunks get it: `(dispatch, getState, { feed }) => dispatch(feed.actions.…)`.
 * A feature adds its own beside its slice: `interface Features { events: typeof import('./index') }`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by the features
export interface Features {}

export type AppDispatch = ThunkDispatch<AppState, Features, UnknownAction>;
export type AppThunk<R = void> = ThunkAction<R, AppState, Features, UnknownAction>;

/** A plain action as this app sends it: a type and, mostly, a payload. */
export type PlainAction<P = unknown> = { type: string; payload?: P };

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
