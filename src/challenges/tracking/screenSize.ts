import { windowSize } from '@/theme';

/** What stays of the screen below in view above a sheet. */
const SHEET_DISTANCE = 17;
const SHEET_HEIGHT = 650;

const mostHeight = windowSize.height - SHEET_DISTANCE;

/** Whether a whole sheet does not fit; buttons are smaller then. */
export const IS_SCREEN_SMALL = mostHeight < SHEET_HEIGHT;
export const sheetHeight = Math.min(SHEET_HEIGHT, mostHeight);
