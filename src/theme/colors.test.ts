/*
 * Checks the palette of each edition, what a company's brand changes in it, and the shades derived
 * from a colour. Each test loads the theme anew through `loadTheme`, so a brand written by one
 * doesn't reach the next.
 */
import type * as Theme from '.';

const GREENS = ['#1AB58F', '#2EBE68'];

function loadTheme(edition: string): typeof Theme {
  // The palette is chosen while the module loads, so a cached copy would keep the former edition.
  // `doMock` isn't hoisted and can therefore use `edition`.
  jest.resetModules();
  jest.doMock('@/platform/settings', () => ({ settings: { edition } }));
  return require('.');
}

test.each([
  ['tavlin', '#2EBE68', 'rgb(53,206,115)', '#137AC9', GREENS],
  ['vimbo', '#2EBE68', 'rgb(53,206,115)', '#137AC9', GREENS],
  ['myfernwise', '#D90432', 'rgb(239,4,55)', '#2E92E9', ['#D90432', '#D90432']],
  ['quarn', '#4B286D', 'rgb(82,44,120)', '#4B286D', GREENS],
])('the %s edition has its own colours', (edition, primary, primaryLighten, secondary, pair) => {
  const { baseColors } = loadTheme(edition);
  expect(baseColors).toMatchObject({ primary, primaryLighten, secondary });
  expect([baseColors.dashboardLeftGradient, baseColors.dashboardRightGradient]).toEqual(pair);
});

test('a company colours what is drawn later, and nothing that was built before', () => {
  const { baseColors, layoutStyle, updateColors } = loadTheme('tavlin');
  updateColors({ primary: '#123456' });
  expect(baseColors).toMatchObject({ primary: '#123456', primaryLighten: 'rgb(53,206,115)' });
  expect(layoutStyle.bgPrimary.backgroundColor).toBe('#2EBE68');
});

test('shades are made of any colour that a company may give', () => {
  const { getDarkenColor, getLightenColor } = loadTheme('tavlin');
  // White has lightness 1; a tenth less is 0.9, and 0.9 × 255 = 229.5 rounds to 230.
  expect(getDarkenColor('white', 0.1)).toBe('rgb(230,230,230)');
  expect(getLightenColor('hsl(0, 0%, 0%)', 0.5)).toBe('rgb(0,0,0)');
  expect(getLightenColor('rgb(217, 4, 50)', 0.1)).toBe('rgb(239,4,55)');
  expect(() => getLightenColor('corporate blue', 0.1)).toThrow('corporate blue');
});
