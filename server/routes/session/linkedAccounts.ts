/*
 * Links outside accounts to members and takes them off again. A sign-on account is linked at once,
 * from its token. A work account needs two steps: a mailed proof is stored among the open links,
 * and confirmCorporateLink redeems it, either for the signed-in member or for a browser page that
 * knows only the proof.
 */
import { randomUUID } from 'node:crypto';

import { notFound, Refusal, requireFields } from '../../http';
import type { Platform } from '../../platform';
import type { Member, World } from '../../world';

import { findLinked, identityOf, openLinks } from './records';
import { appLink } from './registration';

const CORPORATE = 'corporate';

/** Links the work account that a proof stands for; each counts once, and in the app for its member alone. */
export function confirmCorporateLink(world: World, proof: string, asking?: Member): Member {
  const link = openLinks(world).get(proof);
  const member = world.members.find(({ userId }) => userId === link?.userId);
  // Without a member who asks, as from the browser, the proof alone decides; with one, it must be
  // that member's own.
  if (!link || !member || (asking && asking !== member)) {
    throw new Refusal(400, 'invalid_token', 'This link is no longer valid.');
  }
  const links = openLinks(world);
  // A mail that was sent again holds a proof of its own.
  for (const [key, { userId }] of links) if (userId === member.userId) links.delete(key);
  // The old work account is dropped before the new one is added, so a member has one at most.
  const others = member.accounts.filter(({ type }) => type !== CORPORATE);
  member.accounts = [...others, { type: CORPORATE, email: link.email }];
  // An empty employeeId leaves the one on record untouched.
  if (link.employeeId) member.employeeId = link.employeeId;
  return member;
}

const unlink = (member: Member, type: string) => {
  // Removes all accounts of the type; an unchanged length means that there was none, which is
  // answered as not found.
  const left = member.accounts.filter((account) => account.type !== type);
  if (left.length === member.accounts.length) throw notFound('linked account');
  member.accounts = left;
  return {};
};

/** The outside accounts by which a member signs in. */
export function registerLinkedAccounts({ api, world }: Platform): void {
  api('POST', 'linked_accounts', ({ body, member }) => {
    const { ssotype, token } = requireFields(body, 'ssotype', 'token');
    const account = identityOf(ssotype, token);
    const owner = findLinked(world, account);
    if (owner && owner !== member) {
      throw new Refusal(409, 'already_linked', 'Account already linked to a different user');
    }
    // Linking an account that the member already has succeeds without adding it twice.
    if (!owner) member.accounts = [...member.accounts, account];
    // The partner's address becomes the member's.
    const isNewAddress = ssotype === 'MyTrelwick' && member.email !== account.email;
    // An address that already finds a member is not taken over; the link itself stands even then.
    if (isNewAddress && !world.findMember(account.email)) {
      member.email = account.email;
      return { updatedUserInfo: ['email'] };
    }
    return { updatedUserInfo: [] };
  });
  api('DELETE', 'linked_accounts', ({ body, member }) =>
    unlink(member, requireFields(body, 'ssotype').ssotype),
  );

  api('POST', 'linked_corporate_accounts/tokens', ({ body, member }) => {
    // Four fields must be present, but only the email is used; the member comes from the session.
    const { email } = requireFields(body, 'partner_id', 'user_id', 'email', 'location_id');
    const { employeeId = '' } = body as { employeeId?: string };
    const proof = randomUUID();
    // Each request adds a proof, and earlier ones stay valid until one of them is confirmed.
    openLinks(world).set(proof, { userId: member.userId, email, employeeId });
    world.sendMail({
      to: email,
      subject: 'Link your work account',
      text: 'Confirm that this is your work email address.',
      links: [
        {
          label: 'Confirm in the app',
          url: appLink(world, member, `auth/link_corporate_account/${proof}`),
        },
        {
          label: 'Confirm in the browser',
          url: `http://${world.domain}/outside/link-account/${proof}`,
        },
      ],
    });
    return {};
  });
  api('POST', 'linked_corporate_accounts', ({ body, member }) => {
    confirmCorporateLink(world, requireFields(body, 'jwt').jwt, member);
    return { updatedUserInfo: [] };
  });
  api('DELETE', 'linked_corporate_accounts', ({ member }) => unlink(member, CORPORATE));
}
