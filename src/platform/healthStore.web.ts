import type { HealthKind, HealthQuantity, HealthSample } from './healthKinds';
import { launchParameters } from './launchParameters.web';
import { previewDialog } from './previewDialog.web';

export type * from './healthKinds';

type Outcome = 'allow' | 'refuse' | 'empty' | 'fail';

// What was allowed stays so, as on a phone. Every other answer holds for one attempt, which asks twice.
const KEY = 'preview.health';
const ATTEMPT = 5000;
const DAY = 86400000;
const MINUTE = 60000;
const given = launchParameters.get('health');
let outcome = (given ?? localStorage.getItem(KEY)) as Outcome | null;
let askedAt = given ? Infinity : 0;

const WATCH = { productType: 'Watch7,2', sourceName: 'Preview watch' };
const WEIGHTS = [0.92, 1.08, 1, 0.84, 1.16, 0.96, 1.04, 1.1];

const span = (start: number, minutes: number) => ({
  startDate: new Date(start).toISOString(),
  endDate: new Date(start + minutes * MINUTE).toISOString(),
  device: WATCH,
});

/** One sample for each day up to now, from an hour of it on. */
function eachDay(from: Date, hour: number, sample: (start: number, day: number) => HealthSample) {
  if (outcome === 'fail') throw new Error('The health store does not answer');
  if (outcome !== 'allow') return [];
  const samples: HealthSample[] = [];
  for (let start = from.getTime() + hour * 60 * MINUTE, day = 0; start < Date.now(); day += 1) {
    samples.push(sample(start, day));
    start += DAY;
  }
  return samples;
}

/** What the preview's member does on a usual day. */
const USUAL: Record<HealthQuantity, number> = {
  StepCount: 6400,
  DistanceCycling: 3200,
  DistanceWalkingRunning: 4700,
  AppleExerciseTime: 24,
  Water: 0.5,
  HeartRate: 68,
  BodyFatPercentage: 24,
  Height: 66.5,
  Weight: 143,
};

/** The preview's own health store: a dialog decides what it answers. */
export const healthStore = {
  isAvailable: async (): Promise<boolean> => true,
  async init(_kinds: readonly HealthKind[]): Promise<void> {
    const isFresh = outcome !== 'refuse' && Date.now() - askedAt < ATTEMPT;
    if (outcome !== 'allow' && !isFresh) {
      outcome = await previewDialog<Outcome>('The app would like to read your health data.', [
        { label: 'Allow', value: 'allow' },
        { label: 'Allow, nothing recorded', value: 'empty' },
        { label: 'Refuse', value: 'refuse' },
        { label: 'Fail', value: 'fail' },
      ]);
      askedAt = Date.now();
      if (outcome === 'allow') localStorage.setItem(KEY, outcome);
    }
    if (outcome === 'refuse') throw new Error('Authorization refused');
  },
  getDailySums: async (kind: HealthQuantity, from: Date): Promise<HealthSample[]> =>
    eachDay(from, 0, (start, day) => ({
      ...span(start, 24 * 60),
      device: { sourceNames: ['Preview phone', 'Preview watch'] },
      value: USUAL[kind] * WEIGHTS[day % WEIGHTS.length]!,
    })),
  getQuantities: async (kind: HealthQuantity, from: Date): Promise<HealthSample[]> =>
    eachDay(from, 0, (start, day) => ({
      ...span(start, 1),
      value: USUAL[kind] * WEIGHTS[day % WEIGHTS.length]!,
    })),
  getLatest: async (kind: HealthQuantity): Promise<HealthSample | undefined> =>
    outcome === 'allow' ? { ...span(Date.now(), 0), value: USUAL[kind] } : undefined,
  getSleep: async (from: Date): Promise<HealthSample[]> =>
    eachDay(from, 0, (start, day) => ({
      ...span(start, 420 + 10 * (day % 4)),
      stage: 'ASLEEP',
    })),
  getMindfulSessions: async (from: Date): Promise<HealthSample[]> =>
    eachDay(from, 0, (start) => span(start, 10)),
  getWorkouts: async (from: Date): Promise<HealthSample[]> =>
    eachDay(from, 0, (start, day) => ({
      ...span(start, 30),
      activityName: day % 2 ? 'Yoga' : 'Running',
      distance: day % 2 ? undefined : 4200,
      duration: 1800,
      energyBurned: 240,
    })),
  getBiologicalSex: async (): Promise<string | undefined> => 'female',
  getDateOfBirth: async (): Promise<string | undefined> => '1988-04-12',
};
