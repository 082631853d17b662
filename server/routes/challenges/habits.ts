import { unitNamed, type Unit } from '../../data/activities';
import type { Day } from '../../days';

/** What a person does time and again. */
interface Habit {
  unit: Unit;
  /** On how many days of a hundred. */
  often: number;
  least: number;
  most: number;
  /** Quantities are multiples of this. */
  step: number;
  /** Recorded by a connected device. */
  isAutomatic: boolean;
}

const habit = (
  name: string,
  often: number,
  range: [least: number, most: number, step: number],
  isAutomatic = false,
): Habit => {
  const [activity, unit] = name.split('/');
  const [least, most, step] = range;
  return { unit: unitNamed(activity!, unit), often, least, most, step, isAutomatic };
};

const STEPS = habit('Walking/steps', 100, [2500, 13500, 1], true);
const SLEEP = habit('Sleep', 90, [5.5, 8.5, 0.25], true);

/** Each person has the steps and some of these. */
const COMMON = [
  SLEEP,
  habit('Water', 72, [3, 9, 1]),
  habit('Vegetables', 60, [1, 5, 1]),
  habit('Fruit', 55, [1, 3, 1]),
  habit('Meditation', 40, [5, 20, 5]),
  habit('Reading', 45, [10, 60, 5]),
  habit('Running/min', 25, [20, 60, 5]),
  habit('Cycling/km', 30, [4, 25, 1]),
  habit('Yoga', 22, [15, 60, 5]),
  habit('Swimming/min', 15, [20, 50, 5]),
  habit('Weight training/min', 28, [20, 60, 5]),
  habit('Tennis', 15, [45, 90, 15]),
  habit('Gardening', 12, [20, 90, 10]),
  habit('Stair climbing/floors', 35, [2, 14, 1]),
  habit('Active minutes', 80, [5, 70, 1], true),
];

/** The member whom the preview shows has tried many things. */
const LIVELY = [
  habit('Walking/steps', 100, [5500, 14500, 1], true),
  SLEEP,
  habit('Water', 88, [5, 11, 1]),
  habit('Fruit', 70, [1, 3, 1]),
  habit('Vegetables', 60, [1, 5, 1]),
  habit('Yoga', 30, [15, 45, 5]),
  habit('Running/min', 22, [20, 50, 5]),
  habit('Cycling/km', 20, [5, 25, 1]),
  habit('Tennis', 8, [45, 90, 15]),
  habit('Meditation', 45, [5, 15, 5]),
  habit('Reading', 20, [15, 45, 5]),
  habit('Gratitude journal', 18, [1, 1, 1]),
  habit('Stair climbing/floors', 14, [3, 12, 1]),
];

/** The same number from 0 to 1 for the same three numbers. */
export function chance(one: number, two: number, three: number): number {
  let mixed = Math.imul(one + 0x9e3779b9, 0x85ebca6b);
  mixed = Math.imul(mixed ^ (mixed >>> 15) ^ (two + 0x7f4a7c15), 0xc2b2ae35);
  mixed = Math.imul(mixed ^ (mixed >>> 13) ^ (three + 0x165667b1), 0x27d4eb2f);
  mixed = Math.imul(mixed ^ (mixed >>> 16), 0x2c1b3c6d);
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 0x100000000;
}

/** Points have two decimals at most. */
export const rounded = (value: number): number => Math.round(value * 100) / 100;

export const pointsFor = (unit: Unit, quantity: number): number => rounded(unit.points * quantity);

/** How much of it the person did; today only what was done by the morning. */
function quantityOn(userId: number, { unit, ...habit }: Habit, day: Day, today: Day): number {
  if (chance(userId, unit.id, day) * 100 >= habit.often) return 0;
  if (day === today && chance(userId, unit.id, -day) < 0.5) return 0;
  // Some people do more of everything.
  const share = 0.6 * chance(userId, day, unit.id) + 0.4 * chance(userId, 0, 0);
  const quantity = habit.least + share * (habit.most - habit.least);
  return Math.round(quantity / habit.step) * habit.step;
}

export const HISTORY = 124;

/** A person's habit, with the points of all days up to each day since the first that was asked for. */
interface Past {
  habit: Habit;
  first: Day;
  sums: number[];
}

/** The activity of people who never open the app, made from their numbers and followed up to today. */
export class Habits {
  private readonly records = new Map<number, Past[]>();

  constructor(private readonly lively: Set<number>) {}

  private recordsOf(userId: number): Past[] {
    let records = this.records.get(userId);
    if (!records) {
      const habits = this.lively.has(userId)
        ? LIVELY
        : [STEPS, ...COMMON.filter(({ unit }) => chance(userId, unit.id, 1) < 0.4)];
      records = habits.map((habit) => ({ habit, first: Infinity, sums: [] }));
      this.records.set(userId, records);
    }
    return records;
  }

  *between(userId: number, from: Day, to: Day, today: Day) {
    for (let day = from; day <= to; day += 1) {
      for (const { habit } of this.recordsOf(userId)) {
        const quantity = quantityOn(userId, habit, day, today);
        if (quantity) yield { ...habit, day, quantity };
      }
    }
  }

  /** The points of some units from one day to another, both included. */
  points(userId: number, unitIds: Set<number>, from: Day, to: Day, today: Day): number {
    let total = 0;
    for (const record of this.recordsOf(userId)) {
      const { habit } = record;
      if (!unitIds.has(habit.unit.id)) continue;
      if (from <= today && today <= to) {
        total += pointsFor(habit.unit, quantityOn(userId, habit, today, today));
      }
      const last = Math.min(to, today - 1);
      if (last < from) continue;
      if (from < record.first) Object.assign(record, { first: from, sums: [0] });
      const { first, sums } = record;
      for (let day = first + sums.length - 1; day <= last; day += 1) {
        sums.push(sums.at(-1)! + pointsFor(habit.unit, quantityOn(userId, habit, day, NaN)));
      }
      total += sums[last - first + 1]! - sums[from - first]!;
    }
    return total;
  }
}
