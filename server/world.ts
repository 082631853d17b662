import { createHmac, randomUUID } from 'node:crypto';

import { ACCOUNTS, INVITED } from './data/accounts';
import { createCompanies, type CompanyRecord } from './data/companies';
import { asAddress, nameOf } from './data/people';
import { departmentsAt, listPlaces, placesOf } from './data/places';
import { notFound, Refusal } from './http';

/** An account of a sign-on service by which a member signs in. */
export interface LinkedAccount {
  type: string;
  email: string;
}

export interface Member {
  userId: number;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  preferredName: string;
  companyId: number | null;
  partnerId: number | null;
  language: string;
  role: string;
  /** The unfinished registration step, "" when there is none. */
  registration: string;
  isVerified: boolean;
  isLocked: boolean;
  isPasswordExpired: boolean;
  /** Until their first sign-in has ended. */
  isNew: boolean;
  /** They have finished the product tour. */
  hasSeenTour: boolean;
  hasPortrait: boolean;
  /** The app tells this member, where it matters, what others see of them. */
  hasPrivacyNotices: boolean;
  /** Their e-mail address is none of theirs: it only names the account here. */
  hasNoEmail: boolean;
  /** The name of a picture that they sent themselves; it stands for the drawn one. */
  picture: string;
  accounts: LinkedAccount[];
  /** The work places that the member has chosen; the last one is the current. */
  locationIds: number[];
  departmentId: number | null;
  employeeId: string;
  /** Sessions that began before this moment have ended, in milliseconds. */
  signedOutAt: number;
  /** Unix seconds. */
  dateRegistered: number;
  /** When they last signed in, likewise. */
  lastLogin?: number;
  [field: string]: unknown;
}

export interface Mail {
  to: string;
  subject: string;
  text: string;
  /** Pages of the platform, or links that open the app. */
  links: { label: string; url: string }[];
  sentAt: string;
}

export interface Session {
  member: Member;
  expiresAt: number;
}

const DAY = 86400;
// Long enough for tests that turn the clock back while a phone is signed in.
const SESSION_LENGTH = 400 * DAY * 1000;
const COMPANY_SIZE = 200;
// The demo data's tokens outlive a restart of the platform, so that a preview stays signed in.
const TOKEN_KEY = 'local-preview-tokens';
const DIRECTORY_HASH_KEY = process.env.EXPO_PUBLIC_DIRECTORY_HASH_KEY || 'kelmor';

const sign = (text: string) =>
  createHmac('sha256', TOKEN_KEY).update(text).digest('hex').slice(0, 24);

const hashOf = (email: string) =>
  createHmac('sha256', DIRECTORY_HASH_KEY)
    .update(email.replace('+', '%2B').trim().toLowerCase())
    .digest('hex');

/** Everything that the local platform knows; features keep their records in `store`. */
export class World {
  readonly companies: CompanyRecord[] = createCompanies();
  readonly members: Member[] = [];
  /** Who has deleted their account; what they took part in keeps a place without a name. */
  private readonly gone = new Map<string, Member>();
  /** Addresses that a programme knows and that have no account yet. */
  readonly invited = [...INVITED];
  readonly mails: Mail[] = [];
  /** Host and port under which clients reach the platform. */
  domain = 'localhost:4010';
  /** Where the preview is served, once it has called. */
  appOrigin = '';
  /** The demo data's last person; whoever comes later begins without a past. */
  readonly lastDemoId: number;
  private lastUserId = 0;
  private lastId = 5000;
  private readonly ended = new Set<string>();
  private readonly stores = new Map<string, unknown>();

  constructor() {
    for (let index = 0; index < COMPANY_SIZE; index += 1) this.addPerson(index);
    Object.assign(this.members[0]!, { email: 'demo@northwind.example', hasPrivacyNotices: true });
    ACCOUNTS.forEach((account) => this.addMember(account));
    this.lastDemoId = this.lastUserId;
  }

  private addPerson(index: number): void {
    const { firstName, lastName } = nameOf(index);
    const email = `${asAddress(firstName)}.${asAddress(lastName)}${index || ''}@northwind.example`;
    const dateRegistered = Math.floor(Date.now() / 1000) - (400 - index) * DAY;
    // One in four has no picture, as in any company.
    this.addMember({ firstName, lastName, email, dateRegistered, hasPortrait: index % 4 !== 3 });
  }

  addMember(fields: Partial<Member> = {}): Member {
    const userId = (this.lastUserId += 1);
    const { firstName, lastName } = nameOf(userId * 3);
    const member: Member = {
      userId,
      email: `member${userId}-${randomUUID().slice(0, 8)}@northwind.example`,
      password: 'walkwell',
      firstName,
      lastName,
      preferredName: '',
      companyId: 1,
      partnerId: null,
      language: 'en_CA',
      role: 'user',
      registration: '',
      isVerified: true,
      isLocked: false,
      isPasswordExpired: false,
      isNew: false,
      hasSeenTour: false,
      hasPortrait: false,
      hasPrivacyNotices: false,
      hasNoEmail: false,
      picture: '',
      accounts: [],
      locationIds: [],
      departmentId: null,
      employeeId: '',
      signedOutAt: 0,
      dateRegistered: Math.floor(Date.now() / 1000) - 40 * DAY,
      ...fields,
    };
    if (!member.registration && !fields.locationIds) this.settle(member);
    this.members.push(member);
    return member;
  }

  /** Gives a member who has finished their registration a place to work at. */
  private settle(member: Member): void {
    const { userId, companyId } = member;
    const places = listPlaces(placesOf(this.companyOf(member)));
    const { location_id: locationId } = places[userId % places.length]!;
    member.locationIds = [locationId];
    if (companyId) {
      const departments = departmentsAt(companyId, locationId);
      member.departmentId = departments[userId % departments.length]!.department_id;
    }
  }

  removeMember(member: Member): void {
    const index = this.members.findIndex(({ userId }) => userId === member.userId);
    if (index >= 0) this.members.splice(index, 1);
    const nobody = { email: '', firstName: '', lastName: '', preferredName: '', picture: '' };
    this.gone.set(String(member.userId), { ...member, ...nobody, hasPortrait: false });
  }

  hasLeft(userId: unknown): boolean {
    return this.gone.has(String(userId));
  }

  /** A feature's own records, made when they are first asked for. */
  store<T>(name: string, create: () => T): T {
    if (!this.stores.has(name)) this.stores.set(name, create());
    return this.stores.get(name) as T;
  }

  /** An id for a new record; no two records share one, whatever they are. */
  nextId(): number {
    return (this.lastId += 1);
  }

  memberOf(userId: unknown): Member {
    const member = this.members.find((one) => String(one.userId) === String(userId));
    const found = member ?? this.gone.get(String(userId));
    if (!found) throw notFound('user');
    return found;
  }

  findMember(email: string): Member | undefined {
    const wanted = email.trim().toLowerCase();
    return this.members.find((member) => member.email.toLowerCase() === wanted);
  }

  /** The member's company, or their partner programme when they have none. */
  companyOf({ companyId, partnerId }: Pick<Member, 'companyId' | 'partnerId'>): CompanyRecord {
    const found = companyId
      ? this.companies.find((company) => company.companyId === companyId)
      : this.findPartner(partnerId);
    if (!found) throw new Refusal(404, 'resource_not_found', '', 'company');
    return found;
  }

  /** The partner programme that the member belongs to, through a company or directly. */
  partnerOf(member: Member): CompanyRecord | undefined {
    const { partnerId } = this.companyOf(member);
    return partnerId ? this.findPartner(partnerId) : undefined;
  }

  private findPartner(id: number | null): CompanyRecord | undefined {
    return this.companies.find(({ companyId, partnerId }) => !companyId && partnerId === id);
  }

  findProgram(name: string): CompanyRecord | undefined {
    const wanted = name.trim().toLowerCase();
    return this.companies.find(
      ({ subdomain, programName }) => subdomain === wanted || programName.toLowerCase() === wanted,
    );
  }

  /** A record as clients get it, with this platform's address in it. */
  present<T>(record: T): T {
    return JSON.parse(JSON.stringify(record).replaceAll('{domain}', this.domain)) as T;
  }

  /** Whether the directory files somebody under this keyed hash. */
  isFiled(hash: string): boolean {
    const isHis = ({ email }: { email: string }) => hashOf(email) === hash;
    // A social sign-in is looked up without an address.
    return isHis({ email: '' }) || this.members.some(isHis) || this.invited.some(isHis);
  }

  startSession(member: Member): { token: string; expirationDateTime: string } {
    member.lastLogin = Math.floor(Date.now() / 1000);
    const expiresAt = Math.max(Date.now(), member.signedOutAt + 1) + SESSION_LENGTH;
    const text = `${member.userId}.${expiresAt}.${randomUUID().slice(0, 8)}`;
    return {
      token: `${text}.${sign(text)}`,
      expirationDateTime: new Date(expiresAt).toISOString(),
    };
  }

  endSession(token: string): void {
    this.ended.add(token);
  }

  /** Ends the member's sessions on every phone. */
  endSessionsOf(member: Member): void {
    member.signedOutAt = Date.now();
  }

  findSession(token: string): Session | undefined {
    const cut = token.lastIndexOf('.');
    const text = token.slice(0, cut);
    if (cut < 0 || sign(text) !== token.slice(cut + 1) || this.ended.has(token)) return undefined;
    const [userId, expiresAt] = text.split('.').map(Number);
    const member = this.members.find((one) => one.userId === userId);
    if (!member || expiresAt! < Date.now()) return undefined;
    return expiresAt! - SESSION_LENGTH > member.signedOutAt
      ? { member, expiresAt: expiresAt! }
      : undefined;
  }

  sendMail(mail: Omit<Mail, 'sentAt'>): void {
    this.mails.unshift({ ...mail, sentAt: new Date().toISOString() });
  }
}
