/*
 * Shows the partners with whom members earn credits and keeps the state of each member's link with
 * them. Links sit in one map of the world, keyed by member and partner. Linking and unlinking over
 * the API store a pending link together with its outcome; the next read answers "pending" and puts
 * the outcome in its place, so reading moves the state on. The browser page stores a finished link
 * at once, without that step.
 */
import type { Caller } from '../../caller';
import { languageOf, say } from '../../data/activities';
import { PARTNER_CATEGORIES, PARTNERS, type PartnerPlan } from '../../data/earnPartners';
import { notFound, requireFields } from '../../http';
import { escapeHtml, sendPage } from '../../pages/html';
import type { Platform } from '../../platform';
import { pictureOf } from '../../shared/pictures';
import type { Member, World } from '../../world';

/** Programmes whose members earn with partners. */
const WITH_EARN_PARTNERS = ['northwind', 'fernwise', 'trelwick'];

/** What the member's own record tells of the partners. */
export function earnPartnersOf(world: World, member: Member) {
  const { subdomain, programName } = world.companyOf(member);
  // Other programmes get the flag alone, with no name or description.
  if (!WITH_EARN_PARTNERS.includes(subdomain)) return { isEarnParnersEnabled: 0 };
  const isFrench = languageOf(member.language) === 'fr';
  return {
    isEarnParnersEnabled: 1,
    earnPartnersName: isFrench ? `Partenaires de ${programName}` : `${programName} partners`,
    earnPartnersDescription: isFrench
      ? 'Liez vos cartes de membre et gagnez des crédits avec vos achats.'
      : 'Link your memberships and earn credits with your purchases.',
  };
}

/** How a member's account is linked with a partner. */
interface Link {
  status: 'linked' | 'pending' | 'error';
  /**
   * Missing on a link that is being removed, and the answer then has no linkID either.
   */
  linkId?: number;
  accountNumber: string;
  /** What a pending change comes to once it has been told of; left out, it stays pending. */
  outcome?: 'linked' | 'error' | 'none';
}

/** A partner does not know this membership. */
const UNKNOWN_NUMBER = '0000';

const linksOf = (world: World) => world.store('partnerLinks', () => new Map<string, Link>());
/**
 * The slash keeps pairs apart: member 1 with partner 23 gives "1/23" and member 12 with partner 3
 * gives "12/3", which would both be "123" without it.
 */
const keyOf = (userId: number, partnerId: number) => `${userId}/${partnerId}`;

/**
 * Ids from a path are text, hence the comparison as strings; no match ends the request as not
 * found.
 */
function partnerOf(id: unknown): PartnerPlan {
  const partner = PARTNERS.find((one) => String(one.id) === String(id));
  if (!partner) throw notFound('earn partner');
  return partner;
}

/**
 * Looks a link up and, for demo members, first creates the one that the partner's plan gives a
 * status for. Partner 3 and member 5 get linkId 30 and account number "3-4005". A key that is
 * already in the map is left alone, so a change made by the member is not overwritten by the plan.
 */
function linkOf({ world, userId }: Caller, { id, status }: PartnerPlan): Link | undefined {
  const links = linksOf(world);
  const key = keyOf(userId, id);
  if (!links.has(key) && status && userId <= world.lastDemoId) {
    links.set(key, { status, linkId: id * 10, accountNumber: `${id}-${userId + 4000}` });
  }
  return links.get(key);
}

/** The first answer after a change tells that it is on its way, the next one what it has come to. */
function tellLink(caller: Caller, partner: PartnerPlan): Link | undefined {
  const link = linkOf(caller, partner);
  // Without an outcome there is nothing to settle, and the link is told as it stands.
  if (!link?.outcome) return link;
  const links = linksOf(caller.world);
  const key = keyOf(caller.userId, partner.id);
  // The stored copy loses its outcome, so it is settled once and later reads leave it unchanged.
  const { outcome, ...told } = link;
  if (outcome === 'none') links.delete(key);
  else links.set(key, { ...told, status: outcome });
  // Returns the link from before the change. With outcome "error" this read still says "pending",
  // and the one after it says "error".
  return link;
}

function present(caller: Caller, partner: PartnerPlan) {
  const { language, world, userId } = caller;
  const { id, name, kind, hasLogo = true } = partner;
  const french = language === 'fr';
  const page = (what: string) => `http://${world.domain}/earn-partners/${id}/${what}`;
  // Has a side effect: building the answer uses up a waiting outcome, so call it once for each
  // answer.
  const link = tellLink(caller, partner);
  // The picture's name is made of the first letter and the id modulo 7: a partner "Maple" with id
  // 16 uses "partner-m2". The kind decides which of the addresses are filled, and the others stay
  // empty text. Without a link, status and accountNumber are missing altogether.
  return {
    earnPartnerId: id,
    name,
    categoryId: partner.categoryId,
    logo: hasLogo ? pictureOf(world, `partner-${name[0]!.toLowerCase()}${id % 7}`) : '',
    headline: say(partner.headline, language),
    description: say(partner.description, language),
    linkingAllowed: kind !== 'shop',
    linkType: { app: 'linkWithApp', website: 'linkWithPartner', shop: 'shopWithPartner' }[kind],
    shopPartnerUrl: kind === 'shop' ? page('shop') : '',
    linkPartnerUrl: kind === 'website' ? page(`link?member=${userId}`) : '',
    ...(link && { status: link.status, accountNumber: link.accountNumber }),
    ...(link?.linkId && { linkID: link.linkId }),
    howToEarnLabel: french ? 'Comment gagner' : 'How to earn',
    howToEarnDescription: french
      ? 'Utilisez votre numéro de membre à chaque achat.'
      : 'Use your membership number with every purchase.',
    pointsEarnRateLabel: french ? 'Taux' : 'Earn rate',
    pointsEarnRateDescription: french ? '1 crédit par tranche de 10 $' : '1 credit for every $10',
    instructionsLabel: 'Instructions',
    instructionsDescription: '',
    partnerWebsiteLabel: french ? 'Site du partenaire' : 'Partner website',
    partnerWebsiteUrl: page('home'),
    acctCreationWebsiteLabel: french ? 'Devenir membre' : 'Become a member',
    acctCreationUrl: kind === 'app' ? page('join') : '',
    termsAndConditionsLabel: french ? 'Conditions' : 'Terms and conditions',
    termsAndConditionsUrl: page('terms'),
  };
}

/** Companies with whom members earn credits, and the memberships that they have linked. */
export function registerPartners({ page, route, world }: Platform): void {
  // Presents every partner, so one call to the list settles all of the member's waiting links, not
  // just the one that a client is watching.
  route('GET', 'earn_partners', (caller) => PARTNERS.map((partner) => present(caller, partner)));
  route('GET', 'earn_partners/categories', ({ language }) =>
    PARTNER_CATEGORIES.map(({ id, name, order }) => ({ id, name: say(name, language), order })),
  );
  route('GET', 'earn_partners/:id', (caller, { params }) => present(caller, partnerOf(params.id)));
  route('POST', 'earn_partners/:id/linked_accounts', ({ userId }, { params, body }) => {
    const { id } = partnerOf(params.id);
    const { accountNumber } = requireFields(body, 'accountNumber');
    // Blanks are dropped for the comparison only; the number is stored as it was typed.
    const isUnknown = accountNumber.trim() === UNKNOWN_NUMBER;
    // Replaces whatever link was there, under a new linkId, so a number can be sent again after an
    // error.
    linksOf(world).set(keyOf(userId, id), {
      status: 'pending',
      linkId: world.nextId(),
      accountNumber,
      outcome: isUnknown ? 'error' : 'linked',
    });
    return {};
  });
  // Also when there is nothing left to remove: who corrects a number removes the old one first, each time.
  route('DELETE', 'earn_partners/:id/linked_accounts', (caller, { params }) => {
    const partner = partnerOf(params.id);
    // Goes through linkOf and not the map, so that a demo member can remove a link that no earlier
    // request has read.
    const link = linkOf(caller, partner);
    if (link) {
      const { accountNumber } = link;
      // The number stays on so that the next read can show it beside "pending"; the read then
      // deletes the entry.
      const removed: Link = { status: 'pending', accountNumber, outcome: 'none' };
      linksOf(world).set(keyOf(caller.userId, partner.id), removed);
    }
    return {};
  });

  page('GET', 'earn-partners/:id/:what', ({ params, query }, reply) => {
    const { id, what } = params as { id: string; what: string };
    const { member, isAgreed } = query as { member?: string; isAgreed?: string };
    const partner = partnerOf(id);
    // Other values of the last path part share one welcome text, but the partner must exist for
    // them too.
    if (what !== 'link') return sendPage(reply, partner.name, '<p>Welcome, members!</p>');
    const { userId } = world.memberOf(member);
    // The form names no action or method, so the browser asks for the same address again, now with
    // member and isAgreed=1 in its query.
    if (!isAgreed) {
      const form = `<form><input type="hidden" name="member" value="${userId}"><button name="isAgreed" value="1">Link my membership</button></form>`;
      return sendPage(reply, partner.name, form);
    }
    // No outcome is set, so the next read in the app says "linked" straight away.
    const link: Link = { status: 'linked', linkId: world.nextId(), accountNumber: `W-${userId}` };
    linksOf(world).set(keyOf(userId, partner.id), link);
    return sendPage(reply, partner.name, `<p>${escapeHtml(partner.name)} is linked.</p>`);
  });
}
