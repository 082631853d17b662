import { i18n, inSentence } from '.';

test.each([
  ['en-CA', ['days', 'daily', 'goal']],
  ['fr-CA', ['jours', 'par jour', 'objectif']],
  // German nouns keep their capital.
  ['de-AT', ['Tage', 'täglich', 'Ziel']],
  ['da-DK', ['dage', 'dagligt', 'mål']],
])('labels of %s as words inside a sentence', (tag, words) => {
  i18n.changeLanguage(tag);
  expect(['days', 'daily', 'goal'].map((key) => inSentence(i18n.t(key)))).toEqual(words);
});
