import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';

import { global } from '@/app/session';
import { createPlainClient } from '@/session/http';

/** A picture's address, or a picture that came with the app. */
export type ImageSource = { uri?: string | null } | number;

type Key = string | number;

/** What is drawn now: a picture by its key, or the text of an SVG. */
export interface Drawing {
  key: Key;
  svg?: string;
}

const SVG_TYPE = 'image/svg+xml';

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

type Client = ReturnType<typeof createPlainClient>;

async function load(client: Client, address: string, isKnownSvg: boolean): Promise<Drawing> {
  const headers = getHeaders(address);
  try {
    const isSvg =
      isKnownSvg || (await client.head(address, { headers })).headers['content-type'] === SVG_TYPE;
    if (!isSvg) return { key: address };
    const { data } = await client.get<ArrayBuffer>(address, {
      headers,
      responseType: 'arraybuffer',
    });
    return { key: address, svg: new TextDecoder().decode(data) };
  } catch (error) {
    // A signed address carries its permission behind the path.
    console.log(`${address.replace(/[?#].*$/s, '')}: ${(error as Error).message}`);
    return { key: address };
  }
}

const isRemote = (key: Key): key is string => /^https?:/i.test(String(key));

/** The address of an SVG that came with the app. The preview gives its assets as paths. */
const svgAssetOf = (key: Key): string | undefined => {
  const address = typeof key === 'number' ? Asset.fromModule(key).uri : key;
  const isAsset = typeof key === 'number' || key.startsWith('/');
  return isAsset && address.includes('.svg') ? address : undefined;
};

/**
 * Finds out how to draw a source: the platform serves some pictures as SVG, whatever their address says.
 * What was drawn before stays until that is known.
 */
export function useDrawing(source?: ImageSource | null): Drawing | undefined {
  const [client] = useState(createPlainClient);
  const [wanted, setWanted] = useState<Key>();
  const [drawing, setDrawing] = useState<Drawing>();

  const next = typeof source === 'number' ? source : source && (source.uri ?? '');
  if (next !== undefined && next !== null && next !== wanted) {
    setWanted(next);
    if (!isRemote(next) && !svgAssetOf(next)) setDrawing({ key: next });
  }

  useEffect(() => {
    if (wanted === undefined) return undefined;
    const asset = svgAssetOf(wanted);
    if (!asset && !isRemote(wanted)) return undefined;
    let isWanted = true;
    void load(client, asset ?? String(wanted), Boolean(asset)).then((loaded) => {
      if (isWanted) setDrawing(loaded);
    });
    return () => {
      isWanted = false;
    };
  }, [client, wanted]);

  return drawing;
}
