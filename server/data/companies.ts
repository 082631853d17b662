/** A tenant's record as the platform sends it. */
export interface CompanyRecord {
  companyId: number | null;
  partnerId: number | null;
  programName: string;
  subdomain: string;
  retail: number;
  ssoLoginUrl?: string;
  multiCompanyPartner?: unknown;
  brand: { primaryColor?: string; secondaryColor?: string; backgroundColor?: string };
  supportedLanguages: { id: string; label: string }[];
  registrationSteps: string[];
  locationDropdownLabels: Record<string, string>;
  configurations: Record<string, unknown>;
  sso?: Record<string, unknown>;
  [field: string]: unknown;
}

const LANGUAGES = [
  { id: 'en_CA', label: 'English (Canada)' },
  { id: 'en_AU', label: 'English (Australia)' },
  { id: 'fr_CA', label: 'Français (Canada)' },
  { id: 'es_419', label: 'Español (Latinoamérica)' },
  { id: 'de_DE', label: 'Deutsch' },
  { id: 'pt_BR', label: 'Português (Brasil)' },
  { id: 'vi_VI', label: 'Tiếng Việt' },
  { id: 'th_TH', label: 'ไทย' },
  { id: 'zh_CN', label: '简体中文' },
  { id: 'da_DK', label: 'Dansk' },
  { id: 'sv_SE', label: 'Svenska' },
];

const company = (
  companyId: number,
  programName: string,
  subdomain: string,
  more: Partial<CompanyRecord> = {},
): CompanyRecord => ({
  companyId,
  partnerId: null,
  programName,
  subdomain,
  retail: 0,
  brand: {},
  supportedLanguages: LANGUAGES,
  registrationSteps: ['register', 'verify', 'location'],
  locationDropdownLabels: {},
  configurations: { isPrivacyMessageEnabled: true, isWootricEnabled: false },
  ...more,
});

export const createCompanies = (): CompanyRecord[] => [
  company(1, 'Northwind Wellness', 'northwind'),
  company(2, 'Harbour & Pine', 'harbour', {
    brand: { primaryColor: '#1F6F8B', secondaryColor: '#C2410C' },
  }),
];
