/*
 * Holds the settings part of the store: switch lists, measurements, personal fields, preferred
 * units and the privacy notices that were put away. Each success action is mapped to a small
 * handler that builds the next state without changing the old one. Loaded answers go through
 * keepEqual first, so records that bring nothing new keep their identity. The table is wrapped in
 * withSavedForm, where toStored leaves out the fields that must not be saved.
 */
import { keepEqual } from '@/core/keepEqual';
import { withSavedForm } from '@/core/persistence';
import { change, createReducer, type Handler } from '@/core/reducerTable';
import type { Id } from '@/core/types';

import * as types from './actionTypes';
import { bioMetricsBase, personalBase } from './constants';
import type {
  BiometricEntry,
  BiometricField,
  BiometricsAnswer,
  Listed,
  PersonalField,
  PersonalSettingsAnswer,
  PrivacyNotice,
  SettingsState,
} from './types';

/**
 * The lists hold their records by id in items and their order in ids; a load replaces both
 * together. The empty unit strings are also what the loaders fall back to when an answer names no
 * unit.
 */
export const initialState: SettingsState = {
  notificationSettings: { items: {}, ids: [] },
  privacySettings: { items: {}, ids: [], userEmail: null },
  currentUserPrivacySettings: { items: {}, ids: [] },
  company_tasks: [],
  company_features: [],
  feedback_metadata: [],
  biometrics: [],
  biometricCustomComponent: undefined,
  personalSettings: [],
  userPreferredHeightUnit: '',
  userPreferredWeightUnit: '',
  userPreferredWaistCircumferenceUnit: '',
  waistInchesValue: undefined,
  isHiddenPrivacyInformationText: [],
};

/** Stores an answer in a field, with the old records wherever it brings nothing new. */
const load =
  (field: keyof SettingsState) =>
  (state: SettingsState, { data }: { data: unknown }) =>
    change(state, { [field]: keepEqual(state[field], data) });

/**
 * Makes the loader for one of the three lists. Only items and ids are taken over, so anything else
 * in an answer is dropped, except for privacySettings, which also keeps the e-mail address.
 */
const list =
  <K extends 'notificationSettings' | 'privacySettings' | 'currentUserPrivacySettings'>(field: K) =>
  (state: SettingsState, { items, ids, userEmail }: SettingsState[K] & { userEmail?: string }) => {
    const next = field === 'privacySettings' ? { items, ids, userEmail } : { items, ids };
    return change(state, { [field]: keepEqual(state[field], next) });
  };

/** Changes one record of a list. */
function withRecord(
  state: SettingsState,
  field: 'notificationSettings' | 'privacySettings' | 'currentUserPrivacySettings',
  id: Id,
  fields: object,
): SettingsState {
  // Copies each level down to the record, so other records keep their identity. An id that isn't
  // held yet gets a record of just the given fields and isn't added to ids: turning 7 on in an
  // empty list gives items {7: {value: true}} and ids [].
  const held = state[field] as Listed<object>;
  const items = { ...held.items, [id]: { ...held.items[id], ...fields } };
  return { ...state, [field]: { ...held, items } };
}

/**
 * Makes the handler for one switch; just value is overwritten, the label and the rest of the
 * record stay.
 */
const turn =
  (field: 'notificationSettings' | 'privacySettings') =>
  (state: SettingsState, { typeId, value }: { typeId: Id; value: boolean }) =>
    withRecord(state, field, typeId, { value });

/** What a field can be entered in; it opens in the unit that its row names. */
function unitsOf(unit: string, { supportedUnits }: BiometricEntry): Partial<BiometricField> {
  // Without a list of units nothing is added, and the field keeps the unit of its row.
  if (!Array.isArray(supportedUnits)) return {};
  // The row names its unit by slug, while the field shows names: a row with unit 'kg' and a
  // supported { slug: 'kg', name: 'Kilograms' } opens in 'Kilograms'. As this is spread last, a
  // slug that matches nothing leaves the unit undefined.
  return {
    supportedUnits,
    units: supportedUnits.map(({ name }) => name),
    unit: supportedUnits.find(({ slug }) => slug === unit)?.name,
  };
}

function loadBiometrics(state: SettingsState, { data }: { data: BiometricsAnswer }) {
  // An answer either wraps its entries in items or is the entries itself; the custom component is
  // read from the outer object in both cases.
  const entries = data.items ?? data;
  // The base table sets which fields exist and in what order. A row without an entry in the answer
  // gives an empty array, which flatMap drops.
  const biometrics = bioMetricsBase.flatMap((row): BiometricField[] => {
    const entry = entries[row.stateKey];
    if (!entry) return [];
    const { enabled, required, value, preferredUnit, defaultUnit } = entry;
    // These five values win over those of the row even where the entry leaves them undefined.
    const own = { enabled, required, value, preferredUnit, defaultUnit };
    return [{ ...row, ...own, ...unitsOf(row.unit, entry) }];
  });
  // All three fields are replaced together, so an answer without a custom component or a waist
  // unit clears the earlier one.
  return change(state, {
    biometrics: keepEqual(state.biometrics, biometrics),
    biometricCustomComponent: data.customComponent,
    userPreferredWaistCircumferenceUnit: entries.userPreferredWaistCircumferenceUnit?.value ?? '',
  });
}

/**
 * Works like loadBiometrics but without unit lists. The preferred units and the waist in inches
 * come in the same answer and are kept beside the fields, outside the list.
 */
function loadPersonal(state: SettingsState, { data }: { data: PersonalSettingsAnswer }) {
  const personalSettings = personalBase.flatMap((row): PersonalField[] => {
    const entry = data[row.stateKey];
    if (!entry) return [];
    const { enabled, required, value, readOnly } = entry;
    return [{ ...row, enabled, required, value, readOnly }];
  });
  return change(state, {
    personalSettings: keepEqual(state.personalSettings, personalSettings),
    userPreferredHeightUnit: data.userPreferredHeightUnit?.value ?? '',
    userPreferredWeightUnit: data.userPreferredWeightUnit?.value ?? '',
    waistInchesValue: data.waistInches?.value,
  });
}

/**
 * For the member's own privacy, value true means hidden. It is written to disabled as well,
 * because loaded records carry their state there and both must agree after a change.
 */
const hide: Handler<SettingsState> = (
  state,
  { privacyTypeId, value }: { privacyTypeId: Id; value: boolean },
) => withRecord(state, 'currentUserPrivacySettings', privacyTypeId, { value, disabled: value });

/** Measurements and the date of birth don't lie on the phone in the clear: the editors load them anyway. */
const toStored = ({
  biometrics: _biometrics,
  personalSettings: _personalSettings,
  waistInchesValue: _waist,
  ...fields
}: Partial<SettingsState>) => fields;

/**
 * Getting and saving share a handler, so a save must answer with the full set of entries: a field
 * missing from it disappears from the list. From an older saved form, migrate passes on nothing
 * but the notices put away.
 */
export const reducer = withSavedForm<SettingsState>(
  {
    toStored,
    version: 1,
    // Before, two fields held other records under names of today.
    migrate: ({ isHiddenPrivacyInformationText }) => ({ isHiddenPrivacyInformationText }),
  },
  createReducer(initialState, {
    [types.GET_NOTIFICATIONS_SETTINGS.SUCCESS]: list('notificationSettings'),
    [types.SET_NOTIFICATIONS_SETTINGS.SUCCESS]: turn('notificationSettings'),
    [types.GET_PRIVACY_SETTINGS.SUCCESS]: list('privacySettings'),
    [types.SET_PRIVACY_SETTINGS.SUCCESS]: turn('privacySettings'),
    [types.GET_CURRENT_USER_PRIVACY_SETTINGS.SUCCESS]: list('currentUserPrivacySettings'),
    [types.SET_CURRENT_USER_PRIVACY_SETTINGS.SUCCESS]: hide,
    [types.SET_FEEDBACK_METADATA.SUCCESS]: load('feedback_metadata'),
    [types.GET_COMPANY_TASKS.SUCCESS]: load('company_tasks'),
    [types.GET_COMPANY_FEATURES.SUCCESS]: load('company_features'),
    [types.GET_BIOMETRICS.SUCCESS]: loadBiometrics,
    [types.SAVE_BIOMETRICS.SUCCESS]: loadBiometrics,
    [types.GET_PERSONAL_SETTINGS.SUCCESS]: loadPersonal,
    [types.SAVE_PERSONAL_SETTINGS.SUCCESS]: loadPersonal,
    // The payload is the whole new list, not one more notice; it is copied so that the state
    // doesn't share the sender's array.
    [types.UPDATE_PRIVACY_INFORMATION_TEXT]: (state, notices: PrivacyNotice[]) =>
      change(state, { isHiddenPrivacyInformationText: [...notices] }),
  }),
);
