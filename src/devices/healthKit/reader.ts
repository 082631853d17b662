/*
 * Reads the last seven days of the phone's health store and shapes them for the platform.
 * `getHealthKitData` sets the store up first and then runs all readers side by side. Each reader
 * puts its queries through `ask`, which checks the permission and turns a failure into undefined,
 * so one failed query costs only its own part. The activity readers are all built by `activities`,
 * from a query, a type and a function for the metrics. They share the start date and the offset,
 * both worked out once when the module loads.
 */
import {
  healthStore,
  type HealthKind,
  type HealthQuantity,
  type HealthSample,
  type HealthSource,
} from '@/platform/healthStore';

import { permissions } from './permissions';
import type {
  HealthActivitySample,
  HealthHeartRateSeries,
  HealthSleepSample,
  HealthStoreData,
  HealthVitals,
} from './types';
import { healthKitWorkoutTypes } from './workoutTypes';

const DAYS = 7;
/**
 * Litres in a glass; the two below are inches in a foot and milliseconds in a minute.
 */
const GLASS = 0.236;
const INCHES = 12;
const MINUTE = 60000;
const source = 'healthKit';

/** Local midnight seven days ago. Like the offset it stays as it was when the app started. */
const startDate = new Date();
startDate.setHours(0, 0, 0, 0);
// Moves by calendar days, so it stays at local midnight even when the clocks change within the
// week, where subtracting 168 hours would miss it.
startDate.setDate(startDate.getDate() - DAYS);

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
const ahead = -new Date().getTimezoneOffset();
/**
 * The sign is taken off before hours and minutes are split. At 210 minutes behind UTC, `ahead` is
 * -210, which gives "-", 3.5 cut to "03" and the rest "30": "-03:30".
 */
const offset = `${ahead < 0 ? '-' : '+'}${twoDigits(Math.abs(ahead) / 60)}:${twoDigits(Math.abs(ahead) % 60)}`;

/** What the store doesn't tell travels as null. */
const whole = (value: number | undefined) => (value === undefined ? null : Math.round(value));
/**
 * In milliseconds; callers divide it into seconds or minutes.
 */
const between = ({ startDate: start, endDate: end }: HealthSample) =>
  Date.parse(end) - Date.parse(start);

/**
 * A list of sources goes first, as daily sums can come from several devices. An empty list counts
 * as none, and missing parts leave no stray dash.
 */
export function generateDeviceNameString({ sourceNames, productType, sourceName }: HealthSource) {
  if (sourceNames?.length) return sourceNames.join(', ');
  return [productType, sourceName].filter(Boolean).join(' - ') || 'Apple Health';
}

/**
 * Zero gives null just like a missing value.
 */
export const convertWaterLitreToGlasses = (litres?: number): number | null =>
  litres ? Number((litres / GLASS).toFixed(2)) : null;

/** What the store answers to a question; nothing when it fails, which only the log tells. */
async function ask<T>(kind: HealthKind, question: () => Promise<T>): Promise<T | undefined> {
  try {
    // The phone ends apps that ask for what they have no leave to read.
    if (!permissions.includes(kind)) throw new Error(`${kind} is not read in this edition`);
    // The `await` is needed: without it a rejected query would leave this `try` before it fails,
    // and the whole read would fail with it.
    return await question();
  } catch (error) {
    console.log('Health store:', (error as Error).message);
    return undefined;
  }
}

const common = (sample: HealthSample) => ({
  startTime: sample.startDate,
  offset,
  source: source as 'healthKit',
  deviceName: generateDeviceNameString(sample.device),
});

type Metrics = (sample: HealthSample) => HealthActivitySample['metrics'];

/** A reader of activities: a question, the type of what it answers, and what is measured. */
const activities =
  (
    kind: HealthKind,
    question: () => Promise<HealthSample[]>,
    type: string | ((sample: HealthSample) => string),
    metrics: Metrics,
  ) =>
  async (): Promise<HealthActivitySample[] | undefined> =>
    (await ask(kind, question))?.map((sample) => ({
      ...common(sample),
      endTime: sample.endDate,
      type: typeof type === 'string' ? type : type(sample),
      manual: false,
      metrics: metrics(sample),
    }));

const dailySums = (kind: HealthQuantity, type: string, metrics: Metrics) =>
  activities(kind, () => healthStore.getDailySums(kind, startDate), type, metrics);
const quantities = (kind: HealthQuantity, type: string, metrics: Metrics) =>
  activities(kind, () => healthStore.getQuantities(kind, startDate), type, metrics);

const distance: Metrics = ({ value }) => ({ distance: whole(value) });

export const getHealthKitStepsData = dailySums('StepCount', 'movement', ({ value }) => ({
  steps: whole(value),
}));
export const getDistanceCyclingData = dailySums('DistanceCycling', 'cycling', distance);
export const getWalkingRunningData = dailySums(
  'DistanceWalkingRunning',
  'walkingRunning',
  distance,
);
/**
 * A workout without a name, or with one that the map doesn't know, is still sent, as
 * `individual_sport`.
 */
export const getHealthKitWorkoutData = activities(
  'Workout',
  () => healthStore.getWorkouts(startDate),
  ({ activityName = '' }) => healthKitWorkoutTypes.get(activityName) ?? 'individual_sport',
  (workout) => ({
    distance: whole(workout.distance),
    duration: whole(workout.duration),
    caloriesBurned: whole(workout.energyBurned),
  }),
);
export const getHealthKitActiveMinutesData = quantities(
  'AppleExerciseTime',
  'active_minutes',
  ({ value }) => ({ medIntensity: whole(value) }),
);
export const getHealthKitMindfulMinutesData = activities(
  'MindfulSession',
  () => healthStore.getMindfulSessions(startDate),
  'meditate',
  (session) => ({ duration: Math.round(between(session) / 1000) }),
);
export const getHealthKitWaterData = quantities('Water', 'water', ({ value }) => ({
  water: convertWaterLitreToGlasses(value),
}));

/**
 * Samples of other stages are kept with both times at 0. A failed query gives undefined, an empty
 * answer an empty list.
 */
export async function getHealthKitSleepData(): Promise<HealthSleepSample[] | undefined> {
  const samples = await ask('SleepAnalysis', () => healthStore.getSleep(startDate));
  return samples?.map((sample) => ({
    ...common(sample),
    endTime: sample.endDate,
    manual: false,
    timeInBed: sample.stage === 'INBED' ? between(sample) / MINUTE : 0,
    timeAsleep: sample.stage === 'ASLEEP' ? between(sample) / MINUTE : 0,
  }));
}

/** One series of all samples; a watch records thousands in a week. */
export async function getHealthKitHeartRateData(): Promise<HealthHeartRateSeries | undefined> {
  const samples = await ask('HeartRate', () => healthStore.getQuantities('HeartRate', startDate));
  const [first] = samples ?? [];
  if (!samples || !first) return undefined;
  // All times count from the first sample, so the store has to answer with the oldest first; an
  // earlier one further on would get a negative time. Start and device name of the series are
  // those of the first sample too.
  const start = Date.parse(first.startDate);
  return {
    ...common(first),
    heart_rate_time: samples.map((sample) => (Date.parse(sample.startDate) - start) / 1000),
    heart_rate_data: samples.map(({ value = 0 }) => Math.round(value)),
  };
}

const GENDERS: Record<string, 'm' | 'f' | undefined> = { male: 'm', female: 'f' };

/**
 * What isn't known is left out instead of being sent as null, because spreading a falsy value adds
 * no field. Body fat is asked for without a start date, unlike height and weight.
 */
export async function getHealthKitVitalsData(): Promise<HealthVitals> {
  const [fat, sex, birthDate, height, weight] = await Promise.all([
    ask('BodyFatPercentage', () => healthStore.getLatest('BodyFatPercentage')),
    ask('BiologicalSex', healthStore.getBiologicalSex),
    ask('DateOfBirth', healthStore.getDateOfBirth),
    ask('Height', () => healthStore.getLatest('Height', startDate)),
    ask('Weight', () => healthStore.getLatest('Weight', startDate)),
  ]);
  const inches = Math.round(height?.value ?? 0);
  // The device named is that of the first measurement with a value, in the order weight, height,
  // body fat.
  const measured = [weight, height, fat].find((sample) => sample?.value);
  return {
    ...(fat?.value && { body_fat_percentage: Math.round(fat.value) }),
    ...(sex && { gender: GENDERS[sex] ?? '-' }),
    ...(birthDate && { birth_date: birthDate }),
    ...(height?.value && {
      height_feet: Math.floor(inches / INCHES),
      height_inches: inches % INCHES,
    }),
    ...(weight?.value && { weight: Math.round(weight.value) }),
    ...(measured && { deviceName: generateDeviceNameString(measured.device) }),
  };
}

/** The last days of the phone's health store, as the platform takes them. Fails when the store can't be set up. */
export async function getHealthKitData(): Promise<HealthStoreData> {
  try {
    await healthStore.init(permissions);
  } catch (error) {
    // Passed on after logging, so that callers can tell a store that can't be opened from one that
    // is empty.
    console.log('error initializing Healthkit:', (error as Error).message);
    throw error;
  }
  // The names follow the order of the calls. The first three are fixed, and whatever comes after
  // them is collected as activities, so a further activity reader belongs at the end.
  const [vitals, sleep, heartRate, ...activity] = await Promise.all([
    getHealthKitVitalsData(),
    getHealthKitSleepData(),
    getHealthKitHeartRateData(),
    getHealthKitStepsData(),
    getDistanceCyclingData(),
    getWalkingRunningData(),
    getHealthKitWorkoutData(),
    getHealthKitActiveMinutesData(),
    getHealthKitMindfulMinutesData(),
    getHealthKitWaterData(),
  ]);
  return {
    activity: activity.flatMap((samples) => samples ?? []),
    heartRate: heartRate ? [heartRate] : null,
    sleep: sleep ?? null,
    vitals: [{ ...vitals, source, date: new Date().toISOString(), offset }],
  };
}
