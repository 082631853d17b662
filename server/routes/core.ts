import { languageOf } from '../data/activities';
import { filtersFor } from '../data/filters';
import type { Platform } from '../platform';
import { requireFields } from '../http';
import { personOf } from '../shared/people';
import { isOnboardingIncomplete } from '../shared/tasks';
import type { Member, World } from '../world';

import { earnPartnersOf } from './rewards/partners';
import { addressOf, profile } from './session/records';

/** Looks after the companies that no other partner looks after. */
const HOUSE_PARTNER = 100;

/** The member as "auth/current_user" tells of them. */
export function currentUser(world: World, member: Member) {
  const partner = world.partnerOf(member);
  const program = world.companyOf(member);
  const { company, region } = profile(world, member);
  const { firstName, lastName, preferredName, language, role } = member;
  const { dateRegistered, registration, isVerified } = member;
  return {
    ...personOf(world, member),
    email: addressOf(member),
    firstNameDisplay: preferredName || firstName,
    lastNameDisplay: lastName,
    role,
    company,
    region,
    fullProgramName: program.programName,
    userIdExternal: `tvl-${member.userId}`,
    lastLogin: member.lastLogin,
    language,
    registration,
    isVerified,
    dateRegistered,
    partnerId: program.partnerId ?? HOUSE_PARTNER,
    partnerName: partner?.programName ?? null,
    partnerSubdomain: partner?.subdomain ?? '',
    customPoints: { name: 'points', unit: 'pts' },
    onboardingIncomplete: isOnboardingIncomplete(world, member) ? 1 : 0,
    firstSignIn: member.isNew ? 1 : 0,
    isFriendsAndFamilyEnabled: 1,
    enhancedPrivacyInformationEnabled: member.hasPrivacyNotices ? 1 : 0,
    isHealthSurveyEnabled: 1,
    showTour: member.hasSeenTour ? '0' : '1',
    ...earnPartnersOf(world, member),
    bonusChallenges: { enabled: 1, title: 'Bonus challenges', description: '' },
    externalAccounts: member.accounts.map(({ type }) => ({
      external_account_type: type,
      active: '1',
      linked: true,
    })),
  };
}

export function registerCore({ api, login, world }: Platform): void {
  api('GET', 'filters', ({ headers }) => filtersFor(languageOf(headers['accept-language'])));
  api('GET', 'auth/current_user', ({ member }) => currentUser(world, member));
  login('POST', 'client_logs', ({ body }) => {
    requireFields(body, 'message');
    return {};
  });
  login('GET', 'check_version', ({ query }) => {
    const { currentAppVersion } = requireFields(query, 'currentAppVersion');
    return { forceUpdate: parseInt(currentAppVersion, 10) < 1 };
  });
}
