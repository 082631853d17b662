import { baseColors } from '@/theme';

/** People and texts that the kit's pages show. */
export const SAMPLE_USER = {
  userId: 7,
  firstNameDisplay: 'Amara',
  lastNameDisplay: 'Okafor',
  language: 'en_CA',
};

export const LONG_TEXT =
  'Take the stairs, walk while you talk on the phone, and get off the bus one stop early: small habits add up over a week, and your team sees every step of it.';

/** A drawn portrait in place of a photo. */
const portrait = (background: string, skin: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="${background}"/><circle cx="20" cy="16" r="7" fill="${skin}"/><ellipse cx="20" cy="38" rx="13" ry="12" fill="${skin}"/></svg>`,
  )}`;

const { context, contextLightest, gold, warnDarkest, success, warnLightest } = baseColors;

export const PEOPLE = [
  { id: 1, name: 'Jean Luc Moreau', imageURL: portrait(context, contextLightest) },
  { id: 2, name: 'Priya Raman' },
  { id: 3, name: 'Tom Eriksen', imageURL: portrait(gold, warnDarkest) },
  { id: 4, name: 'madonna' },
  { id: 5, name: 'Ana Sofía Herrera', imageURL: portrait(success, warnLightest) },
];
