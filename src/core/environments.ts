import { settings } from '@/platform/settings';

import { BUILD, type Edition } from './editions';

export interface EnvironmentEntry {
  TAVLIN_LOGIN_URL: string;
  /** Holds "{subdomain}" in place of the programme's own host. */
  TAVLIN_BASE_URL: string;
}

export interface SystemEnvironment extends EnvironmentEntry {
  environment: string;
}

const entry = (domain: string, scheme = 'https'): EnvironmentEntry => ({
  TAVLIN_LOGIN_URL: `${scheme}://login.${domain}/v1/`,
  TAVLIN_BASE_URL: `${scheme}://{subdomain}.${domain}/v1/`,
});

const local = entry(settings.localDomain, 'http');

const defaultRegion = {
  live: entry('tavlinlabs.example'),
  staging: entry('staging.tavlinlabs.example'),
  test: entry('test.tavlinlabs.example'),
  demo: entry('demo.tavlinlabs.example'),
  dev: entry('dev.tavlinlabs.example'),
  testie: entry('testie.tavlinlabs.example'),
  local,
};

const TABLES: Record<Edition, Record<string, EnvironmentEntry>> = {
  tavlin: defaultRegion,
  vimbo: defaultRegion,
  myfernwise: {
    live: entry('au.tavlinlabs.example'),
    test: entry('test.au.tavlinlabs.example'),
    dev: entry('dev.au.tavlinlabs.example'),
    local,
  },
  quarn: {
    live: entry('ca.tavlinlabs.example'),
    staging: entry('staging.ca.tavlinlabs.example'),
    test: entry('test.ca.tavlinlabs.example'),
    dev: entry('dev.ca.tavlinlabs.example'),
    local,
  },
};

/** The edition's environments; the switch on the welcome screen steps through them in this order. */
export const systemURLs: Readonly<Record<string, EnvironmentEntry>> = TABLES[BUILD];

/** A named environment of the table, or nothing when the edition has none of that name. */
export function findEnvironment(name: string): SystemEnvironment | undefined {
  if (!Object.prototype.hasOwnProperty.call(systemURLs, name)) return undefined;
  return { environment: name, ...systemURLs[name]! };
}
