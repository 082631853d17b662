// The project's own lint rules.
import path from 'node:path';

/** The floors from the ground up; a file imports from its own and from those below it. */
const FLOORS = [
  ['platform'],
  ['i18n', 'theme'],
  ['core'],
  ['session'],
  ['ui'],
  ['*'], // the features
  ['app'],
];
const FEATURES = FLOORS.findIndex(([name]) => name === '*');

const layerOf = (file) => {
  const index = FLOORS.findIndex((names) => names.includes(file.split('/')[0]));
  return index < 0 ? FEATURES : index;
};

/** A feature's folder: "events", or "challenges/model" where a feature has parts of its own. */
const SPLIT = ['challenges', 'people', 'home', 'rewards'];
const featureOf = (file) => {
  const [top, part] = file.split('/');
  return SPLIT.includes(top) && part && !part.includes('.') ? `${top}/${part}` : top;
};

/** A file beside a feature's parts speaks for all of them. */
const isWithin = (file, feature) =>
  featureOf(file) === feature || featureOf(file).startsWith(`${feature}/`);

const sourceRoot = `${path.sep}src${path.sep}`;
const inSource = (filename) => {
  const at = filename.lastIndexOf(sourceRoot);
  return at < 0 ? null : filename.slice(at + sourceRoot.length).replaceAll('\\', '/');
};

const layers = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const file = inSource(context.filename);
    if (!file || /\.test\.tsx?$/.test(file)) return {};
    const check = (node) => {
      const name = node.source?.value;
      if (typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return;
      const target = name.startsWith('@/')
        ? name.slice(2)
        : path.posix.join(path.posix.dirname(file), name);
      const [from, to] = [layerOf(file), layerOf(target)];
      if (to > from) {
        context.report({ node, message: `${featureOf(file)} may not import from ${target}.` });
      } else if (to === FEATURES && from === FEATURES && !isWithin(target, featureOf(file))) {
        if (target !== featureOf(target)) {
          context.report({ node, message: `Import another feature through its index: ${target}.` });
        }
      }
    };
    return {
      ImportDeclaration: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
      ImportExpression: check,
    };
  },
};

/** Elements that draw text, or hand it to one that does. */
const TEXT_ELEMENT = /Text|Highlight|^Trans$|^(title|style|option|p|b|span)$/;

const bareText = {
  meta: { type: 'problem', schema: [] },
  create: (context) => ({
    JSXText(node) {
      if (!node.value.trim()) return;
      const name = context.sourceCode.getText(node.parent.openingElement?.name);
      const message = TEXT_ELEMENT.test(name)
        ? 'Texts that members see come from the translator.'
        : 'Text outside a text element crashes a phone.';
      context.report({ node, message });
    },
    JSXExpressionContainer(node) {
      const { expression, parent } = node;
      if (parent.type !== 'JSXElement' || expression.type !== 'LogicalExpression') return;
      if (expression.operator !== '&&') return;
      // An empty text or a 0 on the left would be drawn as it is.
      const { left } = expression;
      const isText =
        left.type === 'MemberExpression' && left.property.name === 'length'
          ? true
          : left.type === 'Literal' && typeof left.value !== 'boolean';
      if (isText) context.report({ node, message: 'Compare the length: a 0 would be drawn.' });
    },
  }),
};

const COLOR = /^(#[0-9a-f]{3,8}|rgba?\(.*\))$/i;
const themeColors = {
  meta: { type: 'problem', schema: [] },
  create: (context) => ({
    Literal(node) {
      if (typeof node.value === 'string' && COLOR.test(node.value)) {
        context.report({ node, message: 'Colours come from the theme.' });
      }
    },
  }),
};

export default {
  rules: { layers, 'bare-text': bareText, 'theme-colors': themeColors },
};
