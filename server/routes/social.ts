import type { Platform } from '../platform';

const EMOJIS = [
  { id: 1, slug: 'clap', emoji: '👏' },
  { id: 2, slug: 'heart', emoji: '❤️' },
  { id: 3, slug: 'strong', emoji: '💪' },
];

/** Comments, likes and reactions. */
export function registerSocial({ route }: Platform): void {
  route('GET', 'emojis', () => EMOJIS);
}
