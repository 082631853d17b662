/** The workouts that the platform calls as the store does: "StairClimbing" is "stair_climbing". */
const SAME = `Badminton Baseball Basketball Boxing Cricket Curling Cycling Elliptical Fishing Golf Hiking
  Hockey MartialArts Pilates Rowing Rugby Running Sailing Snowboarding Soccer Squash StairClimbing Swimming
  TableTennis Tennis Volleyball Walking WaterSports Yoga`;

/** The platform's other types, with the store's names. */
const OTHERS: Record<string, string> = {
  football: 'AmericanFootball AustralianFootball',
  individual_sport: 'Archery EquestrianSports Fencing Gymnastics Hunting MixedCardio TrackAndField',
  pilates: 'Barre',
  hobbies: 'Bowling Play',
  rock_climbing: 'Climbing',
  stretch: 'Cooldown Flexibility',
  strength_training:
    'CoreTraining CrossTraining FunctionalStrengthTraining TraditionalStrengthTraining',
  skiing_cross_country: 'CrossCountrySkiing',
  skiing_downhill: 'DownhillSkiing',
  dancing: 'Dance',
  team_sport: 'Handball Lacrosse',
  cycling: 'HandCycling',
  HIIT: 'HighIntensityIntervalTraining',
  jumping_rope: 'JumpRope',
  boxing: 'Kickboxing',
  meditate: 'MindAndBody PreparationAndRecovery',
  paddle_boarding: 'PaddleSports',
  racquet_sports: 'Racquetball',
  skating: 'SkatingSports',
  winter_sports: 'SnowSports',
  baseball: 'Softball',
  stair_climbing: 'Stairs StepTraining',
  surfing: 'SurfingSports',
  martial_arts: 'TaiChi Wrestling',
  water_sports: 'WaterFitness WaterPolo',
  wheeling_active: 'WheelchairRunPace WheelchairWalkPace',
};

/**
 * Puts an underscore before every capital except one at the very start, then lowers the case:
 * "StairClimbing" becomes "Stair_Climbing" and then "stair_climbing", while "Yoga" is just "yoga".
 * Both lookaheads match a position and take no letter away. Capitals in a row would be split one
 * by one, "HIIT" into "h_i_i_t", so a type like that has to be written out in `OTHERS`. Names in
 * `SAME` may be parted by any white space, those in `OTHERS` by exactly one space. A name in both
 * would get its type from `OTHERS`, which enters the map later.
 */
const inSnakeCase = (name: string) => name.replace(/(?!^)(?=[A-Z])/g, '_').toLowerCase();

/** The platform's type of activity by the store's name of a workout. */
export const healthKitWorkoutTypes: ReadonlyMap<string, string> = new Map([
  ...SAME.split(/\s+/).map((name) => [name, inSnakeCase(name)] as const),
  ...Object.entries(OTHERS).flatMap(([type, names]) =>
    names.split(' ').map((name) => [name, type] as const),
  ),
]);
