import {
  BUILD_EXTENSION_FIELDS,
  DEFAULT_FIELDS,
  FIELDS_CONFIG,
  POLICY_FIELD,
  VOSK_SUBDOMAIN,
  VOSK_SUBDOMAIN_BETA,
  VOSK_SUBDOMAIN_DEMO,
  type RegistrationField,
} from './constants';

const LAST = 9999;

/** The registration form's fields in their order, each completed with how it is shown. */
export function getRegistrationFields(
  serverFields: RegistrationField[] | undefined,
  build: string,
  isFernwise: boolean,
): RegistrationField[] {
  const fields = serverFields?.length
    ? [...serverFields.filter(({ enabled }) => enabled), POLICY_FIELD]
    : DEFAULT_FIELDS;
  const config = FIELDS_CONFIG(isFernwise);
  const extension = BUILD_EXTENSION_FIELDS[build] ?? {};
  return fields
    .map((field) => ({ ...config[field.name], ...extension[field.name], ...field }))
    .sort((a, b) => (a.order || LAST) - (b.order || LAST));
}

const VOSK_SUBDOMAINS = [VOSK_SUBDOMAIN, VOSK_SUBDOMAIN_DEMO, VOSK_SUBDOMAIN_BETA];

export const isCompanySubdomainVosk = (subdomain: string): boolean =>
  VOSK_SUBDOMAINS.includes(subdomain);

/** A name that can stand before the platform's domain, or "". */
export const asHostLabel = (name = ''): string =>
  /^[a-z0-9-]+$/i.test(name.trim()) ? name.trim() : '';
