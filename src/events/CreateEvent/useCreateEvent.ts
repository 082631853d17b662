/*
 * Holds the state and actions of the form that makes or changes an event. The event is read from
 * the store once and turned into entries, and from then on the fields write to local state only,
 * with the moderator fields kept apart in their own hook. Submitting checks both sets together,
 * then the order of the times, and only then builds one request and sends it. The answer starts a
 * timer that closes the form and, for a new event, goes on to its details page.
 */
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';

import { actions as core, selectors as coreSelectors } from '@/core';
import { closeScreen } from '@/core/closeScreen';
import { ALERT_TIMEOUT_LONG, TOAST_TYPES } from '@/core/constants';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { navigate, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../actions';
import { ALL_ID, PRIVACY_FIELDS } from '../constants';
import * as selectors from '../selectors';
import { checkForErrors } from '../services';
import type { Event, Id } from '../types';

import { entriesOf, toRequest, type Entries } from './entries';
import { useModeratorData } from './useModeratorData';

export interface CreateEventProps extends Pick<ScreenProps, 'navigation' | 'route'> {
  /** The event to change; without one the form makes a new one. */
  id?: Id;
  isAdminCreated?: boolean;
  /** In place of a step back. */
  onClose?: () => void;
}

const NO_EVENT: Partial<Event> = {};
/**
 * React compares state by reference, so setting this same object again after a clean check causes
 * no update.
 */
const NO_ERRORS: Record<string, string> = {};

export const WithCreateEventBase = withLogic(function useCreateEvent(props: CreateEventProps) {
  const { id, navigation, route, onClose } = props;
  // Only undefined means a new event; an id of 0 or an empty string would count as editing.
  const isEditingEvent = id !== undefined;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isUserRole = useAppSelector(coreSelectors.isUserRole);
  const held = useAppSelector((state) =>
    isEditingEvent ? selectors.getEvent(state, id) : undefined,
  );
  // What changes in the event while the form is open doesn't reach it.
  const [event] = useState(held ?? NO_EVENT);
  const [entries, setEntries] = useState(() => entriesOf(event));
  const [edited, setEdited] = useState(false);
  const [errors, setErrors] = useState(NO_ERRORS);
  // Merges over the latest entries, so several calls before a render all hold. The form counts as
  // edited even if the value is the same as before, and nothing here sets that back.
  const change = (fields: Partial<Entries>) => {
    setEntries((last) => ({ ...last, ...fields }));
    setEdited(true);
  };
  // Blanks the messages and keeps their names, so a field has an error only if its text isn't
  // empty, not merely if its key is there.
  const clearErrors = (...names: string[]) =>
    setErrors((last) => ({ ...last, ...Object.fromEntries(names.map((name) => [name, ''])) }));
  const changeTimes = (fields: Partial<Entries>) => {
    change(fields);
    clearErrors('errorStartTime', 'errorEndTime');
  };
  const { moderatorData, handlers } = useModeratorData(event, {
    onChange: () => setEdited(true),
    onLocationsDropped: () => clearErrors('errorLocations'),
  });
  // Anything other than ALL_ID counts as chosen places, not just SELECTED_ID.
  const isSelectedLocations = moderatorData.associatedLocation !== ALL_ID;

  // The toast is read before the form goes; one that was closed meanwhile opens nothing.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The cleanup reads the ref when it runs, so it gets the timer set last; with none set,
  // clearTimeout does nothing.
  useEffect(() => () => clearTimeout(timer.current), []);
  const { isSending, send } = useSubmit<{ event: Event }>(
    (answer) => {
      timer.current = setTimeout(() => {
        if (typeof onClose === 'function') onClose();
        else closeScreen({ navigation, route });
        if (isEditingEvent) return;
        navigate(ROUTES.eventDetails(), { itemId: answer.event.eventId });
      }, ALERT_TIMEOUT_LONG);
    },
    { navigation },
  );

  const refuse = (message: string) => {
    const title = isEditingEvent ? 'discardEditedEventTitle' : 'discardCreatingEventTitle';
    dispatch(core.addToast(TOAST_TYPES.INFO, undefined, i18n.t(message), i18n.t(title)));
  };
  // isReady needs a change as well as a name, so it stays false for an event opened and left as it
  // was.
  return {
    i18n,
    title: i18n.t(isEditingEvent ? 'edit_event' : 'create_event'),
    buttonLabel: i18n.t(isEditingEvent ? 'save' : 'create'),
    isReady: edited && entries.name !== '',
    isEditingEvent,
    isUserRole,
    isLoading: isSending,
    entries,
    errors,
    formDataImage: entries.pictureFull || entries.picture || undefined,
    startDate: isEditingEvent ? event.eventDateTime : dayjs().toDate(),
    onChangeText: (field: 'name' | 'location' | 'description') => (text: string) =>
      change({ [field]: text }),
    // A call without arguments stores null for both, which also empties formDataImage.
    onUploadPhoto: (picture?: string, pictureFull?: string) =>
      change({ picture: picture ?? null, pictureFull: pictureFull ?? null }),
    // Works as a switch: a public event becomes private, and any other value becomes public.
    makePublic: () =>
      change({
        privacy:
          entries.privacy === PRIVACY_FIELDS.public
            ? PRIVACY_FIELDS.private
            : PRIVACY_FIELDS.public,
      }),
    // Days are counted from midnight to midnight, so the hour of the picked date has no weight.
    // From 10 May to 12 May at 18:00 is 2 days: a start at 22:00 on the 10th moves to 22:00 on the
    // 12th, and an end at 01:00 on the 11th to 01:00 on the 13th. An earlier date gives a negative
    // count and moves both back.
    changeStartDate(date: Date) {
      const startDate = dayjs(date).startOf('day');
      const days = startDate.diff(dayjs(entries.startDate).startOf('day'), 'day');
      // Both by as many days, as an event may end on a later one.
      const move = (time: Date) => dayjs(time).add(days, 'day').toDate();
      changeTimes({
        startDate: startDate.toDate(),
        startTime: move(entries.startTime),
        endTime: move(entries.endTime),
      });
    },
    changeTime: (field: 'startTime' | 'endTime') => (time: Date) => changeTimes({ [field]: time }),
    moderatorFieldsData: {
      ...moderatorData,
      ...handlers,
      errors,
      isEditing: isEditingEvent,
      isSelectedLocations,
    },
    submitData() {
      const found = checkForErrors({
        ...moderatorData,
        ...entries,
        isUserRole,
        isSelectedLocations,
      });
      // One key is enough to stop the submit, and the new messages replace the old ones as a
      // whole.
      if (Object.keys(found).length) {
        setErrors(found);
        refuse('discardCreatingEventMessage');
        return;
      }
      // Equal times pass this check: 10:00 to 10:00 goes on, 10:00 to 09:59 is refused.
      if (dayjs(entries.endTime).isBefore(entries.startTime)) {
        refuse('errorEntityTimeMessage');
        return;
      }
      setErrors(NO_ERRORS);
      // For the user role toRequest gets no moderator fields, although they are held in state.
      const data = toRequest({
        entries,
        moderatorData: isUserRole ? undefined : moderatorData,
        isEditing: isEditingEvent,
      });
      send(() =>
        dispatch(
          isEditingEvent ? actions.editEvent({ eventId: id, data }) : actions.createEvent(data),
        ),
      );
    },
  };
});
