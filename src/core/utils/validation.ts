const QUANTITY = /^[0-9]{1,5}\.?[0-9]{0,4}$/gm;

const NAME_START = /^[\p{L}\p{N}\s.+_&-]/u;
const DIGIT = /[0-9]/;

const EMOJI =
  /(?:[\u2700-\u27bf]|(?:\ud83c[\udde6-\uddff]){2}|[\ud800-\udbff][\udc00-\udfff])[\ufe0e\ufe0f]?(?:[\u0300-\u036f\ufe20-\ufe23\u20d0-\u20f0]|\ud83c[\udffb-\udfff])?(?:\u200d(?:[^\ud800-\udfff]|(?:\ud83c[\udde6-\uddff]){2}|[\ud800-\udbff][\udc00-\udfff])[\ufe0e\ufe0f]?(?:[\u0300-\u036f\ufe20-\ufe23\u20d0-\u20f0]|\ud83c[\udffb-\udfff])?)*/g;
const SYMBOL =
  /(\u00a9|\u00ae|[\u2000-\u3300]|\ud83c[\ud000-\udfff]|\ud83d[\ud000-\udfff]|\ud83e[\ud000-\udfff])/g;

const TAG_LIKE = /(<([^>]+)>)/gim;

// Scheme, credentials, host, port, path, query and fragment; all but the host may be missing.
const ADDRESS =
  /(([\w]+:)?\/\/)?(([\d\w]|%[a-fA-f\d]{2,2})+(:([\d\w]|%[a-fA-f\d]{2,2})+)?@)?([\d\w][-\d\w]{0,253}[\d\w]\.)+[\w]{2,63}(:[\d]+)?(\/([-+_~.\d\w]|%[a-fA-f\d]{2,2})*)*(\?(&?([-+_~.\d\w]|%[a-fA-f\d]{2,2})=?)*)?(#([-+_~.\d\w]|%[a-fA-f\d]{2,2})*)?/gi;

const MAILBOX = /^[\w!#$%&'*+/=?^`{|}~\u00a1-\uffff-]+(\.[\w!#$%&'*+/=?^`{|}~\u00a1-\uffff-]+)*$/;
const LABEL = '[a-z\\d\\u00a1-\\uffff](?:[a-z\\d\\u00a1-\\uffff-]{0,61}[a-z\\d\\u00a1-\\uffff])?';
const DOMAIN = new RegExp(
  `^(?:${LABEL}\\.)+(?:[a-z\\u00a1-\\uffff]{2,63}|xn--[a-z\\d-]{2,59})$`,
  'i',
);

type Matches = RegExpMatchArray | null;
type Text = string | null | undefined;

const findAll = (text: Text, pattern: RegExp): Matches => (text ? text.match(pattern) : null);

/** Quantities as members type them: digits and a point, line by line. */
export const isOnlyIntegerOrFloatNumbers = (text: Text): Matches => findAll(text, QUANTITY);

/** Refuses a name that begins with an unusual character and holds a digit, and the empty one. */
export const entityNameValidation = (name: Text): boolean =>
  Boolean(name) && (NAME_START.test(name!) || !DIGIT.test(name!));

export const isEmoji = (text: Text): Matches => findAll(text, EMOJI);

export const isStringIncludeHTML = (text: Text): Matches => findAll(text, TAG_LIKE);

/** The web addresses in a text; a scheme is not required. */
export const hasUrlInStr = (text: Text): Matches => findAll(text, ADDRESS);

/** Whether a value can't be read as a number; an empty text reads as 0. */
export const isTextNaN = (value: unknown): boolean => Number.isNaN(Number(value));

export const removeEmojiFromText = (text: string): string => text.replace(SYMBOL, '');

export function isEmail(text: Text): boolean {
  const [, mailbox = '', domain = ''] = /^(.{1,64})@([^@]{1,253})$/.exec(text ?? '') ?? [];
  return MAILBOX.test(mailbox) && DOMAIN.test(domain);
}

export const isNumeric = (value: unknown): boolean => /^[+-]?\d*\.?\d+$/.test(String(value));
