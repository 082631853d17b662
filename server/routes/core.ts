import type { Platform } from '../platform';
import { requireFields } from '../http';
import type { Member, World } from '../world';

const filter = (filterId: number, filterType: string, name: string, more: object = {}) => ({
  filterId: String(filterId),
  filterType,
  name,
  isDefault: 0,
  ...more,
});

const FILTERS = [
  filter(1, 'time_periods', 'This week', { isDefault: 1, referenceName: 'week' }),
  filter(2, 'time_periods', 'This month', { referenceName: 'month' }),
  filter(4, 'time_periods', 'Last four months', { referenceName: 'four_months' }),
  filter(5, 'time_periods', 'Challenge duration', { referenceName: 'challenge-start' }),
  filter(10, 'stream_items', 'Everyone', { isDefault: 1, referenceName: 'all' }),
  filter(11, 'stream_items', 'Friends', { referenceName: 'friends' }),
  filter(20, 'share_with', 'Everyone', { isDefault: 1, referenceName: 'everyone' }),
  filter(21, 'share_with', 'Only me', { referenceName: 'me' }),
  filter(30, 'leaderboard', 'Company', { isDefault: 1, referenceName: 'company' }),
  filter(40, 'activities', 'All activities', { isDefault: 1, subFilters: [] }),
];

/** The member as "auth/current_user" tells of them. */
export function currentUser(world: World, member: Member) {
  const company = world.companyOf(member);
  const { userId, email, firstName, lastName, preferredName, language, role } = member;
  const { dateRegistered, registration, isVerified } = member;
  return {
    userId,
    email,
    firstName,
    lastName,
    preferredName,
    firstNameDisplay: preferredName || firstName,
    lastNameDisplay: lastName,
    displayName: `${preferredName || firstName} ${lastName}`,
    avatarURL: '',
    role,
    language,
    registration,
    isVerified,
    dateRegistered,
    companyId: company.companyId,
    companyName: company.programName,
    partnerId: null,
    partnerName: null,
    partnerSubdomain: '',
    customPoints: { name: 'points', unit: 'pts' },
    onboardingIncomplete: 0,
    firstSignIn: 0,
    isFriendsAndFamilyEnabled: 1,
    enhancedPrivacyInformationEnabled: 0,
    isHealthSurveyEnabled: 1,
    showTour: 0,
    externalAccounts: [],
    department: 'People & Culture',
  };
}

export function registerCore({ api, login, world }: Platform): void {
  api('GET', 'filters', () => FILTERS);
  api('GET', 'auth/current_user', ({ member }) => currentUser(world, member));
  api('POST', 'stream_items/preview', ({ body }) => {
    const { text } = requireFields(body, 'text');
    const url = /https?:\/\/\S+/.exec(text)?.[0];
    return url ? { url, title: new URL(url).hostname, description: '', image: '' } : null;
  });
  login('POST', 'client_logs', ({ body }) => {
    requireFields(body, 'message');
    return {};
  });
  login('GET', 'check_version', ({ query }) => {
    const { currentAppVersion } = requireFields(query, 'currentAppVersion');
    return { forceUpdate: parseInt(currentAppVersion, 10) < 1 };
  });
}
