import { QUICK_LINKS } from '../data/quickLinks';
import { notFound } from '../http';
import { sendPage } from '../pages/html';
import type { Platform } from '../platform';
import { pageOf } from '../shared/paging';
import { pictureOf } from '../shared/pictures';

const withoutMarkup = (title: string) => title.replace(/<[^>]+>/g, '').replaceAll('&amp;', '&');

/** The web links of a programme, each to a page of its own. */
export function registerQuickLinks({ page, route, world }: Platform): void {
  route('GET', 'resource_links', ({ member, language }, { query }) => {
    const links = QUICK_LINKS.map(([en, fr, picture], index) => ({
      id: index + 1,
      title: language === 'fr' ? fr : en,
      url: `http://${world.domain}/links/${index + 1}`,
      ...(picture && { previewImageURL: pictureOf(world, picture) }),
    }));
    const { hasNoLinks } = world.companyOf(member);
    const { rows, total } = pageOf(hasNoLinks ? [] : links, query, 10);
    return { data: rows, total };
  });

  page('GET', 'links/:id', ({ params }, reply) => {
    const [title] = QUICK_LINKS[Number((params as { id: string }).id) - 1] ?? [];
    if (!title) throw notFound('page');
    const text = '<article>This page belongs to the programme, not to the app.</article>';
    return sendPage(reply, withoutMarkup(title), text);
  });
}
