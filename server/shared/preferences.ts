import type { PreferenceRow } from '../data/preferences';
import type { World } from '../world';

const choicesOf = (world: World) => world.store('preferences', () => new Map<string, boolean>());

/** Whether a member wants messages of a kind. */
export const isOn = (world: World, userId: number, { id, isOn: isUsual }: PreferenceRow): boolean =>
  choicesOf(world).get(`${userId}/${id}`) ?? isUsual;

export function turn(world: World, userId: number, { id }: PreferenceRow, value: boolean): void {
  choicesOf(world).set(`${userId}/${id}`, value);
}
