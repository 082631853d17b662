import { randomUUID } from 'node:crypto';

import type { RefusalText } from '../../data/refusals';
import { notFound, Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import { meetInviters } from '../../shared/friends';
import { personalOf } from '../../shared/personal';
import type { Member, World } from '../../world';

import { identityOf, isConfirmed, loginInfo, profile } from './records';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const LEAST_PASSWORD = 8;

// Links of these programmes' mails open their own editions of the app.
const WEB_DOMAINS: Record<string, string> = {
  fernwise: 'trelwick.example',
  trelwick: 'trelwick.example',
  qmzk: 'quarn.example',
};

/** An address on the programme's own site, which phones hand to the app. */
export function appLink(world: World, member: Member, path: string): string {
  const { subdomain } = world.companyOf(member);
  return `https://${subdomain}.${WEB_DOMAINS[subdomain] ?? 'tavlinlabs.example'}/${path}`;
}

export function sendVerificationMail(world: World, member: Member): void {
  const code = randomUUID();
  member.verificationCode = code;
  const url = appLink(world, member, `auth/confirm_user/${member.userId}/${code}`);
  world.sendMail({
    to: member.email,
    subject: 'Verify your email',
    text: `Welcome, ${member.firstName}. One press, and your account is ready.`,
    links: [{ label: 'Verify my email', url }],
  });
}

/** The address that a form asks about; the app has words for each way in which it can be wrong. */
function requireAddress(body: unknown): string {
  const { email } = (body ?? {}) as { email?: string };
  if (!email) throw new Refusal(400, 'missing_field', '', 'missing field: email');
  if (!EMAIL.test(email)) throw new Refusal(400, 'invalid_parameter_value', '', 'email');
  return email;
}

type Fields = Record<string, unknown>;

/** Refuses a field by its name, so that the form can show the reason beside it. */
function checkFields(world: World, fields: Fields): void {
  const refuse = (name: string, text: RefusalText) => {
    throw new Refusal(400, name, text);
  };
  const {
    email = '',
    password = '',
    ssotype,
    policyAgree,
    retail,
  } = fields as Record<string, string>;
  const known = world.findMember(email);
  if (!EMAIL.test(email)) refuse('email', 'Enter a valid email address.');
  if (known && known.registration !== 'register') {
    refuse(retail ? 'bpid_exists' : 'email', 'This email address already has an account.');
  }
  if (!ssotype && Number(policyAgree) !== 1) refuse('policyAgree', 'Please agree first.');
  if (fields.validateOnly) return;
  for (const name of ['firstName', 'lastName']) if (!fields[name]) refuse(name, 'Required');
  if (!ssotype && password.length < LEAST_PASSWORD) {
    refuse('password', `Choose at least ${LEAST_PASSWORD} characters.`);
  }
  // The partner's service is for adults.
  if (ssotype === 'MyTrelwick' && email.startsWith('junior.')) {
    refuse('invalid_date_value', 'You have to be 18 or older.');
  }
}

function createMember(world: World, fields: Fields): Member {
  const { email, firstName, lastName, password, ssotype, token, language } = fields as Record<
    string,
    string
  >;
  const ids = {
    companyId: Number(fields.company_id) || null,
    partnerId: Number(fields.partner_id) || null,
  };
  const program = world.companyOf(ids);
  const details: Partial<Member> = {
    email,
    firstName,
    lastName,
    password,
    language,
    companyId: program.companyId,
    partnerId: program.partnerId,
    employeeId: String(fields.employeeId ?? ''),
    registration: 'location',
    // A sign-on service has checked the address.
    isVerified: Boolean(ssotype),
    isNew: true,
    accounts: ssotype ? [identityOf(ssotype, token!)] : [],
    dateRegistered: Math.floor(Date.now() / 1000),
  };
  const index = world.invited.findIndex((one) => one.email === email!.toLowerCase());
  if (index >= 0) world.invited.splice(index, 1);
  const begun = world.findMember(email!);
  const member = begun ? Object.assign(begun, details) : world.addMember(details);
  // Nobody has asked them yet.
  const untold = { dateOfBirth: null, heightInches: null, weightLbs: null };
  Object.assign(personalOf(world, member), untold);
  meetInviters(world, member);
  return member;
}

/** From an address to an account: creation, proof of the address, a forgotten password. */
export function registerRegistration({ api, login, world }: Platform): void {
  api('POST', 'users/validate_registration_fields', ({ body }) => {
    checkFields(world, body as Fields);
    return {};
  });
  login('POST', 'users', ({ body }) => {
    checkFields(world, body as Fields);
    const member = createMember(world, body as Fields);
    return { ...profile(world, member), token: world.startSession(member).token };
  });
  api('PUT', 'users/registration_done', ({ member }) => {
    Object.assign(member, { registration: '', isNew: false });
    return {};
  });

  const findVerifying = (body: unknown): Member => {
    const { user_id, awaiting_verification } = requireFields(
      body,
      'user_id',
      'awaiting_verification',
    );
    const member = world.members.find(({ userId }) => String(userId) === user_id);
    if (!member || member.verificationCode !== awaiting_verification) {
      throw new Refusal(400, 'invalid_verification', 'This link is no longer valid.');
    }
    return member;
  };
  login('POST', 'auth/login/verify', ({ body }) => {
    const member = findVerifying(body);
    return { ...loginInfo(world, member), email: member.email };
  });
  login('POST', 'auth/verify', ({ body }) => {
    Object.assign(findVerifying(body), { isVerified: true, verificationCode: undefined });
    return {};
  });
  api('GET', 'auth/verified', ({ member }) => ({ verified: isConfirmed(world, member) }));

  login('POST', 'tenants/email_program_name', ({ body }) => {
    const email = requireAddress(body);
    const member = world.findMember(email);
    const invited = world.invited.find((one) => one.email === email.toLowerCase());
    if (!member && !invited) throw notFound('email');
    const company = world.companyOf(member ?? { companyId: invited!.companyId, partnerId: null });
    world.sendMail({
      to: email,
      subject: 'Your program name',
      text: `Your program name is: ${company.subdomain}`,
      links: [],
    });
    return {};
  });

  login('POST', 'users/password/reset', ({ body }) => {
    const member = world.findMember(requireAddress(body));
    if (!member) throw notFound('email');
    const code = randomUUID();
    member.passwordCode = code;
    world.sendMail({
      to: member.email,
      subject: 'Reset your password',
      text: `Hello ${member.firstName}, choose a new password and sign in with it.`,
      links: [
        {
          label: 'Choose a new password',
          url: `http://${world.domain}/outside/new-password/${code}`,
        },
      ],
    });
    return {};
  });
}
