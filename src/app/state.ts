import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

/**
 * The whole application state, a slice for each feature. A feature adds its own slice in its
 * `types.ts`: `declare module '@/app/state' { interface AppState { events: EventsState } }`.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- filled by the features
export interface AppState {}

export type AppDispatch = ThunkDispatch<AppState, undefined, UnknownAction>;
export type AppThunk<R = void> = ThunkAction<R, AppState, undefined, UnknownAction>;

/** A plain action as this app sends it: a type and, mostly, a payload. */
export type PlainAction<P = unknown> = { type: string; payload?: P };

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
