import type { Words } from './activities';

/** How members reach their programme's partner. */
export interface FeedbackRow {
  id: number;
  type: 'faq' | 'feedback' | 'help' | 'policy' | 'terms';
  slug: string;
  title: Words;
  description?: Words;
  placeholder?: Words;
  url?: string;
}

export const FEEDBACK_ROWS: FeedbackRow[] = [
  {
    id: 1,
    type: 'faq',
    slug: 'faq',
    title: { en: 'Frequently asked questions', fr: 'Foire aux questions' },
    url: 'http://{domain}/help',
  },
  {
    id: 2,
    type: 'feedback',
    slug: 'feedback',
    title: { en: 'Feedback', fr: 'Commentaires' },
    placeholder: { en: 'Your feedback', fr: 'Vos commentaires' },
  },
  {
    id: 3,
    type: 'help',
    slug: 'technical',
    title: { en: 'Report a technical issue', fr: 'Signaler un problème technique' },
    description: {
      en: 'Tell us what you did, and what happened then. We\\’ll look into it.',
      fr: 'Dites-nous ce que vous faisiez et ce qui s’est passé. Nous allons vérifier.',
    },
    placeholder: { en: 'What happened?', fr: 'Que s’est-il passé?' },
  },
  {
    id: 4,
    type: 'help',
    slug: 'question',
    title: { en: 'Ask a question', fr: 'Poser une question' },
    description: {
      en: 'Our team answers within two working days.',
      fr: 'Notre équipe répond en deux jours ouvrables.',
    },
    placeholder: { en: 'Your question', fr: 'Votre question' },
  },
  {
    id: 5,
    type: 'policy',
    slug: 'policy',
    title: { en: 'Privacy policy', fr: 'Politique de confidentialité' },
    url: 'http://{domain}/legal/privacy',
  },
  {
    id: 6,
    type: 'terms',
    slug: 'terms',
    title: { en: 'Terms of service', fr: 'Conditions d’utilisation' },
    url: 'http://{domain}/legal/terms',
  },
];
