/*
 * Checks which font, weight and line height a text gets in languages that need another font. The
 * language is shared by the tests, so it is set back after each.
 */
import { StyleSheet } from 'react-native';

import { i18n } from '@/i18n';
import { appFonts } from '@/theme';

import { localFont } from './localFont';

afterEach(() => i18n.changeLanguage('en-CA'));

// 30 × 1.4 gives 42 and 14 × 1.5 gives 21. For Chinese 16 × 1.4 rounds up to 23, so the larger 28
// stays.
it.each([
  ['fr-CA', 'xxxlBold', appFonts.xxxlBold],
  ['vi-VN', 'xxxlBold', { fontWeight: '700', fontSize: 30, lineHeight: 42 }],
  ['th-TH', 'smMedium', { fontWeight: '500', fontSize: 14, lineHeight: 21 }],
  ['zh-CN', 'lineXlRegular', { fontWeight: '400', fontSize: 16, lineHeight: 28 }],
] as const)('sets a text in %s in a font that has its letters (%s)', (locale, name, expected) => {
  i18n.changeLanguage(locale);
  const { fontFamily, ...style } = StyleSheet.flatten(localFont([appFonts[name]]));
  expect({ ...style, ...(fontFamily && { fontFamily }) }).toEqual(expected);
});

it('leaves a style alone that names no face of the app', () => {
  i18n.changeLanguage('th-TH');
  expect(localFont({ fontFamily: undefined, fontSize: 16 })).toEqual({ fontSize: 16 });
});
