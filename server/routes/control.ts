import type { Platform } from '../platform';
import type { Member } from '../world';

/** Fresh members for tests, and the mails that the platform has sent. */
export function registerControl({ page, world }: Platform): void {
  page('POST', 'control/members', ({ body }) => {
    const { userId, email, password } = world.addMember((body ?? {}) as Partial<Member>);
    return { userId, email, password };
  });
  page('GET', 'control/mails', () => world.mails);
}
