/*
 * Names the actions that record a tour as done.
 */
import { createActionTypes } from '@/core/requests';

export const FINISH_TOUR = createActionTypes('TOURS/FINISH_TOUR');
export const FINISH_PRODUCT_TOUR = createActionTypes('TOURS/FINISH_PRODUCT_TOUR');
