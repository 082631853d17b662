/** How often the member has changed something of each kind. */
const changes = new Map<string, number>();

/** A change by the member. What was asked for before its end may have been answered without it. */
export async function changing<Answer>(kind: string, change: Promise<Answer>): Promise<Answer> {
  try {
    return await change;
  } finally {
    changes.set(kind, (changes.get(kind) ?? 0) + 1);
  }
}

/** Asks again when the member has changed something of the kind meanwhile: a late answer would undo it. */
export async function upToDate<Answer>(kind: string, ask: () => Promise<Answer>): Promise<Answer> {
  const asked = changes.get(kind);
  const answer = await ask();
  return changes.get(kind) === asked ? answer : upToDate(kind, ask);
}
