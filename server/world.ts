import { createHmac, randomUUID } from 'node:crypto';

import { createCompanies, type CompanyRecord } from './data/companies';
import { asAddress, nameOf } from './data/people';
import { Refusal } from './http';

export interface Member {
  userId: number;
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  preferredName: string;
  companyId: number | null;
  language: string;
  role: string;
  /** The unfinished registration step, "" when there is none. */
  registration: string;
  isVerified: boolean;
  isLocked: boolean;
  /** Unix seconds. */
  dateRegistered: number;
  [field: string]: unknown;
}

export interface Mail {
  to: string;
  subject: string;
  text: string;
  links: { label: string; url: string }[];
  sentAt: string;
}

export interface Session {
  member: Member;
  expiresAt: number;
}

const DAY = 86400;
const SESSION_DAYS = 30;
const COMPANY_SIZE = 200;
// The demo data's tokens outlive a restart of the platform, so that a preview stays signed in.
const TOKEN_KEY = 'local-preview-tokens';
const DIRECTORY_HASH_KEY = process.env.EXPO_PUBLIC_DIRECTORY_HASH_KEY || 'kelmor';

const sign = (text: string) =>
  createHmac('sha256', TOKEN_KEY).update(text).digest('hex').slice(0, 24);

/** Everything that the local platform knows; features keep their records in `store`. */
export class World {
  readonly companies: CompanyRecord[] = createCompanies();
  readonly members: Member[] = [];
  readonly mails: Mail[] = [];
  private readonly ended = new Set<string>();
  private readonly stores = new Map<string, unknown>();

  constructor() {
    for (let index = 0; index < COMPANY_SIZE; index += 1) this.addPerson(index);
    Object.assign(this.members[0]!, { email: 'demo@northwind.example' });
    this.addMember({ email: 'locked@northwind.example', isLocked: true });
  }

  private addPerson(index: number): void {
    const { firstName, lastName } = nameOf(index);
    const email = `${asAddress(firstName)}.${asAddress(lastName)}${index || ''}@northwind.example`;
    const dateRegistered = Math.floor(Date.now() / 1000) - (400 - index) * DAY;
    this.addMember({ firstName, lastName, email, dateRegistered });
  }

  addMember(fields: Partial<Member> = {}): Member {
    const userId = this.members.length + 1;
    const { firstName, lastName } = nameOf(userId * 3);
    const member: Member = {
      userId,
      email: `member${userId}-${randomUUID().slice(0, 8)}@northwind.example`,
      password: 'walkwell',
      firstName,
      lastName,
      preferredName: '',
      companyId: 1,
      language: 'en_CA',
      role: 'user',
      registration: '',
      isVerified: true,
      isLocked: false,
      dateRegistered: Math.floor(Date.now() / 1000) - 40 * DAY,
      ...fields,
    };
    this.members.push(member);
    return member;
  }

  /** A feature's own records, made when they are first asked for. */
  store<T>(name: string, create: () => T): T {
    if (!this.stores.has(name)) this.stores.set(name, create());
    return this.stores.get(name) as T;
  }

  findMember(email: string): Member | undefined {
    const wanted = email.trim().toLowerCase();
    return this.members.find((member) => member.email.toLowerCase() === wanted);
  }

  companyOf(member: Member): CompanyRecord {
    const found = this.companies.find(({ companyId }) => companyId === member.companyId);
    if (!found) throw new Refusal(404, 'resource_not_found', '', 'company');
    return found;
  }

  findProgram(name: string): CompanyRecord | undefined {
    const wanted = name.trim().toLowerCase();
    return this.companies.find(
      ({ subdomain, programName }) => subdomain === wanted || programName.toLowerCase() === wanted,
    );
  }

  /** Whether the directory files somebody under this keyed hash. */
  isFiled(hash: string): boolean {
    return this.members.some(({ email }) => {
      const text = email.replace('+', '%2B').trim().toLowerCase();
      return createHmac('sha256', DIRECTORY_HASH_KEY).update(text).digest('hex') === hash;
    });
  }

  startSession(member: Member): { token: string; expirationDateTime: string } {
    const expiresAt = Date.now() + SESSION_DAYS * DAY * 1000;
    const text = `${member.userId}.${expiresAt}.${randomUUID().slice(0, 8)}`;
    return {
      token: `${text}.${sign(text)}`,
      expirationDateTime: new Date(expiresAt).toISOString(),
    };
  }

  endSession(token: string): void {
    this.ended.add(token);
  }

  findSession(token: string): Session | undefined {
    const cut = token.lastIndexOf('.');
    const text = token.slice(0, cut);
    if (cut < 0 || sign(text) !== token.slice(cut + 1) || this.ended.has(token)) return undefined;
    const [userId, expiresAt] = text.split('.').map(Number);
    const member = this.members.find((one) => one.userId === userId);
    return member && expiresAt! > Date.now() ? { member, expiresAt: expiresAt! } : undefined;
  }

  sendMail(mail: Omit<Mail, 'sentAt'>): void {
    this.mails.unshift({ ...mail, sentAt: new Date().toISOString() });
  }
}
