import { CATEGORIES, say, type Language, type Unit, type Words } from './activities';

const filter = (filterId: number, filterType: string, name: string, more: object = {}) => ({
  filterId: String(filterId),
  filterType,
  name,
  displayName: name,
  isDefault: 0,
  ...more,
});

const usual = (referenceName: string) => ({ referenceName, isDefault: 1 });

/** Stands for all activities; the app knows it by this number. */
const ALL = 8;
const ALL_ACTIVITIES = { en: 'All activities', fr: 'Toutes les activités' };
const FIRST_CATEGORY = 10;
/** How many of a category's activities have a filter of their own. */
const POPULAR = 6;

/** What lists and leaderboards can be narrowed to. */
export function filtersFor(language: Language) {
  const name = (en: string, fr: string) => (language === 'fr' ? fr : en);
  return [
    filter(1, 'time_periods', name('This week', 'Cette semaine'), usual('week')),
    filter(2, 'time_periods', name('This month', 'Ce mois-ci'), { referenceName: 'month' }),
    filter(4, 'time_periods', name('Last four months', 'Quatre derniers mois'), {
      referenceName: '4 Months',
    }),
    filter(5, 'time_periods', name('Challenge duration', 'Durée du défi'), {
      referenceName: 'challenge-start',
    }),
    filter(10, 'stream_items', name('All', 'Tout'), usual('all')),
    filter(11, 'stream_items', name('Company', 'Entreprise'), { referenceName: 'company' }),
    filter(12, 'stream_items', name('Department', 'Service'), { referenceName: 'department' }),
    filter(13, 'stream_items', name('Location', 'Lieu de travail'), { referenceName: 'location' }),
    filter(14, 'stream_items', name('Region', 'Région'), { referenceName: 'region' }),
    filter(15, 'stream_items', name('Friends & family', 'Proches'), { referenceName: 'friends' }),
    filter(20, 'share_with', name('Everyone', 'Tout le monde'), usual('everyone')),
    filter(22, 'share_with', name('Department', 'Service'), { referenceName: 'department' }),
    filter(23, 'share_with', name('Location', 'Lieu de travail'), { referenceName: 'location' }),
    filter(24, 'share_with', name('Friends & family', 'Proches'), { referenceName: 'friends' }),
    filter(21, 'share_with', name('Only me', 'Moi seulement'), { referenceName: 'me' }),
    filter(30, 'leaderboard', name('Company', 'Entreprise'), usual('company')),
    filter(ALL, 'activities', ALL_ACTIVITIES[language], {
      isDefault: 1,
      subFilters: [],
    }),
    ...CATEGORIES.map((category) =>
      filter(FIRST_CATEGORY + category.id, 'activities', say(category.name, language), {
        subFilters: category.activities
          .slice(0, POPULAR)
          .map((activity) => filter(activity.id, 'activities', activity.name[language])),
      }),
    ),
  ];
}

const unitsOf = ({ units }: { units: Unit[] }) => units;

/** What an activity filter lets through; there is none of any other number. */
export function activitiesOf(filterId: string): { name: Words; units: Unit[] } | undefined {
  const id = Number(filterId);
  const activities = CATEGORIES.flatMap((category) => category.activities);
  if (id === ALL) return { name: ALL_ACTIVITIES, units: activities.flatMap(unitsOf) };
  const category = CATEGORIES.find((one) => FIRST_CATEGORY + one.id === id);
  if (category) return { name: category.name, units: category.activities.flatMap(unitsOf) };
  return activities.find((activity) => activity.id === id);
}
