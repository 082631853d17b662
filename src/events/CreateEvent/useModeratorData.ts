/*
 * Keeps the moderator fields of the event form in local state and builds the handlers that change
 * them. Each change is merged into what is held and then reported through onChange, so the form
 * can count as edited.
 */
import { useState } from 'react';

import type { SelectOption } from '@/ui';

import { SELECTED_ID } from '../constants';
import type { Event, Id } from '../types';

import { moderatorDataOf, type ModeratorData } from './entries';

interface Listeners {
  onChange: () => void;
  /** The chosen places are gone, and with them what was wrong with them. */
  onLocationsDropped: () => void;
}

/** What those who look after a programme enter, and the handlers of its fields. */
export function useModeratorData(event: Partial<Event>, listeners: Listeners) {
  const [moderatorData, setData] = useState(() => moderatorDataOf(event));
  const change = (fields: Partial<ModeratorData>) => {
    setData((held) => ({ ...held, ...fields }));
    listeners.onChange();
  };
  const { associatedLocation, locations } = moderatorData;
  return {
    moderatorData,
    handlers: {
      onSelectChange:
        (field: 'type' | 'associatedLocation' | 'department') =>
        ({ id }: SelectOption) => {
          // Looks at the value held before the change: if places could be chosen until now, the
          // list is emptied in the same update as the new choice. Otherwise the spread of false
          // adds nothing and locations stays as it is.
          const isDropped = field === 'associatedLocation' && associatedLocation === SELECTED_ID;
          change({ [field]: id, ...(isDropped && { locations: [] }) });
          if (isDropped) listeners.onLocationsDropped();
        },
      onLocationsSelect: (chosen: SelectOption[]) => change({ locations: chosen }),
      onChangeText: (field: 'points' | 'cost' | 'maxParticipants') => (text: string) =>
        change({ [field]: text }),
      removeLocation: (id: Id) => () =>
        change({ locations: locations.filter((one) => one.id !== id) }),
    },
  };
}
