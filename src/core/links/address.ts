import { DEEP_URLS } from '../constants';
import { webDomain } from '../editions';
import { global } from '../sessionRecord';

export interface LinkParts {
  /** "https" or an app's own scheme. */
  scheme: string;
  /** Lower case, without a port; "sso" in "tavlinlabs://sso?…". */
  host: string;
  /** Without its leading "/". */
  path: string;
  /** What follows "?"; "" when nothing does. */
  query: string;
}

/**
 * A web address as a browser reads it, which decides where it leads: both "https://ours:x@theirs" and
 * "https://theirs\@ours" go to them. Nothing for what is no web address. (Expo brings `URL` to the phone.)
 */
export function readWebAddress(text: string): URL | undefined {
  try {
    const address = new URL(text);
    return /^https?:$/.test(address.protocol) ? address : undefined;
  } catch {
    return undefined;
  }
}

/** A link on an app's own scheme, whose first word browsers don't agree to call a host. */
const APP_LINK = /^(?!https?:)([a-z][a-z0-9+.-]*):\/\/([^/?#:@]*)\/?([^?#]*)(?:\?([^#]*))?/i;

export function splitLink(link: string): LinkParts {
  const address = readWebAddress(link);
  if (address) {
    const { protocol, hostname: host, pathname, search } = address;
    return { scheme: protocol.slice(0, -1), host, path: pathname.slice(1), query: search.slice(1) };
  }
  const [, scheme = '', host = '', path = '', query = ''] = APP_LINK.exec(link) ?? [];
  return { scheme: scheme.toLowerCase(), host: host.toLowerCase(), path, query };
}

/**
 * The parameters of a callback, out of its query or the whole link. It arrives encoded as one piece, so
 * it is decoded before it is taken apart.
 */
export function getSsoUrlParams(text: string): Record<string, string | undefined> {
  const pieces = decodeURIComponent(text).split('?');
  const pairs = (pieces[1] || pieces[0]!).split('&').map((part) => part.split('='));
  return Object.fromEntries(pairs.map(([key, value]) => [key!, value]));
}

const isUnder = (host: string, domain: string) => host === domain || host.endsWith(`.${domain}`);

/** The domain below which the programmes of the current environment have their hosts. */
const getPlatformDomain = () =>
  splitLink(global.systemEnvironment.TAVLIN_BASE_URL.replace('{subdomain}.', '')).host;

/** Whether a web link leads to the edition's own site or to the platform that the app talks to. */
export const isOwnAddress = ({ scheme, host }: LinkParts): boolean =>
  /^https?$/.test(scheme) && (isUnder(host, webDomain) || isUnder(host, getPlatformDomain()));

/** What follows these in a path proves who somebody is. */
const SECRET_AFTER = [
  DEEP_URLS.confirm_user,
  DEEP_URLS.link_corporate_account,
  DEEP_URLS.password_reset,
  DEEP_URLS.oauth,
  DEEP_URLS.unsubscribeEmails,
  DEEP_URLS.integrate,
];

/** A link as logs may name it: without query, fragment and secrets in its path. */
export function getTraceForm(link: string): string {
  const address = link.split(/[?#]/)[0]!;
  const ends = SECRET_AFTER.filter((marker) => address.includes(marker)).map(
    (marker) => address.indexOf(marker) + marker.length,
  );
  return address.slice(0, Math.min(...ends, address.length));
}
