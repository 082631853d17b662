import type { Words } from './activities';

const words = (en: string, fr: string): Words => ({ en, fr });

export interface Wish {
  id: number;
  name: Words;
}

const listOf = (firstId: number, names: [string, string][]): Wish[] =>
  names.map(([en, fr], index) => ({ id: firstId + index, name: words(en, fr) }));

/** Where a programme has no communities to join. */
export const INTERESTS = listOf(1, [
  ['Walking and hiking', 'Marche et randonnée'],
  ['Running', 'Course à pied'],
  ['Cycling', 'Vélo'],
  ['Cooking', 'Cuisine'],
  ['Gardening', 'Jardinage'],
  ['Yoga and stretching', 'Yoga et étirements'],
  ['Books', 'Livres'],
  ['Music', 'Musique'],
]);

export const OBJECTIVES = listOf(1, [
  ['Move more', 'Bouger davantage'],
  ['Sleep better', 'Mieux dormir'],
  ['Eat a balanced diet', 'Manger équilibré'],
  ['Worry less', 'Me faire moins de souci'],
  ['Keep a healthy weight', 'Garder un poids santé'],
  ['Stop smoking', 'Arrêter de fumer'],
  ['Spend time with others', 'Passer du temps avec les autres'],
  ['Have more energy', 'Avoir plus d’énergie'],
]);
