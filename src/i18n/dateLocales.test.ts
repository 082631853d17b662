import dayjs from 'dayjs';

import { setDateLocale } from './dateLocales';

afterEach(() => setDateLocale('en-CA'));

test.each([
  [
    'en-CA',
    'Dec 3',
    'December 3, 2026',
    'December, 3rd, 2026',
    '03 December, 2026',
    'December 03 @ 3pm',
  ],
  ['fr-CA', '3 déc.', '3 décembre 2026', '3 décembre 2026', '3 décembre 2026', '3 décembre, 15:00'],
  [
    'de-DE',
    '3. Dez.',
    '3. Dezember 2026',
    '3. Dezember 2026',
    '3. Dezember 2026',
    '3. Dezember, 15:00',
  ],
  ['zh-CN', '12月3日', '2026年12月3日', '2026年12月3日', '2026年12月3日', '12月3日, 15:00'],
])('dates have the order of %s', (tag, ...expected) => {
  setDateLocale(tag);
  const day = dayjs('2026-12-03T15:00');
  const formats = ['MMM D', 'MMMM D, YYYY', 'MMMM, Do, YYYY', 'DD MMMM, YYYY', 'MMMM DD @ ha'];
  expect(formats.map((format) => day.format(format))).toEqual(expected);
  expect(day.format('YYYY-MM-DD')).toBe('2026-12-03');
});
