import { Resvg } from '@resvg/resvg-js';

import { drawEmoji, EMOJIS } from '../data/emojis';
import { notFound } from '../http';
import type { Platform } from '../platform';

const EMOJI_WIDTH = 120;

/** Comments, likes and reactions. */
export function registerSocial({ page, route, world }: Platform): void {
  route('GET', 'emojis', () =>
    EMOJIS.map(({ id, slug, isActive }) => ({
      id,
      slug,
      emoji: `http://${world.domain}/emojis/${slug}.png`,
      active: isActive ? '1' : '0',
    })),
  );
  // The app asks for a picture's kind before it loads it.
  for (const method of ['GET', 'HEAD'] as const) {
    page(method, 'emojis/:slug.png', ({ params }, reply) => {
      const { slug } = params as { slug: string };
      const emoji = EMOJIS.find((one) => one.slug === slug);
      if (!emoji) throw notFound('emoji');
      const fitTo = { mode: 'width', value: EMOJI_WIDTH } as const;
      return reply.type('image/png').send(new Resvg(drawEmoji(emoji), { fitTo }).render().asPng());
    });
  }
}
