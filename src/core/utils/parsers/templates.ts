import { createElement, type ElementType, type ReactElement, type ReactNode } from 'react';

import { getLinkAddresses, removeAllHtmlTags } from './html';
import { htmlDecode } from './htmlDecode';

type Values = Record<string, unknown>;

const PLACEHOLDER = /{.+?}/g;
const BOLD = { fontWeight: 'bold' } as const;

const toText = (value: unknown) => String(value ?? '');
const nameOf = (placeholder: string) => placeholder.slice(1, -1);

/**
 * A notification's message as plain runs and bold values, and the addresses of the links in each value.
 * Words are what stands between blanks; a word that holds a placeholder is bold as a whole.
 */
export function parseNotificationMessage(
  template: string,
  values: Values | null | undefined,
  Text: ElementType,
): { fullText: ReactNode[]; links: string[][] } {
  const names = Object.keys(values ?? {});
  const fullText: ReactNode[] = [];
  const links: string[][] = [];
  let run = '';
  const endRun = () => {
    if (run) fullText.push(run);
    run = '';
  };

  const words = template.replace('\\}', '}').replace('\\{', '{').split(' ');
  words.forEach((word, index) => {
    const name = names.find((one) => word.includes(`{${one}}`));
    if (name === undefined) {
      run += `${word} `;
      return;
    }
    endRun();
    const value = toText(values![name]);
    const addresses = getLinkAddresses(value);
    if (addresses.length) links.push(addresses);
    const shown = htmlDecode(word.replace(`{${name}}`, () => removeAllHtmlTags(value)));
    fullText.push(createElement(Text, { key: index, style: BOLD }, `${shown} `));
  });
  endRun();
  return { fullText, links };
}

/**
 * The value that a placeholder's name leads to. A dotted name goes through nested records and stays where
 * it is at a step that the record lacks.
 */
function find(values: Values, name: string): { value: unknown } | undefined {
  const steps = name.split('.');
  const last = steps.pop()!;
  let current: unknown = values;
  for (const step of steps) {
    if (current === null || current === undefined) return undefined;
    if (Object.hasOwn(current, step)) current = (current as Values)[step];
  }
  const isFound = current !== null && current !== undefined && Object.hasOwn(current, last);
  return isFound ? { value: (current as Values)[last] } : undefined;
}

/** The template with its values filled in; placeholders without one stay as written. */
export const generateStringWithValues = (template: string, values: Values): string =>
  template.replace(PLACEHOLDER, (placeholder) => {
    const found = find(values, nameOf(placeholder));
    return found ? toText(found.value) : placeholder;
  });

type Press<E> = (event: E, name: string) => void;

/**
 * The template as plain texts and, between them, text elements with the values. Styles go by the
 * placeholder's name, and "all" is for each. A placeholder without a value leaves no element.
 */
export function generateStringWithValuesStyled<E = unknown>(
  template: string,
  values: Values,
  styles: Record<string, unknown> | null | undefined,
  onPress: Press<E> | null | undefined,
  Text: ElementType,
  isWeb = false,
  appName?: string,
): (string | ReactElement)[] {
  const placeholders: string[] = template.match(PLACEHOLDER) ?? [];
  const texts = template.split(PLACEHOLDER);
  const pieces: (string | ReactElement)[] = [texts[0]!];

  placeholders.forEach((placeholder, index) => {
    const name = nameOf(placeholder);
    const found = find(values, name);
    if (found) {
      const style = [styles?.all, styles?.[name]].filter(Boolean);
      const press = onPress ? (event: E) => onPress(event, name) : undefined;
      const text = name === 'app_name' && appName ? appName : htmlDecode(toText(found.value));
      const isRepeated = placeholders.indexOf(placeholder) < index;
      pieces.push(
        createElement(
          Text,
          {
            key: isRepeated ? `${name} ${index}` : name,
            ...(press && { [isWeb ? 'onClick' : 'onPress']: press }),
            ...(style.length > 0 && (isWeb ? { className: style.join(' ') } : { style })),
          },
          text,
        ),
      );
    }
    pieces.push(texts[index + 1]!);
  });
  return pieces;
}
