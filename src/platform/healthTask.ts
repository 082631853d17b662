import * as kit from '@kingstinct/react-native-healthkit';
import { AppState } from 'react-native';

import { secureItem } from './secureItem';

/** Where the phone's health data goes while the app is closed, and as whose. */
export interface HealthBackgroundTaskOptions {
  token: string;
  /** The programme's API base, which ends in "/v1/". */
  url: string;
  vendorId: number | string;
  vendorName: string;
  deviceId: string;
}

const NAME = 'health-upload';
/** The store wakes the app for new entries of these, once an hour at most; an upload brings all kinds. */
const WAKING = ['HKQuantityTypeIdentifierStepCount', 'HKWorkoutTypeIdentifier'] as const;

// A sign-out right after a start must be what holds in the end.
let last: Promise<unknown> = Promise.resolve();
const inTurn = (step: () => Promise<void>): Promise<void> => {
  const own = last.then(step);
  last = own.catch(() => {});
  return own;
};

const stop = async () => {
  await secureItem.reset(NAME);
  await kit.clearBackgroundTypes();
  // Forgetting the types is not enough: the system would go on waking the app for them.
  await kit.disableAllBackgroundDelivery();
};

let upload = async (): Promise<void> => {};
const follow = () => WAKING.forEach((type) => kit.subscribeToChanges(type, () => void upload()));

/**
 * The background upload of the phone's health data, which the store itself sets off: other background work
 * waits until the phone lies locked, and then neither the data nor the token can be read. Only iOS has it.
 */
export const healthTask = {
  /**
   * Names what a run does; it answers false when there is no use in further runs. The system may start the
   * app for a run alone, so this has to be known before anything is drawn.
   */
  define(run: (options: HealthBackgroundTaskOptions) => Promise<boolean>): void {
    let isRunning = false;
    upload = async () => {
      // In front of the member the app sends the data itself.
      if (isRunning || AppState.currentState !== 'background') return;
      isRunning = true;
      try {
        const stored = await secureItem.get(NAME);
        const options = stored && (JSON.parse(stored) as HealthBackgroundTaskOptions);
        if (options && !(await run(options))) {
          // Meanwhile it may have been started anew, for another session.
          await inTurn(async () => {
            if ((await secureItem.get(NAME)) === stored) await stop();
          });
        }
      } catch {
        // The next entries bring another try.
      } finally {
        isRunning = false;
      }
    };
    void secureItem
      .get(NAME)
      .then((stored) => stored && follow())
      .catch(() => {});
  },
  initTavlinBackgroundTask: (options: HealthBackgroundTaskOptions): Promise<void> =>
    inTurn(async () => {
      await secureItem.set(NAME, JSON.stringify(options), true);
      await kit.configureBackgroundTypes([...WAKING], kit.UpdateFrequency.hourly);
      // Whoever listened before is forgotten with the old types.
      follow();
    }),
  clearTavlinBackgroundTask: (): Promise<void> => inTurn(stop),
};
