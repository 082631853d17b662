import { catalogueText, languageOf } from '../../data/activities';
import type { Platform } from '../../platform';

export function registerCatalogue({ api }: Platform): void {
  api('GET', 'activity_categories', ({ headers }, reply) =>
    reply.type('application/json').send(catalogueText(languageOf(headers['accept-language']))),
  );
}
