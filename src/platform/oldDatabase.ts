import { openDatabaseAsync } from 'expo-sqlite';

export interface OldEntry {
  key: string;
  value: string;
}

/**
 * Hands the rows of the previous app generation's database to `pick`, in one transaction with the
 * rows that it answers to add.
 */
export async function migrateOldDatabase(
  name: string,
  pick: (rows: OldEntry[]) => OldEntry[],
): Promise<void> {
  const database = await openDatabaseAsync(name);
  try {
    await database.withTransactionAsync(async () => {
      const rows = await database.getAllAsync<OldEntry>('SELECT * from keyvaluepairs');
      for (const { key, value } of pick(rows)) {
        await database.runAsync('INSERT INTO keyvaluepairs (key, value) VALUES (?, ?)', key, value);
      }
    });
  } catch {
    // Without that table there was no previous generation.
  } finally {
    await database.closeAsync();
  }
}
