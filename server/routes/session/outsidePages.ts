/*
 * Serves what the app opens in a browser: sign-in at an employer, a partner or a care service, the
 * forms behind mailed links, and an outbox with the mails. A sign-in page is visited twice:
 * without an outcome it shows a form, and with one it plays that outcome and sends a callback link
 * to the app. New people get a free address before anything is looked up or created. An employer's
 * sign-in leaves its session token in samlSessions under the guid; the other services return a
 * token for the account in the link itself.
 */
import { randomUUID } from 'node:crypto';

import type { FastifyReply } from 'fastify';

import { asAddress, nameOf } from '../../data/people';
import { escapeHtml, openInApp, sendCallback, sendPage, signOnForm } from '../../pages/html';
import { Refusal } from '../../http';
import type { Platform } from '../../platform';
import type { LinkedAccount, Member, World } from '../../world';

import { confirmCorporateLink } from './linkedAccounts';
import { findLinked, tokenOf } from './records';
import { samlSessions } from './signIn';

type Query = Record<string, string | undefined>;

const SCHEME = 'tavlinlabs://';
/**
 * The values come back as the outcome, which the handlers compare word for word, so the two must
 * change together.
 */
const CHOICES = [
  { value: 'known', label: 'Sign in' },
  { value: 'new', label: 'New member' },
  { value: 'fail', label: 'Fail' },
];
const BELONGS_TO_ANOTHER = { value: 'other', label: 'Belongs to another member' };

/**
 * The callback's link. Its reader takes a "+" as it stands, so blanks are written "%20", and a link that
 * comes twice within seconds for one, so each visit has its own.
 */
const toLink = (origin: string | undefined, parameters: Query) =>
  `${origin || SCHEME}sso?${Object.entries({ ...parameters, visit: randomUUID() })
    .map(([name, value = '']) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

/** A new person: under the typed address when nobody has it yet, else under one of their own. */
function freshAddress(world: World, typed: string, domain: string): string {
  // An empty or taken address falls through to a made-up one.
  if (typed && !world.findMember(typed)) return typed;
  const { firstName, lastName } = nameOf(world.members.length * 3 + 1);
  return `${asAddress(firstName)}.${asAddress(lastName)}@${randomUUID().slice(0, 4)}.${domain}`;
}

/** The pages that the app opens in a browser, and the mails of its members. */
export function registerOutsidePages(platform: Platform): void {
  const { page, site, world } = platform;

  /** An employer's own sign-in. The app ends the address of this page with its parameters. */
  site('saml/start', ({ query, subdomain }, reply) => {
    // Outcome and email are split off, and the rest goes into the form, since the second visit
    // needs origin and return again.
    const { outcome, email = '', ...parameters } = query as Query;
    const company = world.findProgram(subdomain);
    if (!company?.ssoLoginUrl) throw new Refusal(404, 'resource_not_found', '', 'SAML sign-on');
    if (!outcome) {
      // Fills the form with a member of this company, so that "Sign in" works without typing.
      const first = world.members.find(({ companyId }) => companyId === company.companyId);
      const title = `${company.programName}: sign in`;
      return sendPage(reply, title, signOnForm(parameters, first?.email ?? '', CHOICES));
    }
    // The guid and the context sit in the query of the return address:
    // "x?ssoGuid=ab12&context=login" gives "ab12" and "login". Without a return address both
    // become empty text.
    const asked = new URLSearchParams(parameters.return?.split('?')[1]);
    const guid = asked.get('ssoGuid') ?? '';
    const answer = (status: string) =>
      sendCallback(
        reply,
        world,
        toLink(parameters.origin, {
          ssotype: 'samlSSO',
          status,
          context: asked.get('context') ?? '',
          guid,
        }),
      );
    if (outcome === 'fail') return answer('authentication_failed');
    let member = world.findMember(email);
    // The new member replaces whoever the typed address found, and belongs to the company of this
    // host.
    if (outcome === 'new') {
      const address = freshAddress(world, email, `${subdomain}.example`);
      const { companyId } = company;
      member = world.addMember({
        email: address,
        companyId,
        registration: 'register',
        isNew: true,
      });
    }
    // A known address is not enough: a member of another company fails in the same way as an
    // unknown one.
    if (!member || member.companyId !== company.companyId) return answer('authentication_failed');
    // Stored before the callback goes out, because the link carries only the guid and the token
    // has to be waiting under it.
    samlSessions(platform).set(guid, world.startSession(member).token);
    // A member with a registration step still open is sent to registration, not to login.
    return answer(member.registration ? 'registration' : 'login');
  });

  /** What a sign-on service answers of somebody. */
  function answerFor(
    outcome: string,
    service: string,
    typed: string,
    context = '',
  ): { parameters: Query; member?: Member } {
    // A failure carries an error code and neither a token nor a member.
    if (outcome === 'fail') {
      return { parameters: { ssotype: service, context, errorCode: 'EmailNotVerified' } };
    }
    let account: LinkedAccount = { type: service, email: typed.trim().toLowerCase() };
    if (outcome === 'new') {
      account.email = freshAddress(world, account.email, 'members.example');
    } else if (outcome === 'other') {
      const others = world.members.flatMap(({ accounts }) => accounts);
      // Takes the first linked account of the same service under another address; if there is
      // none, the typed account is used after all.
      account = others.find(({ type, email }) => type === service && email !== typed) ?? account;
    }
    // Looked up only now, when the outcome has settled which account is meant.
    const member = findLinked(world, account);
    // Names are guessed from the address for people without a member: "ada.stone@…" gives Ada
    // Stone, and "ada@…" gives Ada Guest. A member's own names come first.
    const [firstName = '', lastName = ''] = account.email.split('@')[0]!.split('.');
    const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
    return {
      member,
      parameters: {
        ssotype: service,
        context,
        id: account.email,
        user_id: member ? String(member.userId) : '',
        token: tokenOf(account),
        email: account.email,
        firstName: member?.firstName ?? capital(firstName),
        lastName: member?.lastName ?? capital(lastName || 'Guest'),
      },
    };
  }

  /** A partner's members sign in here, on the host of the outside services. */
  site('partners/sign-on', ({ query }, reply) => {
    const { outcome, email = '', ...parameters } = query as Query;
    // Read without being taken out of the parameters, so the form still gets service, context and
    // origin.
    const { service = '', context, origin } = parameters;
    if (!outcome) {
      const choices = [...CHOICES, BELONGS_TO_ANOTHER];
      return sendPage(reply, service, signOnForm(parameters, 'fern@fernwise.example', choices));
    }
    const answer = answerFor(outcome, service, email, context);
    return sendCallback(reply, world, toLink(origin, answer.parameters));
  });
  /** Partners sign their members out first, and then lead on to the address that was handed over. */
  site('partners/signed-out', ({ query }, reply) => {
    const { next = '', origin = SCHEME } = query as Query;
    // The origin is added with "&", so next must already have a query of its own.
    return reply.redirect(`${next}&origin=${encodeURIComponent(origin)}`);
  });

  // Builds a handler for one context. The context is fixed by the route and not read from the
  // query, so sign-in and sign-up share all the rest.
  const quarn = (context: string) => (request: { query: unknown }, reply: FastifyReply) => {
    const { outcome, email = '', ...parameters } = request.query as Query;
    if (!outcome) {
      const form = signOnForm(parameters, 'care@qmzk.example', CHOICES);
      return sendPage(reply, 'Quarn virtual care', form);
    }
    const answer = answerFor(outcome, 'qmzk', email, context);
    const { member } = answer;
    // The step is empty both for an unknown person and for a member who has none open.
    const more = { company_id: '7', registration_step: member?.registration ?? '' };
    // An empty origin makes toLink fall back to the app's own scheme.
    return sendCallback(reply, world, toLink('', { ...answer.parameters, ...more }));
  };
  page('GET', 'outside/quarn/sign-in', quarn('signInSSO'));
  page('GET', 'outside/quarn/sign-up', quarn('signUpSSO'));
  page('GET', 'outside/quarn/forgot-password', (_request, reply) =>
    sendPage(reply, 'Quarn virtual care', '<p>Members change their password on this page.</p>'),
  );

  // The script posts to the page's own address, so the code in the path reaches the POST route
  // below, whose displayMessage is shown when it refuses.
  page('GET', 'outside/new-password/:code', (_request, reply) =>
    sendPage(
      reply,
      'Choose a new password',
      `<form><label>New password<input name="password" type="password" minlength="8" required></label><button>Save</button></form>
<script>document.forms[0].onsubmit = async (event) => {
  event.preventDefault();
  const body = JSON.stringify({ password: document.forms[0].password.value });
  const answer = await fetch(location.href, { method: 'POST', headers: { 'Content-Type': 'application/json' }, body });
  const text = answer.ok ? 'Sign in with your new password.' : (await answer.json()).displayMessage;
  document.forms[0].outerHTML = '<article>' + text + '</article>';
};</script>`,
    ),
  );
  page('POST', 'outside/new-password/:code', ({ body, params }) => {
    const { code } = params as { code: string };
    // The code from a path is text, so members without a passwordCode cannot match.
    const member = world.members.find(({ passwordCode }) => passwordCode === code);
    if (!member) throw new Refusal(400, 'invalid_link', 'This link is no longer valid.');
    const { password } = body as { password: string };
    // Clearing the code makes the link work once. The lock and the expiry are lifted too, since
    // login refuses a locked member before it looks at the password.
    const isReady = { isLocked: false, isPasswordExpired: false, passwordCode: undefined };
    Object.assign(member, { password, ...isReady });
    // Sessions opened under the old password end here, and the member signs in anew.
    world.endSessionsOf(member);
    return {};
  });

  page('GET', 'outside/link-account/:proof', ({ params }, reply) => {
    let status = 'success';
    try {
      // No member is passed, as a browser has no session of the app; the proof names its member.
      confirmCorporateLink(world, (params as { proof: string }).proof);
    } catch {
      // The visitor is led back to the app in either case, and the status alone tells it what
      // happened.
      status = 'failed';
    }
    const context = 'corporateAccountLink';
    return sendCallback(reply, world, `${SCHEME}account_link?context=${context}&status=${status}`);
  });

  page('GET', 'outbox', (_request, reply) => {
    // Web addresses become plain links. Links with the app's scheme become buttons that hold their
    // target in data-link for the script below.
    const isOutside = (url: string) => url.startsWith('http://');
    const mails = world.mails.map(({ to, subject, text, links, sentAt }) => {
      const buttons = links.map(({ label, url }) =>
        isOutside(url)
          ? `<a class="button" href="${escapeHtml(url)}">${escapeHtml(label)}</a>`
          : `<button data-link="${escapeHtml(url)}">${escapeHtml(label)}</button>`,
      );
      const time = new Date(sentAt).toLocaleTimeString('en-CA');
      // Addresses and texts of a mail may come from what members typed, so each is escaped before
      // it goes into the markup.
      return `<article><small>${escapeHtml(to)} · ${time}</small><br><strong>${escapeHtml(subject)}</strong><p>${escapeHtml(text)}</p>${buttons.join('')}</article>`;
    });
    // Without mails the joined text is empty, and the notice takes its place.
    const body = mails.join('') || '<article>No mail has been sent yet.</article>';
    // One handler on the document serves all the buttons; a click elsewhere finds no data-link and
    // does nothing.
    return sendPage(
      reply,
      'Outbox',
      `${openInApp(world)}${body}<script>
document.onclick = ({ target }) => target.dataset.link && openInApp(target.dataset.link);</script>`,
    );
  });
}
