// What the platform's server reads: names, forms and units are its own.

interface Entry {
  startTime: string;
  /** The phone's offset from UTC: "-05:00". */
  offset: string;
  source: 'healthKit';
  deviceName: string;
}

/** Distances in metres, durations in seconds, exercise in minutes, energy in kilocalories, water in glasses. */
export interface HealthActivitySample extends Entry {
  endTime: string;
  type: string;
  manual: false;
  metrics: Record<string, number | null>;
}

export interface HealthSleepSample extends Entry {
  endTime: string;
  manual: false;
  /** Both in minutes. */
  timeInBed: number;
  timeAsleep: number;
}

export interface HealthHeartRateSeries extends Entry {
  /** Seconds from the first sample. */
  heart_rate_time: number[];
  heart_rate_data: number[];
}

export interface HealthVitals {
  body_fat_percentage?: number;
  gender?: 'm' | 'f' | '-';
  birth_date?: string;
  height_feet?: number;
  height_inches?: number;
  /** Pounds. */
  weight?: number;
  deviceName?: string;
}

export interface HealthVitalsRecord extends HealthVitals {
  source: 'healthKit';
  date: string;
  offset: string;
}

/** One read of the phone's health store. */
export interface HealthStoreData {
  activity: HealthActivitySample[];
  heartRate: [HealthHeartRateSeries] | null;
  sleep: HealthSleepSample[] | null;
  vitals: [HealthVitalsRecord];
}
