import type { getSsoUrlParams } from '@/core/links';
import { global } from '@/core/sessionRecord';
import { Storage } from '@/core/storage';
import { constants } from '@/session';

const { EXTERNAL_SERVICES, QUARN_SSO_TYPE, SSO_CONTEXT } = constants;

/** A sign-on that this phone began in the browser. */
interface Start {
  kind: 'saml' | 'quarn' | 'partner';
  context?: string;
  /** Names a SAML sign-on on the platform, where it opens a session. */
  guid?: string;
  /** The programme's host, which knows that session. */
  subdomain: string;
  time: number;
}

type Callback = ReturnType<typeof getSsoUrlParams>;

const KEY = 'ssoStarts';
const LIFETIME = 60 * 60 * 1000;
const MOST = 10;

const SIGN_ON: (string | undefined)[] = [SSO_CONTEXT.signIn, SSO_CONTEXT.signUp];
const OF_MEMBERS: (string | undefined)[] = [
  SSO_CONTEXT.accountLink,
  SSO_CONTEXT.rewardsAuthentication,
  SSO_CONTEXT.rewardsReauthentication,
];

let starts: Start[] = [];
let loading: Promise<void> | undefined;

/** A phone short of memory ends the app behind the browser, and the callback launches it anew. */
const load = (): Promise<void> =>
  (loading ??= Storage.getGenericSecureItem(KEY)
    .then((item) => {
      if (item) starts = [...(JSON.parse(item.password) as Start[]), ...starts];
    })
    .catch(() => {}));

const save = () => void Storage.setGenericSecureItem(KEY, starts).catch(() => {});

export function rememberStart(start: Pick<Start, 'kind' | 'context' | 'guid'>): void {
  const { systemSubdomain: subdomain } = global;
  starts = [...starts, { ...start, subdomain, time: Date.now() }].slice(-MOST);
  void load().then(save);
}

function kindOf({ ssotype }: Callback): Start['kind'] {
  if (ssotype === EXTERNAL_SERVICES.saml) return 'saml';
  return ssotype === QUARN_SSO_TYPE ? 'quarn' : 'partner';
}

function isAnswerTo({ kind, context, guid, time }: Start, callback: Callback): boolean {
  if (kind !== kindOf(callback) || Date.now() - time > LIFETIME) return false;
  // The virtual care's pages lead to each other, so either of their answers will do.
  if (kind === 'quarn') return SIGN_ON.includes(callback.context);
  return (context ?? '') === (callback.context ?? '') && guid === callback.guid;
}

/**
 * Whether a callback answers a sign-on that began here, each of which has one answer. Any page can open
 * a link with somebody else's account in it, and would sign the member into that, or link it to theirs.
 */
export async function takeStart(callback: Callback, isSignedIn: boolean): Promise<boolean> {
  if (isSignedIn && !OF_MEMBERS.includes(callback.context)) return false;
  await load();
  const start = starts.find((one) => isAnswerTo(one, callback));
  if (!start) return false;
  starts = starts.filter((one) => one !== start);
  save();
  // The app may have been launched anew meanwhile, or have looked up another programme. The virtual care
  // tells its members' company itself.
  if (!isSignedIn && start.kind !== 'quarn') global.systemSubdomain = start.subdomain;
  return true;
}
