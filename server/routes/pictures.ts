import { Resvg } from '@resvg/resvg-js';

import { drawDevice } from '../data/devices';
import { drawBell, drawLogo, drawPortrait } from '../data/pictures';
import { drawRewardPicture } from '../data/rewardPictures';
import { drawRound, drawScene } from '../data/scenes';
import { notFound } from '../http';
import type { Platform } from '../platform';
import { picturesOf } from '../shared/pictures';

/** Of programmes without a colour of their own. */
const GREEN = '#2EBE68';
const PORTRAIT_WIDTH = 160;
const SCENE_WIDTH = 800;
const SQUARE_WIDTH = 320;

const FONT = {
  fontFiles: ['node_modules/@expo-google-fonts/dm-sans/700Bold/DMSans_700Bold.ttf'],
  loadSystemFonts: false,
  defaultFontFamily: 'DM Sans',
};

const draw = (svg: string, width: number): Buffer =>
  new Resvg(svg, { fitTo: { mode: 'width', value: width }, font: FONT }).render().asPng();

/** Pictures that members have sent; people, programmes and scenes are drawn when first asked for. */
export function registerPictures({ page, world }: Platform): void {
  const portraits = new Map<string, Buffer>();
  const pictures = picturesOf(world);
  // The app asks for a picture's kind before it loads it.
  for (const method of ['GET', 'HEAD'] as const) {
    page(method, 'portraits/:userId.png', ({ params }, reply) => {
      const { userId } = params as { userId: string };
      if (!portraits.has(userId)) {
        const member = world.memberOf(userId);
        const portrait = drawPortrait(member.userId, member.firstName);
        portraits.set(userId, draw(portrait, PORTRAIT_WIDTH));
      }
      return reply.type('image/png').send(portraits.get(userId));
    });
    for (const kind of ['logos', 'bells']) {
      page(method, `${kind}/:subdomain.svg`, ({ params }, reply) => {
        const program = world.findProgram((params as { subdomain: string }).subdomain);
        if (!program) throw notFound('logo');
        const { programName, brand } = program;
        const svg =
          kind === 'bells'
            ? drawBell(brand.primaryColor ?? GREEN)
            : drawLogo(programName, brand.primaryColor);
        return reply.type('image/svg+xml').send(svg);
      });
    }
    page(method, 'pictures/:name', ({ params }, reply) => {
      const { name } = params as { name: string };
      if (!pictures.has(name)) {
        const scene = drawScene(name);
        const drawing = scene ?? drawRound(name) ?? drawRewardPicture(name) ?? drawDevice(name);
        if (!drawing) throw notFound('picture');
        pictures.set(name, draw(drawing, scene ? SCENE_WIDTH : SQUARE_WIDTH));
      }
      const picture = pictures.get(name)!;
      return reply.type(picture[0] === 0xff ? 'image/jpeg' : 'image/png').send(picture);
    });
  }
}
