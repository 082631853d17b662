export interface ToursState {
  /** Tours by name; finished ones stay finished across sign-outs. */
  [tour: string]: { isFinished: boolean };
}

declare module '@/app/state' {
  interface AppState {
    tours: ToursState;
  }
}
