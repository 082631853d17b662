import type { InfoModalParams } from '@/ui';

import type { ARROWS, TOURS } from './constants';

export type TourKey = (typeof TOURS)[keyof typeof TOURS];
/** The product tour's end is kept on the platform instead. */
export type SavedTourKey = Exclude<TourKey, 'productTour'>;
export type Arrow = keyof typeof ARROWS;

/** What is done on this phone, whoever is signed in. */
export type ToursState = Record<SavedTourKey, { isFinished: boolean }>;

/** A rectangle in the window. */
export interface TargetPosition {
  width: number;
  height: number;
  pageX: number;
  pageY: number;
}

type Answer = (x: number, y: number, width: number, height: number, ...page: number[]) => void;

/** A view, or a list, on another feature's screen. */
export interface TourView {
  measure?: (answer: Answer) => void;
  scrollToOffset?: (place: { offset: number; animated?: boolean }) => void;
  /** How a list hands out the view that it scrolls in. */
  getNativeScrollRef?: () => unknown;
}

export interface TourStep {
  title: string;
  text?: string;
  /** Empty while no screen shows the view; the tooltip then stands at its usual place. */
  target?: TourView | null;
  arrow?: Arrow;
  /** Points at a tab instead, counted from the left. */
  tabIcon?: number;
  hasSubtitle?: boolean;
  hasCloseButton?: boolean;
  /** One button that ends the tour, in place of back and next. */
  hasGotItButton?: boolean;
}

type Page = Pick<InfoModalParams, 'title' | 'text' | 'iconName' | 'buttonTitle'>;

export interface TourData {
  initialScreen?: Page;
  steps: TourStep[];
  finishScreen?: Page;
}

export interface TourDefinition<Params extends object = object> {
  /** The tour in today's language, with the views that are on the screen now. */
  data(params: Params): TourData;
  REFS: Record<string, TourView | null>;
}

declare module '@/core/state' {
  interface AppState {
    tours: ToursState;
  }
  interface Features {
    tours: typeof import('./index');
  }
}
