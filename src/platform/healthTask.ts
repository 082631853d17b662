import * as BackgroundTask from 'expo-background-task';
import * as TaskManager from 'expo-task-manager';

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
/** The system runs it when it thinks fit, but no sooner than after these minutes. */
const INTERVAL = 60;

// A sign-out right after a start must be what holds in the end.
let last: Promise<unknown> = Promise.resolve();
const inTurn = (step: () => Promise<void>): Promise<void> => {
  const own = last.then(step);
  last = own.catch(() => {});
  return own;
};

const stop = async () => {
  await secureItem.reset(NAME);
  if (await TaskManager.isTaskRegisteredAsync(NAME)) await BackgroundTask.unregisterTaskAsync(NAME);
};

/**
 * The background upload of the phone's health data. Its token stays in the key chain, which the system
 * locks together with the health data.
 */
export const healthTask = {
  /**
   * Names what a run does; it answers false when there is no use in further runs. The system may start the
   * app for a run alone, so this has to be known before anything is drawn.
   */
  define(run: (options: HealthBackgroundTaskOptions) => Promise<boolean>): void {
    TaskManager.defineTask(NAME, async () => {
      try {
        const stored = await secureItem.get(NAME);
        const options = stored && (JSON.parse(stored) as HealthBackgroundTaskOptions);
        if (options && !(await run(options))) {
          // Meanwhile it may have been started anew, for another session.
          await inTurn(async () => {
            if ((await secureItem.get(NAME)) === stored) await stop();
          });
        }
        return BackgroundTask.BackgroundTaskResult.Success;
      } catch {
        return BackgroundTask.BackgroundTaskResult.Failed;
      }
    });
  },
  initTavlinBackgroundTask: (options: HealthBackgroundTaskOptions): Promise<void> =>
    inTurn(async () => {
      await secureItem.set(NAME, JSON.stringify(options));
      await BackgroundTask.registerTaskAsync(NAME, { minimumInterval: INTERVAL });
    }),
  clearTavlinBackgroundTask: (): Promise<void> => inTurn(stop),
};
