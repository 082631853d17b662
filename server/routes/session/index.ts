/*
 * Registers the session routes by handing one platform object to six functions in turn, from the
 * programmes to the outside pages; it adds no route of its own and returns nothing.
 */
import type { Platform } from '../../platform';

import { registerLinkedAccounts } from './linkedAccounts';
import { registerOutsidePages } from './outsidePages';
import { registerProfile } from './profile';
import { registerPrograms } from './programs';
import { registerRegistration } from './registration';
import { registerSignIn } from './signIn';

/** Programmes, sign-in, registration and the member's own account. */
export function registerSession(platform: Platform): void {
  registerPrograms(platform);
  registerSignIn(platform);
  registerRegistration(platform);
  registerProfile(platform);
  registerLinkedAccounts(platform);
  registerOutsidePages(platform);
}
