import { say } from '../../data/activities';
import { ASSISTANCE, CONCERNS } from '../../data/assistance';
import { knownOnly, Refusal, requireFields } from '../../http';
import { escapeHtml, sendPage } from '../../pages/html';
import type { Platform } from '../../platform';

/** Employers who offer none. */
const WITHOUT_ASSISTANCE = ['solstice'];
export const hasAssistance = (program: string): boolean => !WITHOUT_ASSISTANCE.includes(program);

export function registerAssistance({ page, route, world }: Platform): void {
  route('GET', 'EAP/contact_info', ({ language }) =>
    world.present({
      name: ASSISTANCE.name,
      subtitle: say(ASSISTANCE.subtitle, language),
      concernsCheckboxOptions: CONCERNS.map(({ value, label }) => ({
        value: say(value, language),
        label: say(label, language),
      })),
      disclaimer_web: say(ASSISTANCE.disclaimer, language),
      privacyUrl: 'http://{domain}/assistance/privacy',
    }),
  );
  route('POST', 'EAP/email', ({ member, language }, { body }) => {
    knownOnly(body, 'concerns', 'details');
    const { concerns, details } = requireFields(body, 'concerns', 'details');
    if (!Array.isArray(concerns)) throw new Refusal(400, 'invalid_parameter', '', 'concerns');
    const about = (concerns as string[]).join(', ') || '–';
    world.sendMail({
      to: ASSISTANCE.email,
      subject: `${member.firstName} ${member.lastName}: ${about}`,
      text: details,
      links: [],
    });
    return {
      message: say({ en: 'We will call you', fr: 'Nous vous appellerons' }, language),
      displayMessage: say(
        {
          en: `${ASSISTANCE.name} will get in touch with you soon.`,
          fr: `${ASSISTANCE.name} communiquera bientôt avec vous.`,
        },
        language,
      ),
    };
  });
  page('GET', 'assistance/privacy', (_request, reply) =>
    sendPage(
      reply,
      `${ASSISTANCE.name} – Privacy`,
      `<article>${escapeHtml(say(ASSISTANCE.privacy, 'en'))}</article>`,
    ),
  );
}
