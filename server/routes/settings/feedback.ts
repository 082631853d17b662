import { say } from '../../data/activities';
import { FEEDBACK_ROWS } from '../../data/feedback';
import { notFound, requireFields } from '../../http';
import { escapeHtml, sendPage } from '../../pages/html';
import type { Platform } from '../../platform';

interface Sent {
  from: string;
  /** Which form it came by, or what was rated. */
  about: string;
  text: string;
  sentAt: number;
}

/** What members tell the programme's partner; a page shows what has come. */
export function registerFeedback({ page, route, world }: Platform): void {
  const sent = world.store('feedback', (): Sent[] => []);
  const add = (from: string, about: string, text: string) =>
    sent.unshift({ from, about, text, sentAt: Date.now() });

  route('GET', 'feedback/:partnerId', ({ language }) =>
    world.present(
      FEEDBACK_ROWS.map(({ title, description = '', placeholder = '', ...row }) => ({
        ...row,
        title: say(title, language),
        description: say(description, language),
        placeholder: say(placeholder, language),
      })),
    ),
  );
  route('POST', 'feedback', ({ member }, { body }) => {
    const { feedback, feedback_id } = requireFields(body, 'feedback', 'client', 'feedback_id');
    const row = FEEDBACK_ROWS.find(({ id }) => id === Number(feedback_id));
    if (!row) throw notFound('kind of feedback');
    add(member.email, say(row.title, 'en'), feedback);
    return {};
  });
  route('POST', 'feedback_log', ({ member }, { body }) => {
    const { rating, feedback_slug, comments } = requireFields(body, 'rating', 'feedback_slug');
    add(member.email, `${feedback_slug}: ${rating}`, String(comments ?? ''));
    return {};
  });

  page('GET', 'feedback', (_request, reply) => {
    const notes = sent.map(({ from, about, text, sentAt }) => {
      const time = new Date(sentAt).toLocaleTimeString('en-CA');
      return `<article><small>${escapeHtml(from)} · ${time}</small><br><strong>${escapeHtml(about)}</strong><p>${escapeHtml(text)}</p></article>`;
    });
    return sendPage(
      reply,
      'Feedback',
      notes.join('') || '<article>Nobody has sent any yet.</article>',
    );
  });
  page('GET', 'help', (_request, reply) =>
    sendPage(
      reply,
      'Frequently asked questions',
      '<article><strong>How do I earn points?</strong><p>Track what you do, join challenges and read in the library.</p></article><article><strong>Who sees my answers?</strong><p>Nobody but you.</p></article>',
    ),
  );
}
