/*
 * Holds the logic of the location picker: it requests the location tree, finds the saved location
 * in it, and keeps what the member chooses after that. The choice is local state, while countries,
 * departments and the loading flags come from the store. A choice of location requests that
 * place's departments, and their answer decides whether a department is asked for at all. The
 * parent hears of the selection through one callback, and the view gets ready-made fields with a
 * failure flag and a retry.
 */
import { useEffect, useState } from 'react';

import { withLogic } from '@/core/logic';
import { getCurrentUserCompanyId, isFernwise } from '@/core/selectors';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { useRequestEnd } from '@/core/hooks/useRequestEnd';
import { useTranslator } from '@/core/hooks/useTranslator';
import { actions, constants, selectors } from '@/session';

import {
  findPlaces,
  LEVELS,
  locationsOf,
  type Level,
  type LocationSelection,
  type Place,
  type Places,
  type SavedLocation,
} from './places';

export interface LocationDetailsProps {
  navigation: AppNavigation;
  /** Gets the selection after every change, and once the saved location is there. */
  changeLocationCallback: (selection: LocationSelection) => void;
  /** Told before each change that the member makes. */
  hasUnsavedChanges?: (hasChanges: boolean) => void;
  /** The company is the one that the member registers with. */
  isRegistration?: boolean;
  /** `CORPORATE_LINK_CONTEXT` leaves aside where the member works now. */
  context?: string;
  /** The form around it shows already that it is busy. */
  isCovered?: boolean;
  /** Texts under the fields. */
  errors?: Partial<Record<Level, string>>;
}

const { CORPORATE_LINK_CONTEXT, LOCATION_LABELS } = constants;
/**
 * Has no keys, so linking a company counts as having no saved location and starts with nothing
 * chosen.
 */
const NOWHERE: SavedLocation = {};

const LABEL_KEYS: Record<Level, string> = {
  country: 'countryName',
  region: 'regionName',
  city: 'cityName',
  location: 'locationName',
  department: 'departmentName',
};

/** The company's own words for the levels, else the edition's. */
function useLabels(isCorporateLocation: boolean): (level: Level) => string {
  const i18n = useTranslator();
  const labels = useAppSelector(selectors.getLocationDropDownLabels);
  const isFernwiseEdition = useAppSelector(isFernwise);
  const ownLevels: Level[] = isCorporateLocation
    ? ['region', 'location', 'department']
    : ['region', 'department'];
  // A label from the company wins if it is not empty. Otherwise a Fernwise edition takes its own
  // key for the levels listed above: location with a company gives locationNameFernwise, without
  // one locationName.
  return (level) => {
    const key = LABEL_KEYS[level];
    const hasOwnText = isFernwiseEdition && ownLevels.includes(level);
    return labels[LOCATION_LABELS[level]] || i18n.t(hasOwnText ? `${key}Fernwise` : key);
  };
}

/**
 * Starts the requests once when the picker mounts, and hands out the same load for a retry. The
 * flags are those of the render it is called in, so a retry goes by the state of that moment.
 */
function useRequests(isRegistration: boolean, hasSavedLocation: boolean) {
  const dispatch = useAppDispatch();
  const company = useAppSelector(selectors.getCompany);
  const memberCompanyId = useAppSelector(getCurrentUserCompanyId);
  const companyId = isRegistration ? company.companyId : memberCompanyId;

  const load = () => {
    void dispatch(actions.getUser());
    if (isRegistration || hasSavedLocation) {
      void dispatch(actions.getLocationsList(companyId, company.partnerId));
    }
    void dispatch(actions.getUserLocations(companyId, company.partnerId));
  };
  const loadFirst = useEffectEvent(load);
  useEffect(() => void loadFirst(), []);

  // A company id of '0' means no company here. It needs its own test, because a non-empty string
  // is truthy.
  return {
    load,
    isCorporateLocation: Boolean(companyId) && companyId !== '0',
    loadDepartments: ({ id }: Place) =>
      void dispatch(actions.getDepartmentsList(companyId, id ?? undefined)),
  };
}

export const WithLocationDetailsBase = withLogic(function useLocationDetails(
  props: LocationDetailsProps,
) {
  const { changeLocationCallback, hasUnsavedChanges, isRegistration = false, context } = props;
  const isLinking = context === CORPORATE_LINK_CONTEXT;
  const countries: Place[] = useAppSelector(selectors.getCountriesForSelect);
  const departments: Place[] = useAppSelector(selectors.getDepartmentsForSelect);
  // The city level is left out only when the configuration says so; a missing setting keeps it.
  const { IsCityIncluded = true } = useAppSelector(selectors.getCompanyConfiguration);
  // The employer's HR system says where the member works: there is nothing to choose.
  const isPrefilled = useAppSelector(selectors.isDataPrefilled) && !isLinking;
  const storedLocation = useAppSelector(selectors.getCurrentLocation);
  const isLoadingLocations = useAppSelector(selectors.isLoadingLocations);
  const isLoadingUserLocations = useAppSelector(selectors.isLoadingUserLocations);
  const isLoadingDepartments = useAppSelector(selectors.isLoadingDepartments);
  const isDepartmentsUnanswered = useAppSelector(selectors.isDepartmentsUnanswered);
  const isUpdatingUser = useAppSelector(selectors.isUpdatingUser);

  const currentLocation = isLinking ? NOWHERE : storedLocation;
  // A department alone, which the member's record brings along, is no place yet.
  const hasSavedLocation = Object.keys(currentLocation).length > 1;
  const { load, loadDepartments, isCorporateLocation } = useRequests(
    isRegistration,
    hasSavedLocation,
  );
  const labelOf = useLabels(isCorporateLocation);

  const [chosen, setChosen] = useState<Places>({});
  // Stays false until the user's locations have been answered once. Before that an empty list of
  // countries only means that nothing has come yet, not that loading failed.
  const [hasAsked, setAsked] = useState(false);
  const [wasLoading, setWasLoading] = useState(isLoadingUserLocations);
  // Compares with the flag of the last render and sets state while rendering, so React renders
  // again before the old choice is painted. The flag has to be stored in the same step, or the
  // condition would stay true and render without end. Only the change from loading to loaded looks
  // up the saved location.
  if (wasLoading !== isLoadingUserLocations) {
    setWasLoading(isLoadingUserLocations);
    if (wasLoading && hasSavedLocation) {
      setChosen(findPlaces(countries, departments, currentLocation));
    }
  }

  const isOneCountry = countries.length === 1;
  const selected = isPrefilled ? (currentLocation as Places) : chosen;
  // A single country is filled in without being asked for. With only Canada in the list, its
  // regions are on offer at once and reports carry Canada, though chosen has no country.
  const places: Places = isOneCountry ? { ...selected, country: countries[0] } : selected;
  // True once a location is set and no request for departments is running: only then does the list
  // in the store say something about the place.
  const areDepartmentsDue =
    isCorporateLocation && !isPrefilled && Boolean(places.location) && !isLoadingDepartments;
  // With a company, a place whose list came back empty gives true, not failed and length 0, so no
  // department is asked for. While the list is loading, or after it failed, the answer stays true
  // and the department remains required.
  const haveDepartmentsFailed = areDepartmentsDue && isDepartmentsUnanswered;
  // Some places have none: then the place alone says where somebody works.
  const hasDepartments =
    isCorporateLocation && (!areDepartmentsDue || haveDepartmentsFailed || departments.length > 0);
  const report = (
    { country, region, city, location, department }: Places,
    isCorporate = isCorporateLocation,
  ) =>
    changeLocationCallback({
      country,
      region,
      city,
      location,
      department,
      isCorporateLocation: isCorporate,
    });

  // The lookup during render has already put the saved places into chosen, so this reports the
  // entries found and not the state before the answer.
  useRequestEnd(isLoadingUserLocations, () => {
    setAsked(true);
    if (hasSavedLocation) report(places, hasDepartments);
  });
  // The choice of a location was reported as needing a department, before its list was known. If
  // the list turns out empty, the same places are reported again with false, and the form can go
  // on.
  useRequestEnd(isLoadingDepartments, () => {
    if (!hasDepartments) report(places, false);
  });

  const onChange = (level: Level) => (place: Place) => {
    hasUnsavedChanges?.(true);
    // Built from places and not from chosen, so that a single country filled in above is kept too.
    // Choosing a city, index 2, keeps country and region and drops location and department.
    const kept = LEVELS.slice(0, LEVELS.indexOf(level)).map((above) => [above, places[above]]);
    const next: Places = { ...Object.fromEntries(kept), [level]: place };
    setChosen(next);
    if (level === 'location' && isCorporateLocation) loadDepartments(place);
    // Reports next itself, because places still has the old values until the following render.
    report(next);
  };

  const isLoading = isUpdatingUser || isLoadingLocations || isLoadingUserLocations;
  // Marks the department field alone as busy. During the wider loading this stays false, since
  // isLoading already stands for the whole picker.
  const isWaitingForDepartments = isLoadingDepartments && !isLoading;
  // A level has no options until the one above it is chosen. Locations are the exception: they may
  // come straight from a region that has no cities.
  const options: Record<Level, Place[] | undefined> = {
    country: countries,
    region: places.country?.regions,
    city: places.region?.cities,
    location: locationsOf(places),
    department: places.location && departments,
  };
  const isShown: Record<Level, boolean> = {
    country: !isOneCountry,
    region: true,
    city: Boolean(IsCityIncluded),
    location: true,
    department: hasDepartments,
  };
  const hasNoPlaces = countries.length === 0;
  return {
    isLoading,
    isEditable: !isPrefilled,
    /** Nothing to choose from: the tree did not come, or the departments of the chosen place. */
    hasFailed: hasAsked && !isLoading && !isPrefilled && (hasNoPlaces || haveDepartmentsFailed),
    // Without countries everything is requested again, otherwise just the departments. The
    // location is certain to be set in that second case as long as hasFailed is true, because
    // departments can only have failed for a chosen place.
    retry: () => (hasNoPlaces ? load() : loadDepartments(places.location!)),
    fields: LEVELS.filter((level) => isShown[level]).map((level) => ({
      level,
      label: labelOf(level),
      selected: places[level],
      options: options[level],
      onChange: onChange(level),
      isLoading: level === 'department' && isWaitingForDepartments,
      disabled: isPrefilled || (level === 'department' && isWaitingForDepartments),
    })),
  };
});
