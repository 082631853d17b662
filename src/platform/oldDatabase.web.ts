import type { OldEntry } from './oldDatabase';

// "preview.oldDatabase" holds rows as a phone would that had the previous generation installed.
const KEY = 'preview.oldDatabase';

export async function migrateOldDatabase(
  _name: string,
  pick: (rows: OldEntry[]) => OldEntry[],
): Promise<void> {
  const rows = JSON.parse(localStorage.getItem(KEY) ?? '[]') as OldEntry[];
  if (rows.length) localStorage.setItem(KEY, JSON.stringify([...rows, ...pick(rows)]));
}
