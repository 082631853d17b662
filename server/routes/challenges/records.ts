import type {
  ChallengeEntityType,
  ChallengeFrequency,
  ChallengeSubentityType,
  ChallengeType,
} from '../../../src/challenges/model/types';
import type { Category, Unit, Words } from '../../data/activities';
import type { Day } from '../../days';

import { pointsFor, rounded } from './habits';

/** For how many days after its end a challenge still accepts what was forgotten. */
export const GRACE = 3;

export const isEnded = ({ end }: ChallengeRecord, today: Day): boolean => today > end;
/** Whole days in which an ended challenge still accepts tracking. */
export const daysLeft = ({ end }: ChallengeRecord, today: Day): number =>
  today > end ? Math.max(0, end + GRACE + 1 - today) : 0;
export const isCompleted = (challenge: ChallengeRecord, today: Day): boolean =>
  isEnded(challenge, today) && !daysLeft(challenge, today);

export interface Log {
  id: number;
  day: Day;
  unit: Unit;
  quantity: number;
  points: number;
  /** "web" by hand, "OpenAPI" from a connected device. */
  inputDevice: string;
  vendorId: string | null;
  /** The day on which it was recorded. */
  trackedOn: Day;
  isDeleted: boolean;
  /** From when and until when challenges count it, in milliseconds. */
  countedFrom: number;
  countedUntil: number;
}

/** Units of an activity, or points of a whole category. */
export interface Target {
  unit?: Unit;
  category?: Category;
  quantity: number;
}

export interface Team {
  id: number;
  name: string;
  picture: string;
  captainId: number | null;
  members: Set<number>;
  /** Those who left after the start. */
  former: Set<number>;
}

export interface Invitation {
  id: number;
  userId: number;
  byUserId: number;
  teamId?: number;
}

export interface ChallengeRecord {
  id: number;
  /** The subdomain of the programme. */
  program: string;
  name: Words;
  instruction: Words;
  description: Words;
  /** A drawn scene's name, or the number of an uploaded picture. */
  picture: string;
  type: ChallengeType;
  entity: ChallengeEntityType;
  subentity?: ChallengeSubentityType;
  isSolo: boolean;
  isPublic: boolean;
  isFeatured: boolean;
  isDeviceOnly: boolean;
  adminId: number | null;
  creatorId: number | null;
  start: Day;
  end: Day;
  frequency: ChallengeFrequency;
  targets: Target[];
  /** Points a period; 0 in a competition. */
  goal: number;
  unitIds: Set<number>;
  bonusPoints: number;
  bonusCurrency: number;
  isAutoReward: boolean;
  minTeamMembers?: number;
  maxTeamMembers?: number;
  recommendedGoalsId?: number;
  /** Of a goal that starts anew every week: on which day, for the how-manieth time of how many, after which. */
  restart?: { weekday: number; index: number; last?: number; previous?: ChallengeRecord };
  /** The goal has started anew since. */
  isSuperseded?: boolean;
  smartMode?: boolean;
  /** Everybody who takes part, also through a team. */
  people: Set<number>;
  teams: Team[];
  invitations: Invitation[];
  dismissedBy: Set<number>;
  hiddenBy: Set<number>;
  /** When logs that wait for it begin or cease to count. */
  recounts: number[];
  results: Map<string, unknown>;
}

export const sum = (numbers: number[]): number =>
  numbers.reduce((total, number) => total + number, 0);

/** A target in points. */
export const amountOf = ({ unit, quantity }: Target): number =>
  unit ? pointsFor(unit, quantity) : quantity;

const unitsOf = ({ unit, category }: Target) =>
  unit ? [unit] : category!.activities.flatMap(({ units }) => units);

const SCENES: Record<string, string> = { move: 'hills', eat: 'harvest', feel: 'lake' };
const usualPicture = ({ targets }: Pick<ChallengeRecord, 'targets'>): string =>
  SCENES[(targets[0]!.category ?? targets[0]!.unit!.activity.category).slug]!;

export const isCounted = ({ countedFrom, countedUntil }: Log, now: number): boolean =>
  countedFrom <= now && now < countedUntil;

/** The band that records most people's steps and sleep, by its `vendorId`. */
export const STEP_COUNTER = '7';

export const teamOf = ({ teams }: ChallengeRecord, userId: number): Team | undefined =>
  teams.find(({ members }) => members.has(userId));

/** Fields without a value leave the usual one. */
const withoutGaps = <T extends object>(fields: T): T =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as T;

export type NewChallenge = Pick<ChallengeRecord, 'program' | 'name' | 'targets' | 'start' | 'end'> &
  Partial<ChallengeRecord>;

/** A challenge that is as usual wherever nothing else is said. */
export function createRecord(id: number, fields: NewChallenge): ChallengeRecord {
  const { targets, type = 'goal' } = fields;
  return {
    id,
    instruction: '',
    description: '',
    picture: usualPicture(fields),
    type,
    entity: 'user',
    isSolo: false,
    isPublic: false,
    isFeatured: false,
    isDeviceOnly: false,
    adminId: null,
    creatorId: null,
    frequency: type === 'goal' ? 'daily' : 'total',
    goal: type === 'goal' ? rounded(sum(targets.map(amountOf))) : 0,
    unitIds: new Set(targets.flatMap(unitsOf).map((unit) => unit.id)),
    bonusPoints: 0,
    bonusCurrency: 0,
    isAutoReward: false,
    people: new Set(),
    teams: [],
    invitations: [],
    dismissedBy: new Set(),
    hiddenBy: new Set(),
    recounts: [],
    results: new Map(),
    ...withoutGaps(fields),
  };
}
