export interface ToursState {
  /** Tours by name; finished ones stay finished across sign-outs. */
  [tour: string]: { isFinished: boolean };
}

declare module '@/core/state' {
  interface AppState {
    tours: ToursState;
  }
  interface Features {
    tours: typeof import('./index');
  }
}
