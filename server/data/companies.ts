/** A tenant's record as the platform sends it; "{domain}" stands for the platform's own address. */
export interface CompanyRecord {
  companyId: number | null;
  partnerId: number | null;
  programName: string;
  subdomain: string;
  retail: number;
  ssoLoginUrl?: string;
  multiCompanyPartner?: unknown;
  brand: { primaryColor?: string; secondaryColor?: string; backgroundColor?: string };
  /** Labels by language value. */
  supportedLanguages: Record<string, string>;
  registrationSteps: string[];
  locationDropdownLabels: Record<string, string>;
  configurations: Record<string, unknown>;
  sso?: Record<string, unknown>;
  secondaryLogoUrl?: string;
  [field: string]: unknown;
}

const LANGUAGES = {
  en_CA: 'English (Canada)',
  en_AU: 'English (Australia)',
  fr_CA: 'Français (Canada)',
  es_419: 'Español (Latinoamérica)',
  de_DE: 'Deutsch',
  pt_BR: 'Português (Brasil)',
  vi_VI: 'Tiếng Việt',
  th_TH: 'ไทย',
  zh_CN: '简体中文',
  da_DK: 'Dansk',
  sv_SE: 'Svenska',
};

const SWITCHES = { isPrivacyMessageEnabled: true, isWootricEnabled: false };

type More = Partial<CompanyRecord>;

const program = (programName: string, subdomain: string, more: More): CompanyRecord => ({
  companyId: null,
  partnerId: null,
  name: programName,
  programName,
  subdomain,
  retail: 0,
  brand: {},
  supportedLanguages: LANGUAGES,
  registrationSteps: ['register', 'location', 'verify'],
  locationDropdownLabels: {},
  ...more,
  configurations: { ...SWITCHES, ...more.configurations },
});

const company = (companyId: number, name: string, subdomain: string, more: More = {}) =>
  program(name, subdomain, { companyId, ...more });

const partner = (partnerId: number, name: string, subdomain: string, more: More = {}) => {
  const configurations = { IsCityIncluded: false, ...more.configurations };
  return program(name, subdomain, { partnerId, retail: 1, ...more, configurations });
};

/** A partner's own words; languages without them show none. */
const texts = (en: string, fr: string) => ({ en_CA: en, en_AU: en, fr_CA: fr });

const logo = (name: string) => `http://{domain}/logos/${name}.svg`;
// As the platform does, with a value left open: the app ends it with the sign-on's own parameters.
const samlOf = (host: string) => `http://${host}.{domain}/saml/start?return=/saml/return`;
const fields = (...names: string[]) =>
  names.map((name) => ({ name, enabled: true, readonly: false }));

/** Where a member of a programme with SAML starts; the record itself holds the general address. */
export const samlAddressOf = ({ ssoLoginUrl, subdomain }: CompanyRecord): string =>
  ssoLoginUrl ? samlOf(subdomain) : '';

/** The insurer's own programmes. */
export const INSURED = ['fernwise', 'trelwick'];

/** Companies that a partner programme's members find by a PIN. */
export const PINS: Record<string, string> = { 2468: 'aldermills', 1357: 'alderfoods' };

/** The insurer whose members sign on with its own service. */
const trelwick: More = {
  sso: {
    uri: '/partners/sign-on?service=MyTrelwick',
    label_login: texts('Log in with Trelwick', 'Se connecter avec Trelwick'),
    partnerSSOTitle: texts('Are you a Trelwick member?', 'Êtes-vous membre de Trelwick?'),
    partnerSSOMemberLabel: texts('I am a member', 'Je suis membre'),
    partnerSSONonMemberLabel: texts('I am not a member', 'Je ne suis pas membre'),
    sso_signup_modal_content: {
      welcome_string: texts('Welcome', 'Bienvenue'),
      fist_string: texts(
        'We have your details from Trelwick.',
        'Trelwick nous a transmis vos coordonnées.',
      ),
      second_string: texts('Check them, and you are set.', 'Vérifiez-les et tout est prêt.'),
    },
    sso_linking_account_modal_content: {
      title_string: texts('Link your Trelwick account', 'Lier votre compte Trelwick'),
      first_string: texts(
        'You will sign in at Trelwick.',
        'Vous allez vous connecter chez Trelwick.',
      ),
      second_string: texts('Then you come back here.', 'Vous reviendrez ensuite ici.'),
    },
  },
  configurations: {
    externalAccountsIntegration: ['MyTrelwick', 'Google', 'Facebook', 'Apple'],
    registrationFields: fields(
      'firstName',
      'lastName',
      'email',
      'password',
      'allowMarketingComms',
      'allowPartnerMarketingComms',
    ),
  },
};

export const createCompanies = (): CompanyRecord[] => [
  company(1, 'Northwind Wellness', 'northwind'),
  company(2, 'Harbour & Pine', 'harbour', {
    brand: { primaryColor: '#1F6F8B', secondaryColor: '#C2410C' },
    secondaryLogoUrl: logo('harbour'),
    registrationSteps: ['register', 'location', 'disclaimer', 'verify'],
    locationDropdownLabels: { regions_label: 'Province', locations_label: 'Workshop' },
  }),
  company(3, 'Solstice Energy', 'solstice', {
    brand: { primaryColor: '#9A3412' },
    secondaryLogoUrl: logo('solstice'),
    ssoLoginUrl: samlOf('login'),
  }),
  company(4, 'Aurora Labs', 'aurora', {
    ssoLoginUrl: samlOf('login'),
    configurations: { externalAccountsIntegration: ['Google', 'Facebook', 'Apple'] },
  }),
  company(5, 'Maple Transit', 'maple', {
    configurations: {
      isHRISEnabled: true,
      intakeType: 'no_email',
      registrationFields: fields('firstName', 'lastName', 'email', 'password'),
    },
  }),
  company(6, 'Birchwood Health', 'birchwood', {
    configurations: { isHRISEnabled: true, intakeType: 'email' },
  }),
  company(7, 'Quarn Wellbeing', 'qmzk', {
    partnerId: 103,
    configurations: { isQMZKSSOEnabled: true },
  }),
  partner(104, 'Alder Guild', 'alderguild', { retail: 0, multiCompanyPartner: 1 }),
  company(8, 'Alder Mills', 'aldermills', {
    partnerId: 104,
    registrationSteps: ['register', 'location', 'disclaimer', 'verify'],
    configurations: {
      registrationFields: fields('firstName', 'lastName', 'employeeId', 'email', 'password'),
    },
  }),
  company(9, 'Alder Foods', 'alderfoods', {
    partnerId: 104,
    supportedLanguages: { en_CA: LANGUAGES.en_CA },
    hasPreferredNames: false,
    hasNoLinks: true,
  }),
  // Its members are told once where to find help for their mental health.
  company(11, 'Vosk', 'vosk'),
  // The Fernwise edition's programme: for everybody, while the insurer's own members have one of theirs.
  company(10, 'Fernwise', 'fernwise', {
    ...trelwick,
    partnerId: 101,
    secondaryLogoUrl: logo('fernwise'),
  }),
  partner(101, 'Trelwick', 'trelwick', trelwick),
  partner(102, 'Vimbo', 'vimbo', {
    configurations: { externalAccountsIntegration: ['Google', 'Facebook'] },
  }),
];
