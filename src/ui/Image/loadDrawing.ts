import { global } from '@/core/sessionRecord';
import { createPlainClient } from '@/core/http';

/** What is drawn: a picture by its address, or as an asset of the app, or the text of an SVG. */
export interface Drawing {
  key: string | number;
  svg?: string;
}

interface Answer {
  loading: Promise<Drawing>;
  askedAt: number;
  /** Once it is there; until then what the address held before. */
  drawing?: Drawing;
}

const SVG_TYPE = 'image/svg+xml';

/** What the hosts said, for every element that shows the same picture; the latest asked for last. */
const answers = new Map<string, Answer>();
const MOST_ANSWERS = 300;
/** In milliseconds: after this a picture may have changed at its address. */
const LIFETIME = 60000;

const isUnder = (address: string, base: string) =>
  base !== '' && address.startsWith(base.endsWith('/') ? base : `${base}/`);

/** The platform's own hosts alone get to see the token. */
function getHeaders(address: string): Record<string, string> {
  const { token, systemSubdomain, systemEnvironment } = global;
  const { TAVLIN_BASE_URL, TAVLIN_LOGIN_URL } = systemEnvironment;
  const api = TAVLIN_BASE_URL.replace('{subdomain}', () => systemSubdomain);
  const isPlatform = isUnder(address, api) || isUnder(address, TAVLIN_LOGIN_URL);
  return {
    Accept: 'image/*',
    ...(token !== '' && isPlatform && { Authorization: `tavlin-token ${token}` }),
  };
}

/** What a host shows to one member is not for the next one. */
const getAnswerKey = (address: string) => `${address} ${getHeaders(address).Authorization ?? ''}`;

async function request(address: string, isKnownSvg: boolean): Promise<Drawing> {
  const client = createPlainClient();
  const headers = getHeaders(address);
  const isSvg =
    isKnownSvg || (await client.head(address, { headers })).headers['content-type'] === SVG_TYPE;
  if (!isSvg) return { key: address };
  const { data } = await client.get<ArrayBuffer>(address, { headers, responseType: 'arraybuffer' });
  return { key: address, svg: new TextDecoder().decode(data) };
}

function ask(address: string, isKnownSvg: boolean, before?: Drawing): Answer {
  const key = getAnswerKey(address);
  const answer: Answer = {
    askedAt: Date.now(),
    drawing: before,
    loading: request(address, isKnownSvg).then(
      (drawing) => (answer.drawing = drawing),
      (error: Error) => {
        // The next element asks again.
        answers.delete(key);
        // A signed address carries its permission behind the path.
        console.log(`${address.replace(/[?#].*$/s, '')}: ${error.message}`);
        return before ?? { key: address };
      },
    ),
  };
  return answer;
}

/** The drawing behind an address, as far as it is known already. */
export const getKnownDrawing = (address: string): Drawing | undefined =>
  answers.get(getAnswerKey(address))?.drawing;

/**
 * Finds out what an address holds: the platform serves some pictures as SVG, whatever their name. Elements that
 * show the same picture within a minute share one answer.
 */
export function loadDrawing(address: string, isKnownSvg: boolean): Promise<Drawing> {
  const key = getAnswerKey(address);
  const known = answers.get(key);
  const isFresh = known && Date.now() - known.askedAt < LIFETIME;
  const answer = isFresh ? known : ask(address, isKnownSvg, known?.drawing);
  answers.delete(key);
  answers.set(key, answer);
  if (answers.size > MOST_ANSWERS) answers.delete(answers.keys().next().value!);
  return answer.loading;
}
