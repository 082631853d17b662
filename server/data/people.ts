/** First and last names of the demo company's people, from the places where it has offices. */
const FIRST_NAMES =
  'Maya Noah Élodie Jürgen Priya Liam Chloé Mateo Aisha Lukas Zoë Kenji Amélie Owen Fatima Björn Sofia Théo Grace Omar Hélène Felix Ngozi Daniel Anaïs Klaus Leila Marcus Geneviève Tomás Ingrid Samir Olivia Étienne Ruth Diego Noémie Peter Yara Henrik'.split(
    ' ',
  );
const LAST_NAMES =
  'Lindqvist Tremblay Müller Okafor Bouchard Schäfer Nguyen Gagné Patel Weiß Lefèvre Hansen Côté Kowalski Beaulieu Krüger García Desrosiers Tanaka Pelletier Fischer Haddad Bélanger Johansson Fortin Vogel Silva Lévesque Clarke Grönberg'.split(
    ' ',
  );

/** The name of the person with this number; the first thousand differ from one another. */
export const nameOf = (index: number): { firstName: string; lastName: string } => ({
  firstName: FIRST_NAMES[index % FIRST_NAMES.length]!,
  lastName: LAST_NAMES[(index * 7 + Math.floor(index / FIRST_NAMES.length)) % LAST_NAMES.length]!,
});

/** A name as it stands in an e-mail address. */
export const asAddress = (name: string): string =>
  name
    .replace('ß', 'ss')
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase();

const LONG_HAIR = new Set(
  'Maya Élodie Priya Chloé Aisha Zoë Amélie Fatima Sofia Grace Hélène Ngozi Anaïs Leila Geneviève Ingrid Olivia Ruth Noémie Yara'.split(
    ' ',
  ),
);

export const hasLongHair = (firstName: string): boolean => LONG_HAIR.has(firstName);
