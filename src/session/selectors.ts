/*
 * Answers questions about `state.auth`, from plain field reads up to decisions such as which ways
 * of signing in apply. The reads are layered: one function picks the slice, others pick a record
 * in it, and later ones read fields of those records. Request progress and errors come from
 * selectors that the `requestFlags` makers build out of action types. Selectors that derive new
 * lists or objects go through `createSelector`, which returns the previous result while its inputs
 * keep their references. Declaration order matters, because `createSelector` and the aliases take
 * their inputs while the module loads.
 */
import { createSelector } from '@reduxjs/toolkit';

import {
  getBuildName,
  getCurrentUser,
  getCurrentUserCompanyId,
  getPartnerSubdomain,
  isFernwise,
} from '@/core/selectors';
import { BUILDS } from '@/core/editions';
import { busy, errorOf, failed, unanswered } from '@/core/requestFlags';
import type { AppState } from '@/core/state';
import { t } from '@/i18n';
import { Platform } from '@/platform/os';

import * as types from './actionTypes';
import {
  EXTERNAL_SERVICES,
  HRIS_INTAKE_NO_EMAIL,
  LOGIN_STATUSES,
  REGISTRATION_STEPS,
} from './constants';
import { getRegistrationFields as completeRegistrationFields } from './helper';
import type { CompanyConfigurations, LocationEntry } from './types';

// Shared, so that a missing record is the same record every time.
const NOTHING = {};
/**
 * Stands in for a missing list. It feeds `getOtherEnabledExternalServices`, which would filter
 * again on each call if a fresh `[]` were made here. Its readers share the one array, so none may
 * change it.
 */
const NONE: string[] = [];

const getAuth = (state: AppState) => state.auth;

export const getGlobalSettings = (state: AppState) => getAuth(state).globalSettings;
export const getUser = (state: AppState) => getAuth(state).user;
export const getLogin = (state: AppState) => getAuth(state).login;
export const getLoginStatus = (state: AppState) => getAuth(state).loginStatus;
export const getPartner = (state: AppState) => getAuth(state).partner;
export const getCompany = (state: AppState) => getAuth(state).company;
export const getExternalAccounts = (state: AppState) => getAuth(state).externalAccounts;
export const getPrivacyPolicy = (state: AppState) => getAuth(state).privacyPolicy;
export const getTermsOfService = (state: AppState) => getAuth(state).termsOfService;
export const getDisclaimer = (state: AppState) => getAuth(state).disclaimer;
export const getCreateAccount = (state: AppState) => getAuth(state).createAccount;
export const getLocations = (state: AppState) => getAuth(state).locations;
export const getDepartments = (state: AppState) => getAuth(state).departments;
export const getRegions = (state: AppState) => getAuth(state).regions;
export const getUserLocations = (state: AppState) => getAuth(state).userLocations;
export const getLocalRegistrationStep = (state: AppState) => getAuth(state).localRegistrationStep;
export const getLocalLoginStep = (state: AppState) => getAuth(state).localLoginStep;
export const getEnteredProgramName = (state: AppState) => getAuth(state).programName;
export const getLoginQueryParams = (state: AppState) => getAuth(state).loginQueryParams;

export const getRememberMe = (state: AppState) => getUser(state).rememberMe;
export const getSsoDetails = (state: AppState) => getUser(state).sso;
export const getProfileFields = (state: AppState) => getUser(state).profileFields;
export const getUserInfo = (state: AppState) => getUser(state).otherInfo;
/**
 * Reads through `otherInfo` without a guard, so the slice must hold an object there even before a
 * profile has arrived. Only the fields inside it may be missing.
 */
export const getUserId = (state: AppState) => getUserInfo(state).userId;
export const getCurrentUserLanguage = (state: AppState) => getUserInfo(state).language;

export const getLoginRegistrationStep = (state: AppState) => getLogin(state).registrationStep;
export const getRegistrationStatus = (state: AppState) => getLogin(state).registrationStatus;
export const getSSOLoginURLNewFlow = (state: AppState) => getLogin(state).ssoLoginURL;
export const getTemporaryAuthentication = (state: AppState) =>
  getLogin(state).temporaryAuthentication;

export const getPartnerId = (state: AppState) => getPartner(state).partnerId;
/**
 * A partner may have no `sso` record. The address is then undefined, which is exactly what
 * `hasPartnerSso` compares with.
 */
export const getPartnerSsoUri = (state: AppState) => getPartner(state).sso?.uri;
export const getPartnerSsoSignUpModal = (state: AppState) =>
  getPartner(state).sso?.sso_signup_modal_content;
export const getPartnerSsoLinkingModal = (state: AppState) =>
  getPartner(state).sso?.sso_linking_account_modal_content;
export const getPartnerConfiguration = (state: AppState) => getPartner(state).configurations;

/**
 * Gives the shared empty record until a company has its configuration, so the selectors below can
 * read a setting directly and get undefined instead of throwing.
 */
export const getCompanyConfiguration = (state: AppState): CompanyConfigurations =>
  getCompany(state).configurations ?? NOTHING;
export const getCompanySsoConfiguration = (state: AppState): Record<string, unknown> =>
  getCompanyConfiguration(state).sso ?? NOTHING;
export const getRegistrationSteps = (state: AppState) => getCompany(state).registrationSteps;
export const getRegistrationFields = (state: AppState) =>
  getCompanyConfiguration(state).registrationFields;
export const isWhitelabel = (state: AppState) => getCompanyConfiguration(state).isWhitelabel;
export const HRISIntakeType = (state: AppState) => getCompanyConfiguration(state).intakeType;
export const isPin = (state: AppState) => getCompany(state).isPin;
export const getSsoLoginUrl = (state: AppState) => getCompany(state).ssoLoginUrl;
export const getCountries = (state: AppState) => getLocations(state).countries;
export const getCorporateAccountData = (state: AppState): Record<string, unknown> =>
  getAuth(state).corporateAccountLink.data ?? NOTHING;
export const getCompanySupportedLanguages = (state: AppState) =>
  getCompany(state).supportedLanguages;
export const getCompanyBrand = (state: AppState) => getCompany(state).brand;
export const getEmployeeIDStatus = (state: AppState) => getCompany(state).employeeIDStatus;
export const getEmployeeID = (state: AppState) => getCompany(state).employeeID;
export const getLocationDropDownLabels = (state: AppState): Record<string, string> =>
  getCompany(state).locationDropdownLabels ?? NOTHING;

export const isLogining = busy(types.LOGIN);
/**
 * A second name for the same function, so both names give the same answer.
 */
export const isLoggingIn = isLogining;
export const isCheckingRegistrationStatus = busy(types.CHECK_EMAIL_REGISTRATION_STATUS);
export const isLoadingProgramDetails = busy(types.GET_PROGRAM_DETAILS);
export const isProgramDetailsUnanswered = unanswered(types.GET_PROGRAM_DETAILS);
export const isLoadingCompany = busy(types.GET_COMPANY_CONFIGURATION);
export const isCheckingSamlStatus = busy(types.CHECK_SAML_STATUS);
export const isLoadingEmailProgramName = busy(types.GET_EMAIL_PROGRAM_NAME);
/**
 * One flag stands for two action types, so it cannot tell a caller which of the two agreements is
 * concerned.
 */
export const isLoadingLegals = busy(types.GET_PRIVACY_POLICY, types.GET_TERMS_OF_SERVICE);
export const isLoadingDisclaimer = busy(types.GET_DISCLAIMER);
export const isCreatingAccount = busy(types.CREATE_ACCOUNT);
/**
 * Unlinking a corporate account counts here, beside deletion, while linking one counts under
 * `isLinkingAccount`. A screen that offers both has to watch both flags.
 */
export const isDeletingAccount = busy(types.DELETE_ACCOUNT, types.UNLINK_CORPORATE_ACCOUNT);
export const isLinkingAccount = busy(
  types.LINK_EXTERNAL_ACCOUNT,
  types.UNLINK_EXTERNAL_ACCOUNT,
  types.LINK_CORPORATE_ACCOUNT,
);
export const isLoadingLocations = busy(types.GET_LOCATIONS);
export const isLoadingDepartments = busy(types.GET_DEPARTMENTS);
export const isLoadingRegions = busy(types.GET_REGIONS);
export const isDepartmentsUnanswered = unanswered(types.GET_DEPARTMENTS);
export const isRegionsUnanswered = unanswered(types.GET_REGIONS);
export const isLoadingUserLocations = busy(types.GET_USER_LOCATIONS);
export const isLoadingUser = busy(types.GET_USER);
export const isLoadingCurrentUser = isLoadingUser;
export const hasUserFailed = failed(types.GET_USER);
export const isSettingLocation = busy(types.SET_USER_LOCATIONS);
export const isUpdatingUser = busy(types.UPDATE_USER);
export const isSavingUser = busy(types.SAVE_USER);
export const isCheckingVerification = busy(types.VERIFY_EMAIL);
export const isResetingPassword = busy(types.RESET_PASSWORD);
export const isSigningOut = busy(types.SIGNOUT);
export const isChangingPassword = busy(types.CHANGE_PASSWORD);
export const isCheckingEmployeeID = busy(types.CHECK_EMPLOYEE_ID);

export const getLoginError = errorOf(types.LOGIN);
export const getCompanyError = errorOf(types.GET_COMPANY_CONFIGURATION);
export const getCheckSamlStatusError = errorOf(types.CHECK_SAML_STATUS);
export const getEmailProgramNameError = errorOf(types.GET_EMAIL_PROGRAM_NAME);
export const getCreateAccountError = errorOf(types.CREATE_ACCOUNT);
export const getResetPasswordError = errorOf(types.RESET_PASSWORD);
export const getChangePasswordError = errorOf(types.CHANGE_PASSWORD);

/** The edition's welcome slides; editions without their own show the maker's. */
export const getSlides = (state: AppState) =>
  getAuth(state).slides[getBuildName(state)] ?? getAuth(state).slides[BUILDS.tavlin]!;
/**
 * This is not the opposite of `isLoggedOut`. The status is an empty string while a session is
 * starting or a registration is unfinished, and then both answer false.
 */
export const isLoggedIn = (state: AppState) => getLoginStatus(state) === LOGIN_STATUSES.loggedIn;
export const isLoggedOut = (state: AppState) => getLoginStatus(state) === LOGIN_STATUSES.loggedOut;

/**
 * The name may lie on the company itself or under its `data`. `||` lets an empty string on the
 * company fall through to the second place, which `??` would not do.
 */
export const getCompanyProgramName = (state: AppState) =>
  getCompany(state).programName || getCompany(state).data?.programName || '';
export const getCompanySubdmain = (state: AppState) =>
  getCompany(state).subdomain || getCompany(state).data?.subdomain || '';
/**
 * The loaded company comes first, then the names kept with the login. `getCompanyProgramName`
 * answers an empty string when it knows none, so the `||` is needed to reach the others. With no
 * company name, an empty `fullProgramName` and a `programName` of "north", the result is "north".
 */
export function getProgramName(state: AppState): string | undefined {
  const { fullProgramName, programName } = getUser(state).login_info;
  return getCompanyProgramName(state) || fullProgramName || programName;
}
/**
 * Looks only at the full name kept with the login and ignores the loaded company, unlike
 * `getProgramName`. Without that name it shows the translated name of the app.
 */
export const getProgramNameOrAppName = (state: AppState) =>
  getUser(state).login_info.fullProgramName || t('appname');
/** The programme that the signed-out screens are about: the edition's own, else the one entered. */
export const getProgram = (state: AppState) =>
  getPartnerSubdomain(state) || getEnteredProgramName(state);

/**
 * An id of 0 counts as no company, just as a missing one does.
 */
export const hasCompany = (state: AppState) => Boolean(getCompany(state).companyId);
/**
 * The mark is the number 1 and the comparison is strict, so `true` or "1" would not count.
 */
export const isRetail = (state: AppState) => getCompany(state).retail === 1;
/**
 * Asks about the member, by the lack of a company id, where `isRetail` asks about the loaded
 * company record. The two have different sources and can differ, for instance before the company
 * has loaded.
 */
export const isRetailUser = (state: AppState) => !getCurrentUserCompanyId(state);
export const isPartnerDomain = (state: AppState) =>
  getCompany(state).multiCompanyPartner !== undefined;

/**
 * Makes a selector for one registration step. The comparison with `true` turns the undefined of a
 * company without a list of steps into false.
 */
const hasStep = (step: string) => (state: AppState) =>
  getRegistrationSteps(state)?.includes(step) === true;
export const hasDisclaimer = hasStep(REGISTRATION_STEPS.disclaimer);
export const hasLocation = hasStep(REGISTRATION_STEPS.location);

export const hasCompanySso = (state: AppState) => getCompany(state).sso?.uri !== undefined;
export const hasSsoLoginUrl = (state: AppState) => Boolean(getSsoLoginUrl(state));
export const isSamlEnabled = hasSsoLoginUrl;
export const hasPartnerSso = (state: AppState) => getPartnerSsoUri(state) !== undefined;
export const hasPartnerSsoSignUpModal = (state: AppState) =>
  getPartnerSsoSignUpModal(state) !== undefined;
export const hasPartnerSsoLinkingModal = (state: AppState) =>
  getPartnerSsoLinkingModal(state) !== undefined;

/** The outside services by which members of the programme can sign in. */
export const getEnabledExternalServices = (state: AppState) =>
  getPartnerConfiguration(state)?.externalAccountsIntegration ?? NONE;

/**
 * The services that `getOtherEnabledExternalServices` leaves out. With Google and one unlisted
 * service enabled, only the unlisted one remains.
 */
const SOCIAL: string[] = [
  EXTERNAL_SERVICES.facebook,
  EXTERNAL_SERVICES.google,
  EXTERNAL_SERVICES.apple,
];
export const getOtherEnabledExternalServices = createSelector(
  getEnabledExternalServices,
  (services) => services.filter((name) => !SOCIAL.includes(name)),
);
export const isEnabledExternalServices = (state: AppState) =>
  getEnabledExternalServices(state).length > 0;
/** Whether the member's own programme offers services to link: a partner's, else the company's. */
export const hasAccountsToLink = (state: AppState) => {
  // The member's own record decides whose list counts, and the other list is not a fallback. A
  // partner's member gets false when the partner offers nothing, even if the company has services.
  const isPartners = Boolean(getCurrentUser(state).partnerSubdomain);
  const configurations = isPartners
    ? getPartnerConfiguration(state)
    : getCompanyConfiguration(state);
  // A missing configuration, a missing list and an empty list all come out as false.
  return Boolean(configurations?.externalAccountsIntegration?.length);
};
/**
 * Asks for a SAML address and an empty list of outside services. The `sso` records of company and
 * partner play no part in it.
 */
export const isOnlySamlEnabled = (state: AppState) =>
  isSamlEnabled(state) && !isEnabledExternalServices(state);
export const isFacebookEnabled = (state: AppState) =>
  getEnabledExternalServices(state).includes(EXTERNAL_SERVICES.facebook);
export const isGoogleEnabled = (state: AppState) =>
  getEnabledExternalServices(state).includes(EXTERNAL_SERVICES.google);
/** Phones have Apple's sign-in since iOS 13. */
export const isAppleEnabled = (state: AppState) =>
  getEnabledExternalServices(state).includes(EXTERNAL_SERVICES.apple) &&
  Platform.OS === 'ios' &&
  parseInt(Platform.version, 10) >= 13;
/**
 * One of the three ways is enough for a true answer, and Apple's sign-in is not among them.
 */
export const isMultipleSignIn = (state: AppState) =>
  hasCompanySso(state) || isFacebookEnabled(state) || isGoogleEnabled(state);

/**
 * Both marks are needed, and they differ in type: `active` is the string "1" and `linked` is a
 * boolean. An account with `active` "1" and `linked` false is dropped.
 */
export const getEnabledExternalAccounts = createSelector(getExternalAccounts, (accounts) =>
  accounts.filter(({ active, linked }) => active === '1' && linked === true),
);
export const getEnabledExternalAccountNames = createSelector(
  getEnabledExternalAccounts,
  (accounts) => accounts.map(({ external_account_type }) => external_account_type),
);
/**
 * True for exactly one account, so it also answers false when none is left.
 */
export const isLastEnabledExternalAccount = (state: AppState) =>
  getEnabledExternalAccounts(state).length === 1;

/**
 * Tells by the number of keys, so an empty record means no. The record itself must exist, because
 * `Object.keys` throws on undefined.
 */
export const isSso = (state: AppState) => Object.keys(getSsoDetails(state)).length > 0;
/**
 * The three results reach the helper as positional arguments, so their order here must match its
 * parameters. It runs again only when one of them changes.
 */
export const getEnabledRegistrationFields = createSelector(
  [getRegistrationFields, getBuildName, isFernwise],
  completeRegistrationFields,
);
/** The employer's HR system supplies the member's data. */
export const isEnabledHRIS = (state: AppState) =>
  getCompanyConfiguration(state).isHRISEnabled === true;
export const isNoEmailHRIS = (state: AppState) => HRISIntakeType(state) === HRIS_INTAKE_NO_EMAIL;
export const isQMZKSSOEnabled = (state: AppState) =>
  getCompanyConfiguration(state).isQMZKSSOEnabled === true;
/**
 * Compares with the full English name, so a profile that says "US" does not match.
 */
export const isUserFromTheUS = (state: AppState) => getUserInfo(state).country === 'United States';

/**
 * The spread comes first, so an id that the entry already has is replaced by its name. Entries of
 * one list therefore need distinct names if their ids are to tell them apart.
 */
const named = <T extends { name: string }>(entry: T) => ({
  ...entry,
  id: entry.name,
  label: entry.name,
});
/**
 * A missing list stays undefined and does not become an empty one, so a city without locations is
 * still recognisable.
 */
const asOptions = (locations?: LocationEntry[]) =>
  locations?.map((entry) => ({ ...entry, id: entry.location_id, label: entry.location_name }));

/** The tree of locations as options; a region has cities, locations of its own, or both. */
export const getCountriesForSelect = createSelector(getCountries, (countries = []) =>
  countries.map((country) => ({
    ...named(country),
    regions: (country.regions ?? []).map(({ cities, locations, ...region }) => ({
      ...named(region),
      ...(cities && {
        cities: cities.map((city) => ({ ...named(city), locations: asOptions(city.locations) })),
      }),
      ...(locations && { locations: asOptions(locations) }),
    })),
  })),
);
/**
 * Has no default for a missing list, unlike the selectors over countries, so the slice must hold
 * an array from the start.
 */
export const getDepartmentsForSelect = createSelector(getDepartments, (departments) =>
  departments.map((entry) => ({
    ...entry,
    id: entry.department_id,
    label: entry.department_name,
  })),
);
/**
 * Adds a label and leaves the region's own id in place, where `named` would overwrite it with the
 * name.
 */
export const getRegionsForSelect = createSelector(getRegions, (regions) =>
  regions.map((region) => ({ ...region, label: region.name })),
);
/** Every location that belongs to a city. */
export const getAssociatedLocations = createSelector(getCountries, (countries = []) =>
  countries
    .flatMap(({ regions }) => regions ?? [])
    .flatMap(({ cities }) => cities ?? [])
    .flatMap(({ locations }) => locations ?? []),
);

/** What the profile says of the member's work place; an id of 0 marks what it lacks. */
export const getPresetLocationInfo = createSelector(
  getUserInfo,
  ({ country, department, location, city, region, company }) => {
    // A missing or null entry gives id 0 and an empty label. An entry with id 7 and the name
    // "Sales" gives 7 and "Sales", and one with a name but no id still gets 0.
    const preset = (entry?: { id?: number | string; name?: string } | null) => ({
      id: entry?.id ?? 0,
      label: entry?.name ?? '',
    });
    // The profile holds the country as a bare name without an id. Null therefore means known but
    // without an id, and it passes the `id !== 0` test in `isDataPrefilled`. "Canada" gives null,
    // while a missing or empty country gives 0.
    return {
      country: { id: country ? null : 0, label: country || '' },
      department: preset(department),
      location: preset(location),
      city: preset(city),
      region: preset(region),
      company: preset(company),
    };
  },
);
/**
 * All six entries have to be filled: a profile that lacks only the region has one id of 0 and
 * fails. A key added to the preset record becomes a further condition here without any change to
 * this line.
 */
export const isDataPrefilled = (state: AppState) =>
  isEnabledHRIS(state) && Object.values(getPresetLocationInfo(state)).every(({ id }) => id !== 0);
/**
 * The two sources are not mixed. If one part of the profile is missing, the whole answer comes
 * from `currentLocation`, including the parts that the profile does have.
 */
export const getCurrentLocation = (state: AppState) =>
  isDataPrefilled(state) ? getPresetLocationInfo(state) : getAuth(state).currentLocation;
