import dayjs from 'dayjs';

import { formatDays, setDateLocale } from './dateLocales';

afterEach(() => setDateLocale('en-CA'));

test.each([
  [
    'en-CA',
    'Dec 3',
    'December 3, 2026',
    'December, 3rd, 2026',
    '03 December, 2026',
    'December 03 @ 3pm',
    'Dec 2026',
  ],
  [
    'fr-CA',
    '3 déc.',
    '3 décembre 2026',
    '3 décembre 2026',
    '3 décembre 2026',
    '3 décembre, 15:00',
    'déc. 2026',
  ],
  [
    'de-DE',
    '3. Dez.',
    '3. Dezember 2026',
    '3. Dezember 2026',
    '3. Dezember 2026',
    '3. Dezember, 15:00',
    'Dez. 2026',
  ],
  [
    'zh-CN',
    '12月3日',
    '2026年12月3日',
    '2026年12月3日',
    '2026年12月3日',
    '12月3日, 15:00',
    '2026年12月',
  ],
])('dates have the order of %s', (tag, ...expected) => {
  setDateLocale(tag);
  const day = dayjs('2026-12-03T15:00');
  const formats = [
    'MMM D',
    'MMMM D, YYYY',
    'MMMM, Do, YYYY',
    'DD MMMM, YYYY',
    'MMMM DD @ ha',
    'MMM YYYY',
  ];
  expect(formats.map((format) => day.format(format))).toEqual(expected);
  expect(day.format('YYYY-MM-DD')).toBe('2026-12-03');
});

test.each([
  ['en-CA', 'Dec 3-9', 'December 3 - 09', '3:05 PM'],
  ['fr-CA', '3-9 déc.', '3 - 9 décembre', '15:05'],
  ['de-DE', '3.-9. Dez.', '3. - 9. Dezember', '15:05'],
  ['zh-CN', '12月3-9日', '12月3 - 9日', '15:05'],
])('days of one month and times are written as in %s', (tag, short, long, time) => {
  setDateLocale(tag);
  expect(formatDays('2026-12-03', '9')).toBe(short);
  expect(formatDays('2026-12-03', '09', 'MMMM', ' - ')).toBe(long);
  expect(dayjs('2026-12-03T15:05').format('h:mm A')).toBe(time);
});
