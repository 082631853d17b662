/*
 * Builds the trees of places where members work, and the departments found there. Short plans of
 * names become trees with numbered locations, kept per subdomain; listPlaces flattens a tree into
 * rows that know their country, region and city. Both results are cached and shared between
 * callers, so they must not be changed in place.
 */
import type { CompanyRecord } from './companies';

export interface Place {
  location_id: number;
  location_name: string;
}

interface City {
  name: string;
  locations: Place[];
}

interface Region {
  name: string;
  /**
   * A region built by createTree has cities, one built by createStates has locations directly, so
   * readers have to allow for both.
   */
  cities?: City[];
  locations?: Place[];
}

export interface PlaceTree {
  countries: { name: string; regions: Region[] }[];
}

/** A place with the names of everything above it. */
export interface FullPlace extends Place {
  country: string;
  region: string;
  city: string;
}

export interface Department {
  department_id: number;
  department_name: string;
}

/** Of people whose employer hasn't said where they work; a question of its own leaves it out. */
const UNSPECIFIED = 'Unspecified';

type Cities = Record<string, string[]>;

// Northwind works on three continents; the other companies have one country each.
const NORTHWIND: Record<string, Record<string, Cities>> = {
  Canada: {
    Ontario: { Toronto: ['Front Street', 'Harbourfront Studio'], Ottawa: ['Rideau Office'] },
    Québec: { Montréal: ['Vieux-Port', 'Atelier Mile End'], Québec: ['Saint-Roch'] },
    'British Columbia': { Vancouver: ['Gastown'] },
  },
  Germany: {
    Hamburg: { Hamburg: ['Speicherstadt'] },
    Bayern: { München: ['Werksviertel'], Nürnberg: ['Gostenhof'] },
  },
  Australia: { Victoria: { Melbourne: ['Collins Street'] } },
};

const HOME: Record<string, Record<string, Cities>> = {
  Canada: {
    Ontario: { Toronto: ['Head office'], Hamilton: ['Depot North', 'Depot South'] },
    Québec: { Montréal: ['Bureau de Montréal', UNSPECIFIED] },
  },
};

function createTree(plan: Record<string, Record<string, Cities>>, firstId: number): PlaceTree {
  let id = firstId;
  // Counts before it assigns, in the order of the plan: for company 1 'Front Street' gets 101 and
  // 'Collins Street' 111. Reordering a plan therefore renumbers its places.
  const place = (location_name: string): Place => ({ location_id: (id += 1), location_name });
  return {
    countries: Object.entries(plan).map(([name, regions]) => ({
      name,
      regions: Object.entries(regions).map(([region, cities]) => ({
        name: region,
        cities: Object.entries(cities).map(([city, names]) => ({
          name: city,
          locations: names.map(place),
        })),
      })),
    })),
  };
}

/** A retail programme's members choose a state and their nearest store. */
const createStates = (firstId: number): PlaceTree => ({
  countries: [
    {
      name: 'Australia',
      regions: ['New South Wales', 'Queensland', 'Victoria'].map((name, index) => ({
        name,
        locations: [{ location_id: firstId + index, location_name: `${name} members` }],
      })),
    },
  ],
});

/**
 * Keyed by subdomain, so the first record seen for one settles its tree until the process ends.
 */
const trees = new Map<string, PlaceTree>();

/** Where the members of a programme work. */
export function placesOf({ companyId, partnerId, subdomain }: CompanyRecord): PlaceTree {
  let tree = trees.get(subdomain);
  if (!tree) {
    // Each company has a hundred numbers to itself, enough for 99 places before the next hundred
    // begins.
    const firstId = (companyId ?? partnerId ?? 0) * 100;
    tree = companyId
      ? createTree(companyId === 1 ? NORTHWIND : HOME, firstId)
      : createStates(firstId);
    trees.set(subdomain, tree);
  }
  return tree;
}

/** The same tree without the place that stands for none. */
export const withoutUnspecified = ({ countries }: PlaceTree): PlaceTree => ({
  countries: countries.map((country) => ({
    ...country,
    regions: country.regions.map((region) => ({
      ...region,
      cities: region.cities?.map((city) => ({
        ...city,
        locations: city.locations.filter((place) => place.location_name !== UNSPECIFIED),
      })),
    })),
  })),
});

/**
 * Within a region the places of its cities come first, then those directly under it, which still
 * get a string for city, as FullPlace demands.
 */
const flatten = ({ countries }: PlaceTree): FullPlace[] =>
  countries.flatMap((country) =>
    country.regions.flatMap((region) => [
      ...(region.cities ?? []).flatMap((city) =>
        city.locations.map((place) => ({
          ...place,
          country: country.name,
          region: region.name,
          city: city.name,
        })),
      ),
      ...(region.locations ?? []).map((place) => ({
        ...place,
        country: country.name,
        region: region.name,
        city: '',
      })),
    ]),
  );

/**
 * Works by identity: placesOf returns the same tree each time and hits the cache, whereas
 * withoutUnspecified makes a new tree on every call. Weak keys let those go.
 */
const lists = new WeakMap<PlaceTree, FullPlace[]>();

export function listPlaces(tree: PlaceTree): FullPlace[] {
  let list = lists.get(tree);
  if (!list) lists.set(tree, (list = flatten(tree)));
  return list;
}

/**
 * The order counts, as ids and departmentsAt go by position. At location 101 the remainders are 5,
 * 0, 1, 2, 3, 4, so 'Product' and 'Customer Care' are left out.
 */
const DEPARTMENTS = [
  'People & Culture',
  'Product',
  'Customer Care',
  'Finance',
  'Operations',
  'Research',
];

/**
 * Company 1 gets 101 to 106, numbers that its locations use too, so an id means nothing without
 * its kind.
 */
export const departmentsOf = (companyId: number): Department[] =>
  DEPARTMENTS.map((department_name, index) => ({
    department_id: companyId * 100 + index + 1,
    department_name,
  }));

/** A place has most departments, not all. */
export const departmentsAt = (companyId: number, locationId: number): Department[] =>
  departmentsOf(companyId).filter((_, index) => (locationId + index) % DEPARTMENTS.length > 1);
