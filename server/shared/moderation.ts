import { Refusal } from '../http';

/** Stands for every text that the platform finds unfriendly; server/README.md tells of it. */
const UNFRIENDLY = /\bgrumblefudge\b/i;
/** The same for a picture, anywhere in its file. */
const UNSUITABLE = 'grumblefudge';

/** Refuses what nobody should read or see. */
export function judge(text: unknown, picture?: unknown): void {
  if (UNFRIENDLY.test(String(text ?? ''))) {
    throw new Refusal(403, 'inappropriate_text', 'This text may be inappropriate.');
  }
  if (picture && Buffer.from(String(picture), 'base64').includes(UNSUITABLE)) {
    throw new Refusal(406, 'inappropriate_image', 'This picture may be inappropriate.');
  }
}
