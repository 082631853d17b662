/*
 * Builds the activity catalogue once, when the module loads, from three text tables. Each table
 * line is split into measures and names, and each name becomes an activity with units of its own.
 * Categories, activities and units point at each other, and two maps index units by id and
 * activities by English name for the lookups. Ids are counted up in table order, so inserting or
 * moving a line shifts the ids of what follows. For sending, the linked objects are flattened into
 * plain records and kept as text for each language.
 */
import type { ServedActivityCategory } from '../../src/challenges/model/types';

import { EAT } from './activitiesEat';
import { FEEL } from './activitiesFeel';
import { MOVE } from './activitiesMove';

export type Language = 'en' | 'fr';
/** A text in the platform's languages, or one that a member wrote. */
export type Words = string | Record<Language, string>;

/**
 * A plain string is what a member wrote, so it comes back unchanged whatever the language.
 */
export const say = (words: Words, language: Language): string =>
  typeof words === 'string' ? words : words[language];

/**
 * The name by which challenges and logs tell their category, whatever the language: in lower case it is the
 * slug. What members read of a category comes with the catalogue.
 */
export const keyOf = ({ name }: Category): string => say(name, 'en');

/** The language of an answer, by what a request accepts. */
export const languageOf = (accepted = ''): Language => (/^fr/i.test(accepted) ? 'fr' : 'en');

export interface Category {
  id: number;
  slug: string;
  name: Words;
  activities: Activity[];
}

/**
 * Refers back to its category, as a unit does to its activity. These circles mean that
 * JSON.stringify would throw on the objects themselves; present() copies out the plain fields
 * instead.
 */
export interface Activity {
  id: number;
  name: Record<Language, string>;
  category: Category;
  units: Unit[];
  /** Only connected devices track it. */
  isDeviceOnly: boolean;
  /**
   * False for both marks in the tables: "~" (devices only) and "*".
   */
  isForChallenges: boolean;
}

export interface Unit {
  id: number;
  activity: Activity;
  /** Plural, then singular. */
  names: Record<Language, [string, string]>;
  /**
   * May be a fraction: a step is worth 0.01.
   */
  points: number;
}

/** The names of units: plural and singular, in English and French. */
const UNITS: Record<string, [string, string, string, string]> = {
  steps: ['steps', 'step', 'pas', 'pas'],
  min: ['min', 'min', 'min', 'min'],
  hrs: ['hrs', 'hr', 'h', 'h'],
  secs: ['secs', 'sec', 's', 's'],
  km: ['km', 'km', 'km', 'km'],
  laps: ['laps', 'lap', 'longueurs', 'longueur'],
  reps: ['reps', 'rep', 'répétitions', 'répétition'],
  floors: ['floors', 'floor', 'étages', 'étage'],
  holes: ['holes', 'hole', 'trous', 'trou'],
  glasses: ['glasses', 'glass', 'verres', 'verre'],
  cups: ['cups', 'cup', 'tasses', 'tasse'],
  servings: ['servings', 'serving', 'portions', 'portion'],
  meals: ['meals', 'meal', 'repas', 'repas'],
  snacks: ['snacks', 'snack', 'collations', 'collation'],
  days: ['days', 'day', 'jours', 'jour'],
  actions: ['actions', 'action', 'actions', 'action'],
  visits: ['visits', 'visit', 'visites', 'visite'],
};

/**
 * The order sets the category ids: move is 1, eat 2 and feel 3.
 */
const PLAN: [slug: string, en: string, fr: string, activities: string][] = [
  ['move', 'Move', 'Mouvement', MOVE],
  ['eat', 'Eat', 'Alimentation', EAT],
  ['feel', 'Feel', 'Émotions', FEEL],
];

const units = new Map<number, Unit>();
/**
 * Raised before use, so the first activity is 101 and the first unit 1001. Walking, with three
 * measures, takes units 1001 to 1003, and Running starts at 1004.
 */
let lastActivityId = 100;
let lastUnitId = 1000;

function createActivity(category: Category, text: string, measures: [string, string][]): Activity {
  // Splits off an optional leading mark: "~Deep sleep = Sommeil profond" gives "~" and the two
  // names.
  const [, mark, names] = /^([~*]?)(.+)$/.exec(text)!;
  // Without " = " the French name is the English one, as for "Yoga".
  const [en, fr = en!] = names!.split(' = ');
  const activity: Activity = {
    id: (lastActivityId += 1),
    name: { en: en!, fr },
    category,
    units: [],
    isDeviceOnly: mark === '~',
    isForChallenges: mark === '',
  };
  // Filled in after the activity exists, since each unit holds a reference to it. A measure whose
  // key is not in UNITS throws here, while the module loads.
  activity.units = measures.map(([key, points]) => {
    const [plural, singular, plurals, singulier] = UNITS[key]!;
    const names: Unit['names'] = { en: [plural, singular], fr: [plurals, singulier] };
    const unit = { id: (lastUnitId += 1), activity, names, points: Number(points) };
    units.set(unit.id, unit);
    return unit;
  });
  return activity;
}

export const CATEGORIES: Category[] = PLAN.map(([slug, en, fr, table], index) => {
  const category: Category = { id: index + 1, slug, name: { en, fr }, activities: [] };
  // Trimming drops the line breaks at both ends of the table, which would otherwise become empty
  // lines that cannot be split.
  for (const line of table.trim().split('\n')) {
    const [measures, names] = line.split(': ');
    // "steps 0.01, min 1" becomes [["steps", "0.01"], ["min", "1"]]. Activities on one line share
    // these pairs, yet each gets separate units with separate ids.
    const pairs = measures!.split(', ').map((measure) => measure.split(' ') as [string, string]);
    for (const name of names!.split('; ')) {
      category.activities.push(createActivity(category, name, pairs));
    }
  }
  return category;
});

/**
 * Converts first, so "1001" from a path finds the same unit as 1001. Text that is no number
 * becomes NaN and finds nothing.
 */
export const findUnit = (id: unknown): Unit | undefined => units.get(Number(id));
export const findCategory = (id: unknown): Category | undefined =>
  CATEGORIES.find((category) => category.id === Number(id));

/**
 * Keyed by the English name across all categories; if two activities shared one, the later would
 * replace the earlier.
 */
const byName = new Map<string, Activity>();
for (const { activities } of CATEGORIES) {
  for (const activity of activities) byName.set(activity.name.en, activity);
}

/** An activity's unit by their English names; the activity's first unit when none is named. */
export function unitNamed(activityName: string, unitName?: string): Unit {
  // Compares the English plural, so "steps" matches and "step" does not. unitNamed('Walking',
  // 'km') gives the third unit; without a unit name it is the first, steps, so the order of
  // measures in a table matters.
  const found = byName
    .get(activityName)
    ?.units.find(({ names }) => !unitName || names.en[0] === unitName);
  if (!found) throw new Error(`No such activity: ${activityName} ${unitName ?? ''}`);
  return found;
}

const flag = (value: boolean) => (value ? 1 : 0);

/**
 * Turns the marks into flags: a "~" activity is 0 in both visible and
 * visible_in_challenge_creation, a "*" activity is 1 and 0, an unmarked one 1 and 1.
 */
const present = (language: Language): ServedActivityCategory[] =>
  CATEGORIES.map((category) => ({
    activityCategoryId: category.id,
    activityCategorySlug: category.slug,
    activityCategoryDisplayName: say(category.name, language),
    activities: category.activities.map((activity) => ({
      activityId: activity.id,
      activityName: activity.name[language],
      visible: flag(!activity.isDeviceOnly),
      visible_in_challenge_creation: flag(activity.isForChallenges),
      visible_in_log: 1,
      activityUnits: activity.units.map(({ id, names, points }) => ({
        unitId: id,
        unitName: names[language][0],
        unitSingular: names[language][1],
        unitPoints: points,
      })),
    })),
  }));

/**
 * Filled on first request for a language and kept from then on, so a later change to CATEGORIES
 * would not reach the text already stored.
 */
const catalogues: Partial<Record<Language, string>> = {};

/** The whole catalogue as the platform sends it, written out once a language. */
export const catalogueText = (language: Language): string =>
  (catalogues[language] ??= JSON.stringify(present(language)));
