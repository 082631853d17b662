// The tables of texts: every language has the English keys, and the code asks for none but these.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const TEXTS = 'src/i18n/texts';
const SOURCE = 'en_CA';
/** Letters of the languages that don't write in Latin ones. */
const SCRIPTS = { th_TH: /\p{Script=Thai}/u, zh_CN: /\p{Script=Han}/u };

/**
 * Shared by all the checks below, which add to it and go on, so that one run reports everything;
 * it is printed at the end and decides the exit code.
 */
const problems = [];
const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));
const entries = (folder) => readdirSync(folder, { withFileTypes: true });

/**
 * Gives the tables by file name, not merged, since keys are later compared file by file.
 */
function readLanguage(language) {
  const files = entries(`${TEXTS}/${language}`).filter(({ name }) => name.endsWith('.json'));
  return Object.fromEntries(
    files.map(({ name }) => [name, readJson(`${TEXTS}/${language}/${name}`)]),
  );
}

/**
 * The distinct placeholders, sorted, so a translation may reorder or repeat them: "%{total}, %{n},
 * %{n}" and "%{n} of %{total}" both give "%{n},%{total}".
 */
const placeholders = (text) => [...new Set(text.match(/%\{\w+\}/g))].sort().join();
/** What screens rely on when they join texts: blanks at both ends and the number of lines. */
const frame = (text) =>
  [/^\s*/, /\s*$/].map((end) => end.exec(text)[0].replaceAll('\u00a0', ' ')).join('|') +
  text.split('\n').length;

/**
 * Reports the first difference only. Two empty texts pass, since an English text that is empty has
 * to stay so in every language.
 */
function compare(where, key, english, text) {
  const wrong = (what) => problems.push(`${where} "${key}": ${what}`);
  if (!text !== !english) wrong(english ? 'is empty' : 'has to be empty');
  else if (placeholders(text) !== placeholders(english))
    wrong(`has the placeholders ${placeholders(text) || 'none'}, not ${placeholders(english)}`);
  else if (frame(text) !== frame(english))
    wrong('differs from the English text in its outer blanks or its line breaks');
}

const source = readLanguage(SOURCE);
const english = Object.assign({}, ...Object.values(source));

/**
 * Merging the files into one table lets a later file overwrite a key of an earlier one without a
 * word, so a key with two homes is reported here.
 */
const homes = new Map();
for (const [file, texts] of Object.entries(source)) {
  for (const key of Object.keys(texts)) {
    const home = homes.get(key);
    if (home) problems.push(`${SOURCE} "${key}": stands in ${home} and in ${file}`);
    homes.set(key, file);
  }
}

/**
 * Only folders count as languages; en_AU.json lies beside them and is checked on its own further
 * down.
 */
const languages = entries(TEXTS).filter((entry) => entry.isDirectory() && entry.name !== SOURCE);
const tables = Object.fromEntries(languages.map(({ name }) => [name, readLanguage(name)]));

for (const [language, table] of Object.entries(tables)) {
  for (const [file, texts] of Object.entries(source)) {
    // A missing file counts as an empty table, so each of its keys is reported as lacking.
    const own = table[file] ?? {};
    const keys = Object.keys(texts);
    // Joined in order, so this catches a changed order and surplus keys as well; the loop below
    // only sees keys that English has.
    if (Object.keys(own).join('\n') !== keys.join('\n'))
      problems.push(`${language}/${file}: its keys are not the English ones in their order`);
    for (const key of keys) {
      if (key in own) compare(`${language}/${file}`, key, texts[key], own[key]);
      else problems.push(`${language}/${file}: lacks "${key}"`);
    }
  }
}

// Told, not enforced: what may have been left in English. Names are the same in every language.
const flat = Object.entries(tables).map(([language, table]) => [
  language,
  Object.assign({}, ...Object.values(table)),
]);
/**
 * Keys whose text differs from English in at least one language. One that is the same everywhere,
 * such as a name, would only raise the shares.
 */
const words = Object.keys(english).filter((key) =>
  flat.some(([, texts]) => texts[key] !== english[key]),
);
for (const [language, texts] of flat) {
  const same = words.filter((key) => texts[key] === english[key]);
  // A language without an entry in SCRIPTS gives undefined here, not false, so none of its texts
  // are listed.
  const foreign = words.filter((key) => SCRIPTS[language]?.test(texts[key]) === false);
  const share = ((100 * same.length) / words.length).toFixed(1);
  console.log(`${language}: ${share} % as in English`);
  if (foreign.length) console.log(`  without a letter of its script: ${foreign.join(', ')}`);
}

// This table holds just what differs from the Canadian texts: an unknown key or an identical text
// is a problem, and the rest must keep placeholders and frame like any translation.
for (const [key, text] of Object.entries(readJson(`${TEXTS}/en_AU.json`))) {
  if (english[key] === undefined) problems.push(`en_AU "${key}": there is no such key`);
  else if (english[key] === text) problems.push(`en_AU "${key}": the text is the Canadian one`);
  else compare('en_AU', key, english[key], text);
}

// The wording that the platform's other front ends and its help pages share.
for (const line of readFileSync('scripts/agreed-texts.txt', 'utf8').trimEnd().split('\n')) {
  // A line is eight hex digits, one separating character and the key, which therefore starts at
  // position 9.
  const [agreed, key] = [line.slice(0, 8), line.slice(9)];
  // The file keeps only the start of a hash, not the wording itself. Any change to the text, even
  // a blank, gives another digest, and the message shows the new one.
  const digest = createHash('sha256')
    .update(english[key] ?? '')
    .digest('hex')
    .slice(0, 8);
  if (digest !== agreed) problems.push(`${SOURCE} "${key}": the wording is agreed (now ${digest})`);
}

const sources = (folder) =>
  entries(folder).flatMap((entry) => {
    const full = path.join(folder, entry.name);
    if (entry.isDirectory()) return sources(full);
    return /\.tsx?$/.test(entry.name) && !/\.test\./.test(entry.name) ? [full] : [];
  });

const escape = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
/** The keys that a template can produce: `core.noConnection.${part}` stands for three. */
const patternOf = (template) =>
  new RegExp(
    `^${template
      .split(/\$\{[^}]*\}/)
      .map(escape)
      .join('.+')}(\\.|$)`,
  );

const allKeys = Object.keys(english);
/**
 * The first parts of dotted keys, "core" for "core.noConnection"; they keep CONSTANT from taking
 * any dotted string for a key.
 */
const groups = [
  ...new Set(allKeys.filter((key) => key.includes('.')).map((key) => key.split('.')[0])),
];
// What a look-up names, but for texts that it only compares, and dotted keys in tables of constants.
const LOOKUP = /(?:\bt|i18n\.group)\(([^(){,]*(?:\$\{[^}]*\}[^(){,]*)*)/g;
/**
 * The first alternative swallows a compared string without capturing it. In "kind === 'x' ? 'a.b'
 * : 'c.d'" it uses up 'x', so only a.b and c.d come out as names; the empty match is filtered out
 * below.
 */
const NAME = /[=!]== *'[^'\n]*'|'([^'\n]+)'|`([^`\n]+)`/g;
const CONSTANT = new RegExp(`['"]((?:${groups.map(escape).join('|')})\\.[\\w.&]+)['"]`, 'g');

for (const file of sources('src')) {
  const code = readFileSync(file, 'utf8');
  const looked = [...code.matchAll(LOOKUP)].flatMap(([, argument]) => [...argument.matchAll(NAME)]);
  const names = [...looked, ...code.matchAll(CONSTANT)].map(([, key, template]) => key ?? template);
  for (const name of new Set(names.filter(Boolean))) {
    // A name may be a whole key or its beginning up to a dot: "core.noConnection" is met by
    // "core.noConnection.title", but not by "core.noConnections".
    const pattern = patternOf(name);
    if (!allKeys.some((key) => pattern.test(key))) problems.push(`${file}: no table has "${name}"`);
  }
}

for (const problem of problems) console.error(problem);
process.exitCode = problems.length ? 1 : 0;
