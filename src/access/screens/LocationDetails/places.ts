import type { Id } from '@/core/types';
import type { selectors } from '@/session';

/** An entry of the location tree, or one that the employer's HR system gave. */
export interface Place {
  id?: Id | null;
  label?: string;
  name?: string;
  location_id?: number | string;
  location_name?: string;
  department_id?: number | string;
  department_name?: string;
  regions?: Place[];
  cities?: Place[];
  locations?: Place[];
}

/** From the widest to the narrowest; a choice clears those after it. */
export const LEVELS = ['country', 'region', 'city', 'location', 'department'] as const;
export type Level = (typeof LEVELS)[number];
export type Places = Partial<Record<Level, Place>>;

/** What the picker reports; a level that is not chosen is absent. */
export interface LocationSelection extends Places {
  /** The member works for a company, and in one of the place's departments. */
  isCorporateLocation: boolean;
}

/** The member's saved location has names, one of the HR system records with a label. */
export type SavedLocation = ReturnType<typeof selectors.getCurrentLocation>;

/** Where a choice of location is made: in the city, or in a region that has no cities. */
export const locationsOf = ({ region, city }: Places): Place[] | undefined =>
  city?.locations?.length ? city.locations : region?.locations;

/** Finds the entries that a saved location stands for, as far down as there are any. */
export function findPlaces(
  countries: Place[],
  departments: Place[],
  location: SavedLocation,
): Places {
  const saved = location as Record<string, unknown>;
  const isSaved =
    (level: Level, field: 'name' | 'location_name' | 'department_name' = 'name') =>
    (place: Place) => {
      const name = field === 'name' ? saved[level] : saved[field];
      const { label } = (saved[level] ?? {}) as Place;
      return Boolean(place[field]) && (place[field] === name || place[field] === label);
    };
  const found: Places = {};
  found.country = countries.find(isSaved('country'));
  found.region = found.country?.regions?.find(isSaved('region'));
  found.city = found.region?.cities?.find(isSaved('city'));
  found.location = locationsOf(found)?.find(isSaved('location', 'location_name'));
  if (found.location) {
    found.department = departments.find(isSaved('department', 'department_name'));
  }
  return found;
}
