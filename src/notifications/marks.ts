type Mark = 'read' | 'clicked';

/** How often the platform has agreed to mark every notification. */
const agreed: Record<Mark, number> = { read: 0, clicked: 0 };

export function noteAllMarked(mark: Mark): void {
  agreed[mark] += 1;
}

/**
 * Opening the list asks for it and marks it at the same time, and an answer may show how things stood
 * before. Called with the question, this gives a function that tells with the answer which marks every
 * notification has got in between.
 */
export function followMarks(): () => Partial<Record<Mark, 1>> {
  const { read, clicked } = agreed;
  return () => ({
    ...(agreed.read > read && { read: 1 as const }),
    ...(agreed.clicked > clicked && { clicked: 1 as const }),
  });
}
