import type { ReactElement, ReactNode } from 'react';

import * as parsers from '.';

const Text = ({ children }: { children?: ReactNode }) => children;

const link = (address: string, text: string) => `<a href="${address}">${text}</a>`;
const U = 'https://tavlinlabs.example/terms';

it.each([
  [parsers.removeAllHtmlTags, '<p>Hi <b>there</b></p>', 'Hi there'],
  [parsers.removeAllHtmlTags, 'a < b', 'a < b'],
  [parsers.replaceAllBr, 'a<BR />b<br/>c<br>d', 'a\nb\nc<br>d'],
  [parsers.replaceUrlsFromAllHref, `<a target="T" href='${U}'>site</a>`, `${U}site</a>`],
  [parsers.replaceBrAndATagsWithItsHref, `one<br />see ${link(U, 'it')}`, 'one\nsee it'],
  [
    parsers.htmlDecode,
    'Fish &amp; chips &#8364;5 &#x1F600; &ngtr; &nosuch; &#146;&#0;',
    'Fish & chips €5 😀 ≯ &nosuch; ’\ufffd',
  ],
  [parsers.fixAmpersand, 'A &amp; B &amp; C', 'A & B &amp; C'],
  [parsers.toNumbers, '12 weeks', '12'],
  [parsers.replacePDFUrl, 'https://a.example/b.PDF', 'https://a.example/b.PDF'],
])('%p turns %j into %j', (parse, text, expected) => {
  expect(parse(text)).toBe(expected);
});

it('shows links by their addresses and tells their texts', () => {
  const text = `Read the terms: ${link(U, 'terms')} or ${link(`${U}/2$&`, 'terms')}.<br />Thanks`;
  expect(parsers.replaceBrAndATagsWithItsHrefAndReturnLinks(text)).toEqual({
    text: `Read the terms: ${U} or ${U}/2$&.\nThanks`,
    links: { [U]: 'terms', [`${U}/2$&`]: 'terms' },
  });
});

it('sends PDF files to the viewer and plain images to the proxy', () => {
  const viewer = parsers.replacePDFUrl('https://a.example/b.pdf').replace(/https:\/\/a\..*/, '');
  expect(viewer).toMatch(/^https:\/\/.+\/gview\?embedded=true&url=$/);
  expect(parsers.replacePDFLinks(`${link('x.pdf', 'A')} ${link('y', 'B')}`)).toBe(
    `${link(`${viewer}x.pdf`, 'A')} ${link('y', 'B')}`,
  );
  expect(parsers.getSecureImageUrl('http://a.example/b.png')).toMatch(
    /^https:\/\/.+\?url=a\.example\/b\.png$/,
  );
  expect(parsers.getSecureImageUrl('')).toBeUndefined();
});

/** Elements as "[text]", so that a whole message reads as a list. */
const show = (pieces: unknown[]) =>
  pieces.map((piece) =>
    typeof piece === 'string'
      ? piece
      : `[${(piece as ReactElement<{ children: string }>).props.children}]`,
  );

it.each([
  [
    '{user} liked your post',
    { user: link('U', 'Ann Lee') },
    ['[Ann Lee ]', 'liked your post '],
    [['U']],
  ],
  ['Congrats {name}!', { name: 'Ann &amp; Bo' }, ['Congrats ', '[Ann & Bo! ]'], []],
  ['{a} {b} done', { a: 1, b: '$&' }, ['[1 ]', '[$& ]', 'done '], []],
  ['\\{points\\} earned by {who}', { points: 50 }, ['[50 ]', 'earned by {who} '], []],
  ['Hello {name}', undefined, ['Hello {name} '], []],
])('reads the notification %j', (template, values, expected, links) => {
  const result = parsers.parseNotificationMessage(template, values, Text);
  expect(show(result.fullText)).toEqual(expected);
  expect(result.links).toEqual(links);
});

it.each([
  [
    '{user.name} joined {group}',
    { user: { name: 'Ann' }, group: 'R&amp;D' },
    ['', '[Ann]', ' joined ', '[R&D]', ''],
  ],
  ['{x} and {x}', { x: null }, ['', '[]', ' and ', '[]', '']],
  ['{a.b}!', { b: 1 }, ['', '[1]', '!']],
  ['{app_name} says {nothing}hi', { app_name: 'A' }, ['', '[Tavlin]', ' says ', 'hi']],
  ['plain', {}, ['plain']],
])('styles the values of %j', (template, values, expected) => {
  const onPress = jest.fn();
  const pieces = parsers.generateStringWithValuesStyled(
    template,
    values,
    { all: 1 },
    onPress,
    Text,
    false,
    'Tavlin',
  );
  expect(show(pieces)).toEqual(expected);
  const first = pieces[1] as ReactElement<{ onPress(event: string): void }> | undefined;
  first?.props.onPress('event');
  if (first)
    expect(onPress).toHaveBeenCalledWith('event', template.slice(1, template.indexOf('}')));
});

it('fills a template once: what a member wrote is no placeholder', () => {
  const values = { name: '{secret}', secret: 'x' };
  expect(parsers.generateStringWithValues('{name}, {secret}, {no}', values)).toBe(
    '{secret}, x, {no}',
  );
});

it.each([
  ['2*(3+4)', 14],
  ['72 / 2.5 - -1', 29.8],
  ['-2^2 + 2^3^0', -2],
  ['max(1, sqrt(9)) * 1e-1', 0.30000000000000004],
])('computes %s', (expression, value) => {
  expect(parsers.stringExpressionToValue(expression)).toBe(value);
});

it.each(['', '2 +', '2 2', '(1', 'x', 'alert(1)', '1; 2', 'constructor(1)'])(
  'refuses %j as an expression',
  (expression) => {
    expect(() => parsers.stringExpressionToValue(expression)).toThrow();
  },
);
