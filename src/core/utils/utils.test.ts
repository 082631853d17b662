import { i18n, t } from '@/i18n';
import { analytics } from '@/platform/analytics';
import { inAppBrowser } from '@/platform/inAppBrowser';

import type { AppNavigation } from '../navigationRef';
import {
  color,
  doublePress,
  encodeQueryData,
  entitiesHelper,
  firebaseEventNamesHelper,
  getFirstLoadingWrapper,
  getLinkURL,
  getTimeString,
  normalize,
  numbers,
  parseQueryString,
  pointsHelper,
  reducerHelper,
  validation,
} from '.';

import { toTyped } from './quantity';
import { onChangeWebViewUrl, webView } from './webView';

it('splits a list and its nested lists, each definition on its own level', () => {
  const catalogue = [
    {
      id: 9,
      activities: [{ activityId: 'run', activityUnits: [{ unitId: 1, activities: 'own' }] }],
    },
    { id: 5 },
  ];
  expect(
    normalize.normalizeArray(
      catalogue,
      undefined,
      { entities: 'activities', idAttribute: 'activityId' },
      { entities: 'activityUnits', idAttribute: 'unitId' },
    ),
  ).toEqual({
    ids: [9, 5],
    items: { 9: { id: 9, activities: ['run'] }, 5: { id: 5 } },
    activities: { run: { activityId: 'run', activityUnits: [1] } },
    activityUnits: { 1: { unitId: 1, activities: 'own' } },
  });
  expect(normalize.normalizeArray([])).toEqual({ items: {}, ids: [] });
  expect(catalogue[0]!.activities![0]).toHaveProperty('activityUnits.0.unitId', 1);
});

it('sets a value deep inside and leaves the record as it was', () => {
  const record = Object.freeze({ a: Object.freeze({ b: 1, c: 2 }) });
  expect(reducerHelper.updateDeepProperty(record, 'a.b', 5)).toEqual({ a: { b: 5, c: 2 } });
  expect(reducerHelper.updateDeepProperty({}, ['stream', 42], 'x')).toEqual({
    stream: { 42: 'x' },
  });
});

it('reads and writes queries', () => {
  expect(parseQueryString('?a=1&b=x%20y&c&=d&e=f=g')).toEqual({ a: '1', b: 'x%20y', e: 'f=g' });
  expect(encodeQueryData({ a: 'x y', b: 2 })).toBe('a=x%20y&b=2');
});

it('names inviters', () => {
  const people = ['Ann', 'Bo', 'Cy', 'Di', 'Ed'].map((firstname) => ({ firstname, lastname: 'L' }));
  const text = (count: number) => entitiesHelper.getInvitedByText(people.slice(0, count));
  expect([0, 1, 2, 5].map(text)).toEqual([
    '',
    'Invited by Ann L',
    'Invited by Ann L and Bo L',
    `Invited by Ann L, Bo L and 3 ${t('more')}`,
  ]);
});

it.each([
  [
    validation.isOnlyIntegerOrFloatNumbers,
    ['5', '12345.6789', '123456789', '12.', 'x\n42'],
    ['123456.7', '1.23456', '.5', '-1', '1,5', ''],
  ],
  [
    validation.entityNameValidation,
    ['Team 1', '#run', 'Équipe 5', 'Đội 2', '跑步1', 'ก1'],
    ['#1', ''],
  ],
  [validation.isEmoji, ['a 👍🏽'], ['élan']],
  [
    validation.hasUrlInStr,
    ['see https://tavlinlabs.example/b?c=d', 'www.tavlinlabs.example'],
    ['e.g'],
  ],
  [validation.isTextNaN, ['12abc', '-0x1F'], ['', ' 12 ', '1e3', '0x1F']],
  [
    validation.isEmail,
    ['ann.lee+1@mail.a-b.example'],
    ['ann@b', 'ann @b.example', '.a@b.example', 'a@-b.example', 'a@b@c.example'],
  ],
])('%p accepts %j and refuses %j', (test: (text: string) => unknown, good, bad) => {
  expect(good.filter((text) => !test(text))).toEqual([]);
  expect(bad.filter((text) => test(text))).toEqual([]);
});

it('finds a family, a flag and a skin tone as one emoji each', () => {
  expect(validation.isEmoji('👨‍👩‍👧 🇨🇦 👍🏽')).toHaveLength(3);
});

it.each([
  [numbers.numberWithCommas(-1234567), '-1,234,567'],
  [numbers.numberWithCommasInText(['Walk', '10000steps', 'today']), 'Walk 10,000steps today'],
  [numbers.numberWithCommas('Call 0800 555 0123'), 'Call 0800 555 0123'],
  [numbers.numberWithCommas('12345678901234567'), '12345678901234567'],
  [pointsHelper.formatPoints(1234.5, 'pts'), '1,234.5 pts'],
  [pointsHelper.roundedPoints(0.0005), 0.001],
  [pointsHelper.roundedPoints(1.05), 1.1],
  [pointsHelper.roundedPoints(1e-7), 0],
  [getTimeString(1.5, 'hrs'), '1 hr 30 min'],
  [getTimeString(0.35, 'hrs'), '21 min'],
  [getTimeString(1.5, 'min'), '1 min 30 sec'],
  [getTimeString(2.5, 'km'), '2.5 km'],
  [color.brandColorMaker('#2EBE68', 92), '#d6ffe7'],
  [color.brandColorMaker('2ebe68', 16), '#005221'],
  [color.brandColorMaker('#FF0002', 92), '#ffd6d6'],
  [color.brandColorMaker('#fff', 92), null],
  [color.hexToRgba('#2EBE68', 0.1), 'rgba(46, 190, 104, 0.1)'],
  [color.lightenDarkenColor('#2EBE68', -60), '#00822c'],
  [getLinkURL('tavlinlabs.example/a'), 'http://tavlinlabs.example/a'],
  [getLinkURL('tel:+18005550100'), 'tel:+18005550100'],
  [firebaseEventNamesHelper('week', true), 'ThisWeek'],
  [firebaseEventNamesHelper('all_time'), 'AllTime'],
])('formats %j', (result, expected) => {
  expect(result).toBe(expected);
});

it('writes numbers as the current language does', () => {
  i18n.changeLanguage('de-DE');
  expect([
    pointsHelper.formatPointsValue(12000),
    numbers.numberWithCommas(1234.5),
    numbers.numberWithCommas('1.250 von 10000'),
    getTimeString('2.5', 'km'),
    toTyped(2.5),
  ]).toEqual(['12.000', '1.234,5', '1.250 von 10.000', '2,5 km', '2,5']);
  i18n.changeLanguage('en-CA');
});

it('tells one press from two', () => {
  jest.useFakeTimers();
  const seen: string[] = [];
  const press = doublePress(
    () => seen.push('single'),
    () => seen.push('double'),
  );
  for (const wait of [300, 600, 600]) {
    press();
    jest.advanceTimersByTime(wait);
  }
  expect(seen).toEqual(['double', 'single']);
  jest.useRealTimers();
});

it('knows the end of a first load, and of no later one', () => {
  let state = { isLoading: false, isFirstLoaded: false };
  const seen = [false, true, false, true, false].map((isLoading) => {
    state = { ...state, ...getFirstLoadingWrapper({ isLoading }, state) };
    return state.isFirstLoaded;
  });
  expect(seen).toEqual([false, false, true, true, true]);
});

describe('web pages', () => {
  const navigate = jest.fn();
  const navigation = { navigate } as unknown as AppNavigation;

  it.each([
    ['https://tavlinlabs.example/a?token=1#b', navigation, true],
    ['https://tavlinlabs.example/a?token=1#b', undefined, false],
    ['http://tavlinlabs.example/a?token=1#b', navigation, false],
  ])('opens %s inside the app only when it is secure', (url, from, isInside) => {
    webView(from, { url });
    expect(navigate).toHaveBeenCalledTimes(isInside ? 1 : 0);
    expect(jest.mocked(inAppBrowser.open).mock.calls).toEqual(isInside ? [] : [[url]]);
    const logged = JSON.stringify(jest.mocked(analytics.log).mock.calls);
    expect(logged).toContain('tavlinlabs.example/a');
    expect(logged).not.toContain('token');
  });

  it.each([
    ['http://www.tavlinlabs.example#part', 0],
    ['https://tavlinlabs.example/?page=2', 1],
  ])('an embedded page that leads to %s opens %i page', (url, count) => {
    const view = { stopLoading: jest.fn(), goBack: jest.fn() };
    const state = { url, loading: true, canGoBack: true, navigationType: 'click' };
    onChangeWebViewUrl(state, navigation, view, 'https://tavlinlabs.example/');
    expect(navigate).toHaveBeenCalledTimes(count);
    expect(view.goBack).toHaveBeenCalledTimes(count);
  });
});
