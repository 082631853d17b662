import type { Id } from '@/challenges/model';
import type { SelectOption } from '@/ui';

export interface Option {
  id: Id;
  label: string;
  referenceName?: string;
}

/** What the leaderboards are narrowed to. A challenge wins over an activity. */
export interface Choice {
  time?: Option;
  activity?: Option;
  challenge?: Option;
}

export const isSame = (one?: { id: Id }, other?: { id: Id }): boolean =>
  String(one?.id) === String(other?.id);

export const findIn = <T extends { id: Id }>(
  options: readonly T[],
  option: SelectOption,
): T | undefined => options.find((one) => isSame(one, option as { id: Id }));
