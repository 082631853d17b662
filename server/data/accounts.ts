/*
 * Seed data for signing in, held as three plain lists: members that exist, addresses that are
 * invited but have no account, and employee ids. Each account is partial and states only what sets
 * it apart, so whoever reads the list must supply the remaining member fields. A member belongs
 * either to a company or, with a null companyId, to a partner. No invited address also appears
 * among the accounts, which keeps the two cases distinct. The employee ids run from MT-1001 to
 * MT-1020, and the driver's account already holds the first.
 */
import type { Member } from '../world';

/**
 * Gives one entry for each sign-in type, all with the same address: two types for one email yield
 * two objects that differ in type alone.
 */
const linked = (email: string, ...types: string[]) => types.map((type) => ({ type, email }));

/** Accounts for each way to sign in; server/README.md lists them. All have the same password. */
export const ACCOUNTS: Partial<Member>[] = [
  { email: 'locked@northwind.example', isLocked: true },
  { email: 'expired@northwind.example', isPasswordExpired: true },
  { email: 'register@northwind.example', registration: 'register', isVerified: false },
  { email: 'location@northwind.example', registration: 'location', isVerified: false },
  {
    email: 'disclaimer@harbour.example',
    companyId: 2,
    registration: 'disclaimer',
    isVerified: false,
  },
  { email: 'verify@northwind.example', registration: 'verify', isVerified: false },
  { email: 'pine@harbour.example', companyId: 2 },
  { email: 'sam@solstice.example', companyId: 3 },
  {
    email: 'ana@aurora.example',
    firstName: 'Ana',
    lastName: 'Reyes',
    companyId: 4,
    accounts: linked('ana@aurora.example', 'Google', 'Facebook', 'Apple'),
  },
  { email: 'driver@maple.example', companyId: 5, employeeId: 'MT-1001', hasNoEmail: true },
  { email: 'nurse@birchwood.example', companyId: 6 },
  {
    email: 'care@qmzk.example',
    companyId: 7,
    accounts: linked('care@qmzk.example', 'qmzk'),
  },
  { email: 'nina@vosk.example', companyId: 11 },
  { email: 'first@vosk.example', companyId: 11, isNew: true },
  { email: 'miller@aldermills.example', companyId: 8 },
  { email: 'baker@alderfoods.example', companyId: 9 },
  {
    email: 'fern@fernwise.example',
    firstName: 'Fern',
    lastName: 'Walker',
    companyId: null,
    partnerId: 101,
    accounts: linked('fern@fernwise.example', 'MyTrelwick', 'Google'),
  },
  { email: 'otto@fernwise.example', companyId: null, partnerId: 101 },
  { email: 'vera@vimbo.example', companyId: null, partnerId: 102 },
  { email: 'moderator@northwind.example', role: 'moderator' },
];

/** Addresses whose employer has told them to the platform, without an account yet. */
export const INVITED: { email: string; companyId: number }[] = [
  { email: 'new@northwind.example', companyId: 1 },
  { email: 'noor.tremblay@northwind.example', companyId: 1 },
  { email: 'new@harbour.example', companyId: 2 },
  { email: 'new@solstice.example', companyId: 3 },
  { email: 'new@maple.example', companyId: 5 },
];

/** Employee ids that Maple Transit's HR system knows. */
export const EMPLOYEE_IDS = Array.from({ length: 20 }, (_, index) => `MT-${1001 + index}`);
