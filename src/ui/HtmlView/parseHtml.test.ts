/*
 * Pins down how parseHtml turns markup into text and looks. The table compares only the joined
 * text of the runs; the last test compares the runs themselves.
 */
import { parseHtml } from './parseHtml';

/**
 * Knows just the one entity that the cases use, so the tests do not depend on the app's decoder.
 */
const decode = (text: string) => text.replaceAll('&amp;', '&');
const read = (html: string) => parseHtml(html, decode);
const textOf = (html: string) =>
  read(html)
    .map(({ text }) => text)
    .join('');

it.each([
  ['plain text', 'Ann &amp; Bo', 'Ann & Bo'],
  ['line breaks of the text', 'One\n\nTwo', 'One\n\nTwo'],
  ['break tags', 'One<br />Two<br><br>Three', 'One\nTwo\n\nThree'],
  ['paragraphs', '<p>One</p>\n<p>Two</p>\n', 'One\n\nTwo'],
  ['lists', 'Bring<ul><li>shoes</li> <li>water</li></ul>', 'Bring\n\n•  shoes\n•  water'],
  ['numbered lists', '<ol><li>walk</li><li>rest</li></ol>', '1. walk\n2. rest'],
  ['scripts', 'Hi<script>alert("a > b")</script> there', 'Hi there'],
  ['a lone angle', 'a < b and 3 > 2', 'a < b and 3 > 2'],
  ['tags that never end', '<b>One<i>Two', 'OneTwo'],
  ['nothing', '', ''],
])('reads %s', (_name, html, text) => expect(textOf(html)).toBe(text));

// The ampersand in the address must come out decoded, and the link must inherit the bold of the
// element around it.
it('keeps the look of nested tags, and the address of links', () => {
  const html =
    'See <strong>our <a target="_blank" href=\'https://a.example/?b=1&amp;c=2\'>terms</a></strong>';
  expect(read(html)).toEqual([
    { text: 'See ' },
    { text: 'our ', isBold: true },
    { text: 'terms', isBold: true, href: 'https://a.example/?b=1&c=2' },
  ]);
});
