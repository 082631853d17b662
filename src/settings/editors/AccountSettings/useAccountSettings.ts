/*
 * Supplies the account form with its state and turns one press on save into as many as three
 * requests. Names, work place and language are edited locally; `save` then runs `generalSubmit`
 * through `useSubmit`. The language goes out first, the names and place are checked next, and only
 * if both pass are they sent, side by side. What the check refuses is kept in state, from which
 * each render derives the messages. Deleting the account is a separate path that depends on the
 * typed address.
 */
import { useEffect, useState } from 'react';

import type { LocationSelection } from '@/access';

import { Alert } from '@/core/alert';
import { useSubmit } from '@/core/hooks/useSubmit';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { ScreenProps } from '@/core/navigationRef';
import { addToast, TOAST_TYPES } from '@/core/requests';
import { getCurrentUser, getToasts } from '@/core/selectors';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/core/state';
import { actions as session, selectors, type ProfileField } from '@/session';

import { getUserSettings, validateProfileDataError } from '../../actions';
import { updateProfileValue, validateProfileValues } from '../../services';
import { changedNames, useStoredNames } from '../names';
import type { UnsavedChanges } from '../UnsavedChangesWrapper';
import { isChosen, useWorkPlace } from '../useWorkPlace';
import { useWorkingCopy } from '../useWorkingCopy';

/**
 * The keys serve twice: as the properties read from a `LocationSelection` and as the keys under
 * which the form finds its errors.
 */
const LEVEL_ERRORS = {
  country: 'edit_profile_unspecified_value',
  region: 'edit_profile_unspecified_value',
  location: 'edit_profile_location_error',
  department: 'edit_profile_department_error',
} as const;
/**
 * `Object.keys` is typed as `string[]`; the cast restores the exact keys.
 */
const LEVELS = Object.keys(LEVEL_ERRORS) as (keyof typeof LEVEL_ERRORS)[];

/**
 * A department is demanded only at a corporate location. Without a selection `isCorporateLocation`
 * is undefined, so just the country, region and location are tested.
 */
const findMissing = (selection?: LocationSelection) =>
  LEVELS.filter((level) => level !== 'department' || selection?.isCorporateLocation).filter(
    (level) => !isChosen(selection?.[level]),
  );

/** The newest toast alone shows: the success of one part must not hide that another has failed. */
const tellFailure = (): AppThunk => (dispatch, getState) => {
  // With no toasts at all `newest` is undefined, and the failure is added. A danger toast already
  // in front stays as it is, so a failure isn't told twice.
  const [newest] = getToasts(getState());
  if (newest?.type !== TOAST_TYPES.DANGER) dispatch(addToast(TOAST_TYPES.DANGER, 'savingUser'));
};

/** The languages that the company offers, and the one that the member has or wants. */
function useLanguage() {
  const supported = useAppSelector(selectors.getCompanySupportedLanguages);
  const stored = useAppSelector(selectors.getCurrentUserLanguage);
  // Undefined until the member picks something in this form. Picking the stored language again
  // counts as a choice too, and is sent.
  const [chosen, choose] = useState<string>();
  // Turns a map such as `{ en: 'English' }` into `[{ id: 'en', label: 'English' }]`. While no
  // languages are known the list is empty, which hides the field.
  const options = Object.entries(supported ?? {}).map(([id, label]) => ({ id, label }));
  return {
    languages: options,
    language: options.find(({ id }) => id === (chosen ?? stored)),
    chosen,
    choose,
  };
}

/** What a save found missing or wrong. */
interface Refused {
  /**
   * Typing doesn't reset this list; the next save or a change of place does.
   */
  names: ProfileField[];
  levels: (typeof LEVELS)[number][];
}
const NOTHING: Refused = { names: [], levels: [] };

export const WithAccountSettingsBase = withLogic(function useAccountSettings({
  navigation,
  hasUnsavedChanges,
}: ScreenProps & UnsavedChanges) {
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectors.getUserInfo);
  const { email: currentEmail = '' } = useAppSelector(getCurrentUser);
  const isLoadingUser = useAppSelector(selectors.isLoadingUser);
  const isLoadingPlaces = useAppSelector(selectors.isLoadingUserLocations);
  const isUpdating = useAppSelector(selectors.isUpdatingUser);
  const isDeleting = useAppSelector(selectors.isDeletingAccount);
  const { fields, change } = useWorkingCopy(useStoredNames());
  const { selection, setSelection, isFixed, savePlace } = useWorkPlace();
  const { languages, language, chosen, choose } = useLanguage();
  // Not their messages, which are in the language of each drawing.
  const [refused, setRefused] = useState<Refused>(NOTHING);
  const [email, onEmailChange] = useState('');
  const { isSending, isSent, send } = useSubmit(() => hasUnsavedChanges(false), { navigation });

  // `void` keeps the effect from returning the promise, which React would take for a cleanup
  // function.
  useEffect(() => void dispatch(getUserSettings()), [dispatch]);

  const saveLanguageChanges = async () => {
    // Nothing chosen counts as saved, so that it doesn't fail the whole save.
    if (chosen === undefined) return true;
    const isSaved = await dispatch(session.changeLanguage(chosen));
    // The settings are fetched again whether or not the change succeeded, and the save doesn't
    // wait for them.
    void dispatch(getUserSettings());
    return isSaved;
  };
  /** Answers whether all of it is saved. A language is sent even beside names that can't be. */
  const generalSubmit = async () => {
    // Started but not yet awaited: the checks below run at once and mark the fields while the
    // request is under way.
    const languageSave = saveLanguageChanges();
    const wrong = validateProfileValues(fields);
    const names = fields.filter(({ stateKey }) => wrong[stateKey]);
    const levels = isFixed ? [] : findMissing(selection);
    setRefused({ names, levels });
    // What is said of the other parts is then in the new language.
    const isLanguageSaved = await languageSave;
    if (names.length || levels.length) {
      dispatch(validateProfileDataError());
      return false;
    }
    // A fixed place contributes `true` without a request. The two parts don't wait for each other,
    // so the names can be saved although the place fails: `[false, true]` makes the whole save
    // false and leads to `tellFailure`.
    const parts = await Promise.all([
      isFixed || savePlace(),
      dispatch(session.saveUser(changedNames(fields, user))),
    ]);
    const isSaved = isLanguageSaved && parts.every(Boolean);
    if (!isSaved) dispatch(tellFailure());
    return isSaved;
  };

  return {
    fields,
    errors: {
      ...validateProfileValues(refused.names),
      ...Object.fromEntries(refused.levels.map((level) => [level, i18n.t(LEVEL_ERRORS[level])])),
    } as Record<string, string>,
    languages,
    language,
    currentEmail,
    email,
    onEmailChange,
    isLoading: isUpdating || isDeleting,
    isSaving: isSending,
    isSaved: isSent,
    // Takes the field first and returns the handler for its text, so that an input can be given a
    // handler of its own.
    updateUserValue:
      ({ stateKey }: ProfileField) =>
      (text: string) => {
        change(stateKey, (all) => updateProfileValue(all, stateKey, text));
        hasUnsavedChanges(true);
      },
    onLanguageChange(id: string) {
      choose(id);
      hasUnsavedChanges(true);
    },
    // Clears the refused names along with the levels, so all errors vanish until the next save.
    changeLocation(place: LocationSelection) {
      setSelection(place);
      setRefused(NOTHING);
    },
    save() {
      // A press is ignored while the user or the places are loading, or while there are no fields,
      // since the check would then judge incomplete data.
      if (!isLoadingUser && !isLoadingPlaces && fields.length) send(generalSubmit);
    },
    deleteAccount() {
      // Spaces at either end are forgiven, but a difference in upper and lower case is not.
      if (email.trim() === currentEmail.trim()) void dispatch(session.deleteAccount());
      else Alert.alert?.(undefined, i18n.t('resetPasswordInvalidValue'));
      onEmailChange('');
    },
  };
});
