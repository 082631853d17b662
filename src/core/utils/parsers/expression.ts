const FUNCTIONS = new Map<string, (...values: number[]) => number>(
  (['abs', 'ceil', 'exp', 'floor', 'log', 'max', 'min', 'pow', 'round', 'sqrt'] as const).map(
    (name) => [name, Math[name]],
  ),
);

const TOKEN = /\s*(\d+\.?\d*(?:e[+-]?\d+)?|\.\d+(?:e[+-]?\d+)?|[a-z]+|[-+*/^(),])/iy;

function tokenize(text: string): string[] {
  const tokens: string[] = [];
  const source = text.trimEnd();
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < source.length) {
    const at = TOKEN.lastIndex;
    const match = TOKEN.exec(source);
    if (!match) throw new Error(`Not an arithmetic expression at ${at}`);
    tokens.push(match[1]!);
  }
  return tokens;
}

/**
 * The value of an arithmetic expression out of a server's formula: numbers, + - * / ^, parentheses and
 * common functions. Anything else throws.
 */
export function stringExpressionToValue(text: string): number {
  const tokens = tokenize(text);
  let at = 0;

  const take = (...wanted: string[]): string | undefined =>
    wanted.includes(tokens[at]!) ? tokens[at++] : undefined;
  const expect = (wanted: string): void => {
    if (!take(wanted)) throw new Error(`Expected "${wanted}" before "${tokens[at] ?? 'the end'}"`);
  };

  function sum(): number {
    let value = product();
    for (let sign = take('+', '-'); sign; sign = take('+', '-')) {
      value += sign === '+' ? product() : -product();
    }
    return value;
  }

  function product(): number {
    let value = signed();
    for (let sign = take('*', '/'); sign; sign = take('*', '/')) {
      if (sign === '*') value *= signed();
      else value /= signed();
    }
    return value;
  }

  function signed(): number {
    const sign = take('+', '-');
    if (sign) return sign === '-' ? -signed() : signed();
    const base = single();
    return take('^') ? base ** signed() : base;
  }

  function single(): number {
    if (take('(')) {
      const value = sum();
      expect(')');
      return value;
    }
    const token = tokens[at++] ?? '';
    const call = FUNCTIONS.get(token);
    if (!call) {
      if (!/^[\d.]/.test(token)) throw new Error(`"${token}" is no number`);
      return Number(token);
    }
    expect('(');
    const values = [sum()];
    while (take(',')) values.push(sum());
    expect(')');
    return call(...values);
  }

  const value = sum();
  if (at < tokens.length) throw new Error(`"${tokens[at]}" follows the expression`);
  return value;
}
