import dayjs from 'dayjs';

import { settings } from '@/platform/settings';

import { i18n } from '.';

afterEach(() => {
  i18n.locale = i18n.defaultLocale = 'en-CA';
});

test.each([
  ['fr-CA', 'en-CA', 'monthName.march', {}, 'Mars'],
  // No table of their own: the default locale answers.
  ['en-US', 'en-CA', 'regionLabel', {}, 'Select region'],
  ['en-US', 'en-AU', 'regionLabel', {}, 'Select state'],
  ['en-AU', 'en-CA', 'monthName.march', {}, 'March'],
  ['__proto__', 'en-CA', 'Work location', {}, 'Work location'],
  ['en-CA', 'en-CA', 'wellbeing.settedGoals.n', { count: 3 }, '3 goals set'],
  // A name that a member chose may hold anything.
  ['en-CA', 'en-CA', 'invitedBy', { person: '$& %{person}' }, 'Invited by $& %{person}'],
  // The support address is a setting that no caller passes.
  ['fr-CA', 'en-CA', 'contactUs', {}, `Écrivez-nous à ${settings.supportEmail}`],
  ['en-CA', 'en-CA', 'leave_entity_question', {}, 'Leave ?'],
  ['en-CA', 'en-CA', 'descriptionSlug.none', {}, ''],
  // No text, and no function either.
  ['en-CA', 'en-CA', 'constructor', {}, 'constructor'],
  ['en-CA', 'en-CA', 'monthName', {}, 'monthName'],
])('in %s, or else %s, "%s" reads as it should', (locale, defaultLocale, key, values, text) => {
  Object.assign(i18n, { locale, defaultLocale });
  expect(i18n.t(key, values)).toBe(text);
});

test('a group is a record of its own texts', () => {
  expect(i18n.group('joiningCommunityToast.success')).toEqual({
    message: 'You have successfully joined %{name}',
    title: 'Join community',
  });
  expect(i18n.group('joiningCommunityToast.info')).toBeUndefined();
});

test.each([
  ['fr-CA', 'fr_CA', 'fr-ca'],
  ['fr-FR', 'fr_FR', 'fr'],
  ['nl-BE', 'en_CA', 'en-ca'],
])('requests of a %s member ask for %s, with dates in %s', (tag, language, dates) => {
  const onDone = jest.fn(() => expect(i18n.currentLocale()).toBe(tag));
  i18n.changeLanguage(tag, onDone);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(i18n.acceptLanguage()).toBe(language);
  expect(dayjs.locale()).toBe(dates);
});
