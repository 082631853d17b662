import { notFound, requireFields } from '../http';
import type { Platform } from '../platform';
import type { Member } from '../world';

/** Fresh members and addresses for tests, and what the platform has sent and knows of them. */
export function registerControl({ page, world }: Platform): void {
  const memberOf = (params: unknown) => world.memberOf((params as { userId: string }).userId);

  page('POST', 'control/members', ({ body }) => {
    const { userId, email, password } = world.addMember((body ?? {}) as Partial<Member>);
    return { userId, email, password };
  });
  page('GET', 'control/members/:userId', ({ params }) => memberOf(params));
  page('DELETE', 'control/members/:userId/sessions', ({ params }) => {
    world.endSessionsOf(memberOf(params));
    return {};
  });
  page('POST', 'control/programs/:subdomain', ({ body, params }) => {
    const program = world.findProgram((params as { subdomain: string }).subdomain);
    if (!program) throw notFound('program');
    return Object.assign(program, body);
  });
  page('POST', 'control/invited', ({ body }) => {
    const { email, companyId } = requireFields(body, 'email', 'companyId');
    world.invited.push({ email, companyId: Number(companyId) });
    return { email };
  });
  page('GET', 'control/mails', ({ query }) => {
    const { to } = query as { to?: string };
    return to ? world.mails.filter((mail) => mail.to === to) : world.mails;
  });
}
