import dayjs from 'dayjs';

import { CREATE_ENTITY_MAX_NAME_LEN, DATE_FORMATS } from '@/core/constants';
import { capitalized } from '@/core/utils/capitalized';
import { toTyped } from '@/core/utils/quantity';
import { inSentence, t } from '@/i18n';
import {
  constants,
  services,
  type ActivityCategory,
  type ActivityUnit,
  type NewChallenge,
} from '@/challenges/model';

import { getDurationUnit } from '../durationUnit';

const { CHALLENGE_TYPES, FREQUENCY } = constants;
const { frequencyToLabel, frequencyToLongLabel, frequencyToUnit, getOriginDuration } =
  services.helper;

/** What the wizard has gathered, with the names that the catalogue gives to it. */
export interface Gathered {
  built: NewChallenge;
  /** The category that counts as a whole. */
  category?: ActivityCategory;
  /** The activities that count, in its place. */
  activities: (ActivityUnit & { quantityUnits?: number | string })[];
  pointsName: string;
  pointsUnit: string;
}

export const isCompetition = ({ type }: NewChallenge): boolean =>
  type === CHALLENGE_TYPES.competition;

const text = (key: string, values: Record<string, unknown>) => t(`createChallenge.${key}`, values);

/** "8 glasses". */
const amountOf = (unit: Gathered['activities'][number]): string => {
  const { quantityUnits = '' } = unit;
  const name = services.activitiesHelper.getActivityUnitName(unit, Number(quantityUnits));
  return `${toTyped(quantityUnits)} ${name}`;
};

/** The category's name, or those of the activities. */
const getNames = ({ category, activities }: Gathered): string =>
  category?.activityCategoryDisplayName ??
  activities.map(({ activityName }) => activityName).join(', ');

/** "Move, StairClimbing" gives "move stair climbing". */
const toWords = (names: string): string =>
  names
    .replace(/['’]/g, '')
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\p{M}\p{N}]+/u)
    .filter(Boolean)
    .join(' ')
    .toLowerCase();

/** "My weekly move goal": what a personal goal is called until the member says otherwise. */
export const getDefaultName = (gathered: Gathered): string =>
  gathered.built.solo
    ? text('finalize.name', {
        frequency: inSentence(t(gathered.built.frequency ?? '')),
        names: toWords(getNames(gathered)),
      }).slice(0, CREATE_ENTITY_MAX_NAME_LEN)
    : '';

export function getDefaultInstruction(gathered: Gathered): string {
  const { built, category, activities, pointsName, pointsUnit } = gathered;
  const { comboPoints: points = 0, frequency } = built;
  if (isCompetition(built)) {
    const items = activities.map(({ activityName, unitName }) => `${activityName} ${unitName}`);
    return category
      ? text('finalize.instructionCompetitionCategory', {
          customPoints: pointsName,
          category: getNames(gathered),
        })
      : text('finalize.instructionCompetitionActivities', {
          customPoints: pointsName,
          items: items.join(', '),
        });
  }
  const values = {
    points: toTyped(points),
    customPoints: pointsUnit,
    frequency: frequencyToLongLabel(frequency) ?? '',
  };
  if (category) {
    return text('finalize.instructionCategory', { ...values, category: getNames(gathered) });
  }
  const items = activities.map((one) =>
    text('finalize.activity', { amount: amountOf(one), activity: one.activityName }),
  );
  return text('finalize.instructionActivities', {
    ...values,
    items: items.join(', '),
    pointsFrequency: frequencyToLabel(frequency) ?? '',
  });
}

/** What counts, line by line. */
export function getActivityLines({ built, category, activities }: Gathered): string[] {
  if (category) {
    const values = { category: category.activityCategoryDisplayName };
    return [text('activitiesOrCategory.categoryItemDescription', values)];
  }
  const period = frequencyToUnit(built.frequency) ?? frequencyToUnit(FREQUENCY.daily);
  return activities.map((one) =>
    isCompetition(built)
      ? `${one.activityName} (${one.unitName})`
      : `${one.activityName} - ${amountOf(one)}/${period}`,
  );
}

/** The start, the frequency and the duration, as far as there are any. */
export function getSummary({ built }: Gathered): { label: string; value: string }[] {
  const { start, frequency, duration } = built;
  const count = getOriginDuration(duration ?? 0, frequency);
  return [
    {
      label: t('start_date'),
      value: start ? dayjs(start).format(DATE_FORMATS.monthFullDayYearFull) : '',
    },
    {
      label: t('frequency'),
      value: frequency ? capitalized(t(frequency).toLowerCase()) : '',
    },
    {
      label: t('howLong'),
      value: count ? `${count} ${getDurationUnit(count, frequency)}` : '',
    },
  ].filter(({ value }) => value);
}
