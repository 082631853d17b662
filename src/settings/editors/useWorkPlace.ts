import { useState } from 'react';

import type { LocationSelection } from '@/access';

import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, selectors } from '@/session';

type Place = NonNullable<LocationSelection['location']>;

const nameOf = ({ location_name, location_id }: Place) => ({ location_name, location_id });
const departmentOf = ({ department_name, department_id }: Place) => ({
  department_name,
  department_id,
});

export type PlaceErrors = Partial<
  Record<'country' | 'region' | 'city' | 'location' | 'department', string>
>;

/** Whether a level of the selection has been chosen. */
export const isChosen = (place?: Place): boolean => Boolean(place?.id);

/** Where the member works, as the picker reports it, and how that is saved. */
export function useWorkPlace() {
  const dispatch = useAppDispatch();
  const savedLocations = useAppSelector(selectors.getUserLocations);
  const [selection, setSelection] = useState<LocationSelection>();
  return {
    selection,
    setSelection,
    /** The employer's HR system says where the member works: there is nothing to choose or to save. */
    isFixed: useAppSelector(selectors.isDataPrefilled),
    /** Answers whether the place is saved. */
    savePlace(): Promise<boolean> {
      const { location = {}, department = {}, isCorporateLocation } = selection!;
      const place = nameOf(location);
      const isSaved = savedLocations.some(
        ({ location_id }) => String(location_id) === String(place.location_id),
      );
      if (isCorporateLocation) {
        const unit = departmentOf(department);
        return dispatch(
          isSaved
            ? actions.updateUserLocationDepartment(place, unit)
            : actions.setUserLocationDepartment(place, unit, true),
        );
      }
      return dispatch(
        isSaved ? actions.updateUserLocation(place) : actions.setUserLocation(place, true),
      );
    },
  };
}
