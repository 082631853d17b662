import { systemLinks } from '@/platform/links';

import { openUrl } from '../utils/links';

/** Opens an address with the system, or in the browser view when the system has nothing for it. */
export async function handlePotentialDeepLink(url: string): Promise<boolean> {
  try {
    if (await systemLinks.canOpen(url)) {
      console.log('handlePotentialDeepLink URL supported');
      await systemLinks.open(url);
      return true;
    }
  } catch {
    // The system may refuse a link that it said it could open.
  }
  console.log('handlePotentialDeepLink URL NOT supported');
  openUrl(url);
  return false;
}

export interface LinkEntry {
  /** A regular expression as text. */
  pattern: string;
  /** Links that the pattern must match. */
  tests: string[];
  /** Screen properties by the number of a captured group, or by the name of a query parameter. */
  params: Record<string, string>;
  passProps?: Record<string, unknown>;
}

export interface LinkDefinition {
  links: LinkEntry[];
}

export interface LinkMatch {
  link: string;
  payload: { screen: string; linkObj: LinkEntry; passProps: Record<string, unknown> };
}

/** The links of each screen, in the order in which the screens registered. */
export const deeplinkingCollections = new Map<string, LinkDefinition>();

/** The screen properties that a pattern's captured groups fill. */
export function parseParams(
  match: RegExpMatchArray,
  params: LinkEntry['params'],
): Record<string, string | undefined> {
  const groups = Object.entries(params).filter(
    ([key]) => /^\d+$/.test(key) && Number(key) < match.length,
  );
  return Object.fromEntries(groups.map(([key, property]) => [property, match[Number(key)]]));
}

/** The screen properties that a query's parameters fill; values stay encoded. */
export function parseQuery(
  query: string | undefined,
  params: LinkEntry['params'],
): Record<string, string | undefined> {
  const pairs = query ? query.split('&').map((part) => part.split('=')) : [];
  const known = pairs.filter(([key]) => Object.prototype.hasOwnProperty.call(params, key!));
  return Object.fromEntries(known.map(([key, value]) => [params[key!]!, value]));
}

/** Adds a screen's links and tries their patterns on the samples that come with them. */
export function registerScreenWithDeeplink(definition: LinkDefinition, screen: string): void {
  deeplinkingCollections.set(screen, definition);
  for (const { pattern, tests, params } of definition.links) {
    for (const sample of tests) {
      const match = sample.match(pattern);
      if (!match) {
        console.error(`${screen} failed registration test for: ${pattern} on test: ${sample}`);
        continue;
      }
      for (const [property, text] of Object.entries(parseParams(match, params))) {
        console.log(`${screen} ${sample} ${property}: ${text}`);
      }
    }
  }
}

/** Reports every registered pattern that a link matches; answers whether any did. */
export function handleDeepLink(
  link: string,
  query: string | undefined,
  onMatch: (match: LinkMatch) => void,
): boolean {
  let hasMatched = false;
  for (const [screen, { links }] of deeplinkingCollections) {
    for (const linkObj of links) {
      const match = link.match(linkObj.pattern);
      if (!match) continue;
      hasMatched = true;
      const { params } = linkObj;
      const passProps = {
        ...linkObj.passProps,
        ...parseParams(match, params),
        ...parseQuery(query, params),
      };
      onMatch({ link, payload: { screen, linkObj, passProps } });
    }
  }
  return hasMatched;
}
