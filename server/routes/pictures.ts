import { Resvg } from '@resvg/resvg-js';

import { drawLogo, drawPortrait } from '../data/pictures';
import { notFound } from '../http';
import type { Platform } from '../platform';
import type { Member, World } from '../world';

const PORTRAIT_SIZE = 160;

/** The address of a member's picture; "" when they have none. */
export const portraitOf = ({ domain }: World, { hasPortrait, userId }: Member): string =>
  hasPortrait ? `http://${domain}/portraits/${userId}.png` : '';

/** Pictures of people and programmes, drawn when they are first asked for. */
export function registerPictures({ page, world }: Platform): void {
  const portraits = new Map<number, Buffer>();
  // The app asks for a picture's kind before it loads it.
  for (const method of ['GET', 'HEAD'] as const) {
    page(method, 'portraits/:userId.png', ({ params }, reply) => {
      const userId = Number((params as { userId: string }).userId);
      const member = world.members.find((one) => one.userId === userId);
      if (!member) throw notFound('portrait');
      if (!portraits.has(userId)) {
        const svg = drawPortrait(userId, member.firstName);
        const drawing = new Resvg(svg, { fitTo: { mode: 'width', value: PORTRAIT_SIZE } });
        portraits.set(userId, drawing.render().asPng());
      }
      return reply.type('image/png').send(portraits.get(userId));
    });
    page(method, 'logos/:subdomain.svg', ({ params }, reply) => {
      const program = world.findProgram((params as { subdomain: string }).subdomain);
      if (!program) throw notFound('logo');
      const svg = drawLogo(program.programName, program.brand.primaryColor);
      return reply.type('image/svg+xml').send(svg);
    });
  }
}
