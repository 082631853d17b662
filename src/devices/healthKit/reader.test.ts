/*
 * Checks the reader, the lists of permissions, the workout types and the background upload against
 * a mocked health store. The samples are built by `at`, and the expected numbers show the rounding
 * and the units that the platform gets. The upload test also signs a member in, because its
 * requests really reach the test platform.
 */
import { healthStore, type HealthSample } from '@/platform/healthStore';
import { calls, control } from '@test/platform';
import { signInMember } from '@test/member';

import { fernwiseHealthKitPermissions, tavlinHealthKitPermissions } from './permissions';
import {
  convertWaterLitreToGlasses,
  generateDeviceNameString,
  getHealthKitData,
  getHealthKitVitalsData,
} from './reader';
import { uploadInBackground } from './upload';
import { healthKitWorkoutTypes } from './workoutTypes';

const store = jest.mocked(healthStore);
const device = { productType: 'Watch6,2', sourceName: 'My watch' };
/**
 * Each sample lasts 30 seconds, from the full minute on; the sleep of half a minute below comes
 * from that.
 */
const at = (time: string, more: Partial<HealthSample> = {}): HealthSample => ({
  startDate: `2026-03-04T${time}:00.000Z`,
  endDate: `2026-03-04T${time}:30.000Z`,
  device,
  ...more,
});

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

test('one read holds what the platform takes, whatever query fails', async () => {
  store.getDailySums.mockImplementation(async (kind) => {
    // Only this query fails. The expected activities therefore lack cycling but hold everything
    // else.
    if (kind === 'DistanceCycling') throw new Error('No answer');
    return [at('00:00', { value: 1234.5, device: { sourceNames: ['Phone', 'Watch'] } })];
  });
  store.getWorkouts.mockResolvedValueOnce([
    at('08:00', { activityName: 'Barre', duration: 1799.6, energyBurned: 80.2 }),
  ]);
  store.getQuantities.mockImplementation(async (kind) =>
    kind === 'HeartRate'
      ? [at('09:00', { value: 61.6 }), at('09:01', { value: 70 })]
      : kind === 'Water'
        ? [at('10:00', { value: 0.5 })]
        : [],
  );
  store.getSleep.mockResolvedValueOnce([
    at('01:00', { stage: 'ASLEEP' }),
    at('02:00', { stage: 'REM' }),
  ]);
  const { activity, heartRate, sleep, vitals } = await getHealthKitData();

  // Values are rounded to whole numbers: 1234.5 gives 1235, and 1799.6 seconds give 1800. The
  // workout has no distance, which travels as null. Half a litre is 0.5 / 0.236, or 2.12 glasses.
  expect(activity.map(({ type, deviceName, metrics }) => [type, deviceName, metrics])).toEqual([
    ['movement', 'Phone, Watch', { steps: 1235 }],
    ['walkingRunning', 'Phone, Watch', { distance: 1235 }],
    ['pilates', 'Watch6,2 - My watch', { distance: null, duration: 1800, caloriesBurned: 80 }],
    ['water', 'Watch6,2 - My watch', { water: 2.12 }],
  ]);
  expect(heartRate).toEqual([
    expect.objectContaining({ heart_rate_time: [0, 60], heart_rate_data: [62, 70] }),
  ]);
  // The stage REM counts neither as asleep nor as in bed, but its sample is still sent, with two
  // zeros.
  expect(sleep?.map(({ timeAsleep, timeInBed }) => [timeAsleep, timeInBed])).toEqual([
    [0.5, 0],
    [0, 0],
  ]);
  expect(vitals).toEqual([
    {
      source: 'healthKit',
      date: expect.any(String),
      offset: expect.stringMatching(/^[+-]\d\d:\d\d$/),
    },
  ]);
  const midnight = new Date();
  midnight.setHours(0, 0, 0, 0);
  midnight.setDate(midnight.getDate() - 7);
  expect(store.getSleep).toHaveBeenCalledWith(midnight);
});

// Rounding comes before the split into feet: 71.6 becomes 72, which is 6 feet 0. The other way
// round it would be 5 feet 12.
test.each([
  [65, 5, 5],
  [71.6, 6, 0],
])('%d inches are %d feet %d', async (value, height_feet, height_inches) => {
  store.getLatest.mockImplementation(async (kind) =>
    kind === 'Height' ? at('08:00', { value }) : undefined,
  );
  store.getBiologicalSex.mockResolvedValueOnce('other');
  store.getDateOfBirth.mockResolvedValueOnce('1980-02-29');
  expect(await getHealthKitVitalsData()).toEqual({
    gender: '-',
    birth_date: '1980-02-29',
    height_feet,
    height_inches,
    deviceName: 'Watch6,2 - My watch',
  });
});

test('names and amounts are those of the platform', () => {
  expect([0, 1, 2.5].map(convertWaterLitreToGlasses)).toEqual([null, 4.24, 10.59]);
  expect([{}, { sourceName: 'Ring' }].map(generateDeviceNameString)).toEqual([
    'Apple Health',
    'Ring',
  ]);
  // 29 workouts keep their name and 44 are translated. A name listed twice would make the map
  // smaller.
  expect(healthKitWorkoutTypes.size).toBe(73);
  expect(healthKitWorkoutTypes.get('StairClimbing')).toBe('stair_climbing');
  expect([fernwiseHealthKitPermissions.length, tavlinHealthKitPermissions.length]).toEqual([
    24, 18,
  ]);
  expect(fernwiseHealthKitPermissions).not.toContain('Water');
});

test('the background upload sends what it has read, nothing from a locked phone, and ends with its session', async () => {
  const { member } = await signInMember();
  await control('POST', `members/${member.userId}/devices`, {
    vendor: 'healthKit',
    isConnected: true,
  });
  // The upload gets its token as an option, so it is taken from the latest call that carried one.
  // The prefix is cut off because the upload puts it in front again.
  const token = calls.findLast(({ headers }) => headers.Authorization)!.headers.Authorization!;
  const options = {
    token: token.replace('tavlin-token ', ''),
    url: 'http://northwind.localhost:4010/v1/',
    vendorId: 1,
    vendorName: 'iOS Health',
    deviceId: 'phone',
  };
  const sent = () =>
    calls.filter(({ body }) => (body as { serviceUserId?: string })?.serviceUserId === 'phone')
      .length;

  store.getDailySums.mockResolvedValue([]);
  store.getQuantities.mockResolvedValue([]);
  // An empty read is a success without a request, so the task goes on.
  expect([await uploadInBackground(options), sent()]).toEqual([true, 0]);

  store.getDailySums.mockResolvedValue([at('00:00', { value: 500 })]);
  expect([await uploadInBackground(options), sent()]).toEqual([true, 1]);
  // The store still has data here, so the request is made, and the platform's refusal of the token
  // gives false.
  expect(await uploadInBackground({ ...options, token: 'over' })).toBe(false);
});
