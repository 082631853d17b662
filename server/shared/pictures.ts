import { Refusal } from '../http';
import type { Member, World } from '../world';

/** What members have sent, and drawn scenes once somebody has looked at them, by name. */
export const picturesOf = (world: World) =>
  world.store('pictures', () => new Map<string, Buffer>());

/** Keeps a picture that comes as base64 text, and names it; nothing came when there is no name. */
export function keepPicture(world: World, picture: unknown): string | undefined {
  if (picture === undefined || picture === null || picture === '') return undefined;
  const data = Buffer.from(String(picture), 'base64');
  // JPEG or PNG.
  if (data[0] !== 0xff && data[0] !== 0x89) {
    throw new Refusal(400, 'invalid_field', '', 'picture is no picture');
  }
  const name = `upload-${world.nextId()}`;
  picturesOf(world).set(name, data);
  return name;
}

/** The address of a picture that was kept, or of one of the scenes in data/scenes.ts; "" for no name. */
export const pictureOf = ({ domain }: World, name: string): string =>
  name && `http://${domain}/pictures/${name}`;

/** The name in such an address. */
export const pictureNamed = (address: unknown): string | undefined =>
  /\/pictures\/([\w-]+)$/.exec(String(address ?? ''))?.[1];

/** The address of a member's picture: their own, or the one drawn for them; "" when they have none. */
export const portraitOf = (world: World, { picture, hasPortrait, userId }: Member): string =>
  pictureOf(world, picture) ||
  (hasPortrait ? `http://${world.domain}/portraits/${userId}.png` : '');
