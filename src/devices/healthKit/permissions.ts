/*
 * Names the kinds of health data that an edition asks for, and picks one list when the module
 * loads. The reader uses that list twice: to set up the health store, and to turn down any query
 * for a kind that isn't in it.
 */
import { BUILD, BUILDS } from '@/core/editions';
import type { HealthKind } from '@/platform/healthStore';

/** What the insurer's edition asks to read. */
export const fernwiseHealthKitPermissions: readonly HealthKind[] = [
  ...(['Workout', 'StepCount', 'ActiveEnergyBurned', 'AppleExerciseTime'] as const),
  ...(['AppleStandHours', 'ActivitySummary', 'DistanceCycling', 'DistanceWalkingRunning'] as const),
  ...(['FlightsClimbed', 'MindfulSession', 'HeartRate', 'Height', 'Weight'] as const),
  ...(['DateOfBirth', 'BiologicalSex', 'BodyMassIndex', 'LeanBodyMass'] as const),
  ...(['BodyFatPercentage', 'RespiratoryRate', 'SleepAnalysis'] as const),
  ...(['BloodPressureSystolic', 'BloodPressureDiastolic', 'BloodGlucose'] as const),
  'BodyTemperature',
];

/** What every other edition asks to read. */
export const tavlinHealthKitPermissions: readonly HealthKind[] = [
  ...(['Workout', 'StepCount', 'ActiveEnergyBurned', 'AppleExerciseTime'] as const),
  ...(['AppleStandHours', 'ActivitySummary', 'DistanceCycling', 'DistanceWalkingRunning'] as const),
  ...(['MindfulSession', 'Height', 'Weight', 'DateOfBirth', 'BiologicalSex'] as const),
  ...(['BodyMassIndex', 'BodyFatPercentage', 'HeartRate', 'SleepAnalysis', 'Water'] as const),
];

/**
 * The lists differ both ways: water is read only outside the insurer's edition, blood pressure
 * only in it. A query for an absent kind yields no data and a line in the log.
 */
export const permissions =
  BUILD === BUILDS.myfernwise ? fernwiseHealthKitPermissions : tavlinHealthKitPermissions;
