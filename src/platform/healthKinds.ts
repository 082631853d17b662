/** What a health store can be asked for. */
export type HealthKind =
  | HealthQuantity
  | 'Workout'
  | 'ActiveEnergyBurned'
  | 'AppleStandHours'
  | 'ActivitySummary'
  | 'FlightsClimbed'
  | 'MindfulSession'
  | 'DateOfBirth'
  | 'BiologicalSex'
  | 'BodyMassIndex'
  | 'LeanBodyMass'
  | 'RespiratoryRate'
  | 'SleepAnalysis'
  | 'BloodPressureSystolic'
  | 'BloodPressureDiastolic'
  | 'BloodGlucose'
  | 'BodyTemperature';

/**
 * What is read as a number: distances in metres, exercise in minutes, water in litres, heart rates in beats
 * per minute, heights in inches, weights in pounds.
 */
export type HealthQuantity =
  | 'StepCount'
  | 'DistanceCycling'
  | 'DistanceWalkingRunning'
  | 'AppleExerciseTime'
  | 'Water'
  | 'HeartRate'
  | 'BodyFatPercentage'
  | 'Height'
  | 'Weight';

/** What has recorded a sample. */
export interface HealthSource {
  /** Of a sum over a day, to which several may have added. */
  sourceNames?: string[];
  /** Such as "Watch6,2". */
  productType?: string;
  sourceName?: string;
}

export interface HealthSample {
  startDate: string;
  endDate: string;
  device: HealthSource;
  value?: number;
  /** Of a sleep: "INBED", "ASLEEP" and so on. */
  stage?: string;
  // Of a workout
  activityName?: string;
  distance?: number;
  duration?: number;
  energyBurned?: number;
}
