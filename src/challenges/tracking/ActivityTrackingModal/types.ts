import type { ActivityToTrack, DayProgressCell, Id } from '@/challenges/model';

export type EntryToTrack = Omit<ActivityToTrack, 'quantity'> &
  Partial<Pick<ActivityToTrack, 'quantity'>>;

export interface ActivityTrackingModalProps {
  /** The entry with its day; it may lack a quantity. */
  activity: EntryToTrack;
  /** The challenge whose day is tracked. */
  challengeId?: Id;
  /** The day's cell, which knows what is tracked already. */
  progress?: Partial<DayProgressCell>;
  /** Gets the entry with its quantity, in place of the platform. */
  callback?: (entry: ActivityToTrack) => void;
  deleteActivityData?: (entry: EntryToTrack) => void;
  /** Opened from a challenge that counts one activity alone. */
  fromSingleActivityGoal?: boolean;
  /** The onboarding's sample: there is nothing to type. */
  fromSampleTask?: boolean;
  isDoubleTap?: boolean;
  isHomeCarousel?: boolean;
  /** Never asks for a confirmation. */
  isCheckingSkipped?: boolean;
  trackButtonLabel?: string;
}
