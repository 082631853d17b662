import * as kit from '@kingstinct/react-native-healthkit';

import type { HealthKind, HealthQuantity, HealthSample, HealthSource } from './healthKinds';

export type * from './healthKinds';

/** The store's own names of what the app asks to read. */
const TYPES: Record<HealthKind, kit.ObjectTypeIdentifier> = {
  Workout: 'HKWorkoutTypeIdentifier',
  StepCount: 'HKQuantityTypeIdentifierStepCount',
  ActiveEnergyBurned: 'HKQuantityTypeIdentifierActiveEnergyBurned',
  AppleExerciseTime: 'HKQuantityTypeIdentifierAppleExerciseTime',
  AppleStandHours: 'HKCategoryTypeIdentifierAppleStandHour',
  ActivitySummary: 'HKActivitySummaryTypeIdentifier',
  DistanceCycling: 'HKQuantityTypeIdentifierDistanceCycling',
  DistanceWalkingRunning: 'HKQuantityTypeIdentifierDistanceWalkingRunning',
  FlightsClimbed: 'HKQuantityTypeIdentifierFlightsClimbed',
  MindfulSession: 'HKCategoryTypeIdentifierMindfulSession',
  HeartRate: 'HKQuantityTypeIdentifierHeartRate',
  Height: 'HKQuantityTypeIdentifierHeight',
  Weight: 'HKQuantityTypeIdentifierBodyMass',
  DateOfBirth: 'HKCharacteristicTypeIdentifierDateOfBirth',
  BiologicalSex: 'HKCharacteristicTypeIdentifierBiologicalSex',
  BodyMassIndex: 'HKQuantityTypeIdentifierBodyMassIndex',
  LeanBodyMass: 'HKQuantityTypeIdentifierLeanBodyMass',
  BodyFatPercentage: 'HKQuantityTypeIdentifierBodyFatPercentage',
  RespiratoryRate: 'HKQuantityTypeIdentifierRespiratoryRate',
  SleepAnalysis: 'HKCategoryTypeIdentifierSleepAnalysis',
  BloodPressureSystolic: 'HKQuantityTypeIdentifierBloodPressureSystolic',
  BloodPressureDiastolic: 'HKQuantityTypeIdentifierBloodPressureDiastolic',
  BloodGlucose: 'HKQuantityTypeIdentifierBloodGlucose',
  BodyTemperature: 'HKQuantityTypeIdentifierBodyTemperature',
  Water: 'HKQuantityTypeIdentifierDietaryWater',
};

/** Without a unit the store answers in the one of the phone's region. */
const UNITS: Record<HealthQuantity, string> = {
  StepCount: 'count',
  DistanceCycling: 'm',
  DistanceWalkingRunning: 'm',
  AppleExerciseTime: 'min',
  Water: 'l',
  HeartRate: 'count/min',
  BodyFatPercentage: '%',
  Height: 'in',
  Weight: 'lb',
};

const SLEEP = ['INBED', 'ASLEEP', 'AWAKE', 'CORE', 'DEEP', 'REM'];
const SEXES = [undefined, 'female', 'male', 'other'];
/** Every sample there is. */
const ALL = 0;

const typeOf = (kind: HealthQuantity) => TYPES[kind] as kit.QuantityTypeIdentifier;
const since = (startDate: Date) => ({ filter: { date: { startDate } }, limit: ALL });

const sourceOf = ({ sourceRevision }: Pick<kit.BaseSample, 'sourceRevision'>): HealthSource => ({
  productType: sourceRevision.productType,
  sourceName: sourceRevision.source.name,
});

const sampleOf = (sample: kit.BaseSample): HealthSample => ({
  startDate: sample.startDate.toISOString(),
  endDate: sample.endDate.toISOString(),
  device: sourceOf(sample),
});

/**
 * The day of a birth date, which comes as a midnight: the phone's, or that of Greenwich, which west of it
 * belongs to the day before. Clocks have changed since, so an hour more or less is still midnight.
 */
function dayOfBirth(date: Date): string {
  const isGreenwich = date.getTime() % 86400000 === 0;
  if (isGreenwich) return date.toISOString().slice(0, 10);
  const day = new Date(date.getTime() + 2 * 3600000);
  return new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()))
    .toISOString()
    .slice(0, 10);
}

/** The phone's health store. Only iOS has one. */
export const healthStore = {
  isAvailable: (): Promise<boolean> => kit.isHealthDataAvailableAsync(),
  /** Asks the member, the first time, whether the app may read these kinds. */
  async init(kinds: readonly HealthKind[]): Promise<void> {
    await kit.requestAuthorization({ toRead: kinds.map((kind) => TYPES[kind]) });
  },
  /** The sum of each day that has one, what members have added by hand included. */
  async getDailySums(kind: HealthQuantity, startDate: Date): Promise<HealthSample[]> {
    const days = await kit.queryStatisticsCollectionForQuantity(
      typeOf(kind),
      ['cumulativeSum'],
      startDate,
      { day: 1 },
      { unit: UNITS[kind] as never, filter: { date: { startDate } } },
    );
    return days.flatMap(({ startDate: start, endDate: end, sumQuantity, sources }) =>
      sumQuantity && start && end
        ? {
            startDate: start.toISOString(),
            endDate: end.toISOString(),
            value: sumQuantity.quantity,
            device: { sourceNames: sources.map(({ name }) => name) },
          }
        : [],
    );
  },
  /** Oldest first. */
  async getQuantities(kind: HealthQuantity, startDate: Date): Promise<HealthSample[]> {
    const options = { ...since(startDate), unit: UNITS[kind] as never, ascending: true };
    const samples = await kit.queryQuantitySamples(typeOf(kind), options);
    return samples.map((sample) => ({ ...sampleOf(sample), value: sample.quantity }));
  },
  async getLatest(kind: HealthQuantity, startDate?: Date): Promise<HealthSample | undefined> {
    const options = {
      ...(startDate && since(startDate)),
      limit: 1,
      unit: UNITS[kind] as never,
      ascending: false,
    };
    const [latest] = await kit.queryQuantitySamples(typeOf(kind), options);
    // The store's percents go from 0 to 1.
    const factor = UNITS[kind] === '%' ? 100 : 1;
    return latest && { ...sampleOf(latest), value: latest.quantity * factor };
  },
  async getSleep(startDate: Date): Promise<HealthSample[]> {
    const type = 'HKCategoryTypeIdentifierSleepAnalysis';
    const samples = await kit.queryCategorySamples(type, since(startDate));
    return samples.map((sample) => ({ ...sampleOf(sample), stage: SLEEP[sample.value] }));
  },
  async getMindfulSessions(startDate: Date): Promise<HealthSample[]> {
    const type = 'HKCategoryTypeIdentifierMindfulSession';
    const samples = await kit.queryCategorySamples(type, since(startDate));
    return samples.map(sampleOf);
  },
  /** Distances in metres, durations in seconds, energy in kilocalories, whatever the phone's region. */
  async getWorkouts(startDate: Date): Promise<HealthSample[]> {
    const workouts = await kit.queryWorkoutSamples(since(startDate));
    return workouts.map((workout) => {
      const name = kit.WorkoutActivityType[workout.workoutActivityType] ?? '';
      return {
        ...sampleOf(workout),
        activityName: name.charAt(0).toUpperCase() + name.slice(1),
        distance: workout.totalDistance?.quantity,
        duration: workout.duration.quantity,
        energyBurned: workout.totalEnergyBurned?.quantity,
      };
    });
  },
  /** "male", "female" or "other"; nothing when the member hasn't told the phone. */
  getBiologicalSex: async (): Promise<string | undefined> =>
    SEXES[await kit.getBiologicalSexAsync()],
  /** "YYYY-MM-DD" */
  async getDateOfBirth(): Promise<string | undefined> {
    const date = await kit.getDateOfBirthAsync();
    return date && Number.isFinite(date.getTime()) ? dayOfBirth(date) : undefined;
  },
};
