import { Resvg } from '@resvg/resvg-js';

import { drawScene } from '../../data/challengePictures';
import { notFound } from '../../http';
import type { Platform } from '../../platform';

import { bookOf } from './viewer';

const WIDTH = 800;

/** The pictures of challenges: scenes, drawn when they are first asked for, and members' own. */
export function registerPictures({ page, world }: Platform): void {
  for (const method of ['GET', 'HEAD'] as const) {
    page(method, 'challenge_pictures/:name', ({ params }, reply) => {
      const { name } = params as { name: string };
      const { pictures } = bookOf(world);
      if (!pictures.has(name)) {
        const scene = drawScene(name);
        if (!scene) throw notFound('picture');
        const drawing = new Resvg(scene, { fitTo: { mode: 'width', value: WIDTH } });
        pictures.set(name, drawing.render().asPng());
      }
      const picture = pictures.get(name)!;
      return reply.type(picture[0] === 0xff ? 'image/jpeg' : 'image/png').send(picture);
    });
  }
}
