import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';

import { getKnownDrawing, loadDrawing, type Drawing } from './loadDrawing';

/** A picture's address, or a picture that came with the app. */
export type ImageSource = { uri?: string | null } | number;

type Key = Drawing['key'];

const isRemote = (key: Key) => /^https?:/i.test(String(key));

/** The address of an SVG that came with the app. The preview gives its assets as paths. */
const svgAssetOf = (key: Key): string | undefined => {
  const address = typeof key === 'number' ? Asset.fromModule(key).uri : key;
  const isAsset = typeof key === 'number' || key.startsWith('/');
  return isAsset && address.includes('.svg') ? address : undefined;
};

/** The address that must be asked what it holds; all other pictures can be drawn at once. */
const getAddress = (key: Key) => (isRemote(key) ? String(key) : svgAssetOf(key));

/** Finds out how to draw a source. What was drawn before stays until that is known. */
export function useDrawing(source?: ImageSource | null): Drawing | undefined {
  const [wanted, setWanted] = useState<Key>();
  const [drawing, setDrawing] = useState<Drawing>();

  const next = typeof source === 'number' ? source : source && (source.uri ?? '');
  if (next !== undefined && next !== null && next !== wanted) {
    setWanted(next);
    const address = getAddress(next);
    const ready = address === undefined ? { key: next } : getKnownDrawing(address);
    if (ready) setDrawing(ready);
  }

  useEffect(() => {
    const address = wanted === undefined ? undefined : getAddress(wanted);
    if (wanted === undefined || address === undefined) return undefined;
    let isWanted = true;
    void loadDrawing(address, !isRemote(wanted)).then((loaded) => {
      if (isWanted) setDrawing(loaded);
    });
    return () => {
      isWanted = false;
    };
  }, [wanted]);

  return drawing;
}
