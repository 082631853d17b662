/*
 * Holds the raw material of a bilingual library on healthy habits and turns a subject into the
 * HTML of an article. Subjects carry what is particular to them, forms carry title patterns worded
 * to fit any subject, so the two lists can be crossed without writing every title by hand. The
 * running text and the headings of an article are the same for all subjects; writeArticle sets the
 * subject's own facts in the middle of them. The lists are built once at load and writeArticle
 * only reads them, so equal arguments give equal text and the order of calls doesn't matter.
 */
import type { Language, Words } from './activities';

/**
 * Keeps the two languages of a short text together: words('Move', 'Bouger') gives an object with
 * 'Move' under en and 'Bouger' under fr. Both parameters are plain strings, so the compiler can't
 * notice a swap. English comes first here, as it does in the pairs handed to subject.
 */
const words = (en: string, fr: string): Words => ({ en, fr });

export interface Subject {
  /**
   * Different for each entry of SUBJECTS, in lower case with hyphens, as in 'mindful-eating'. The
   * type is a plain string, so a duplicate would go unnoticed.
   */
  slug: string;
  /**
   * Each of these three is also a key of CATEGORY_NAMES. A new category needs an entry there as
   * well, and the compiler won't ask for it, because that record accepts any string as its key.
   */
  category: 'move' | 'eat' | 'feel';
  name: Record<Language, string>;
  /**
   * Can't serve to identify a subject, since several share one: 'harvest' stands with both cooking
   * and vegetables, 'lake' with both mindful-eating and breathing.
   */
  scene: string;
  /** What every article on it says of its own. */
  facts: Record<Language, string[]>;
}

/**
 * Lets the list below show each fact next to its translation, then splits the pairs into one array
 * per language. The first map takes the left text of every pair and the second the right one, so
 * both arrays have the same length and order: for 'walking', facts.en[1] and facts.fr[1] are both
 * the advice about stairs. A fact in one language only doesn't compile.
 */
const subject = (
  slug: string,
  category: Subject['category'],
  scene: string,
  [en, fr]: [string, string],
  facts: [string, string][],
): Subject => ({
  slug,
  category,
  scene,
  name: { en, fr },
  facts: { en: facts.map(([text]) => text), fr: facts.map(([, text]) => text) },
});

/**
 * Twelve subjects, four in each category, with three facts apiece. The types allow any number of
 * facts, but writeArticle lists them all under a heading that speaks of three, so a fourth would
 * contradict it. Facts also go into the HTML exactly as they stand here, which means that a
 * less-than sign or an ampersand in a new one has to be written as an entity.
 */
export const SUBJECTS: Subject[] = [
  subject(
    'walking',
    'move',
    'hills',
    ['Walking', 'La marche'],
    [
      [
        'Ten minutes at a brisk pace lift your heart rate enough to count.',
        'Dix minutes d’un bon pas suffisent à élever le rythme cardiaque.',
      ],
      [
        'Take the stairs down before you take them up: your knees learn first.',
        'Descendez les escaliers avant de les monter : les genoux apprennent d’abord.',
      ],
      [
        'A call that needs no screen is a call for a walk.',
        'Un appel sans écran est une occasion de marcher.',
      ],
    ],
  ),
  subject(
    'stretching',
    'move',
    'sunrise',
    ['Stretching', 'Les étirements'],
    [
      [
        'Hold a stretch for thirty seconds, and breathe out as you go further.',
        'Tenez l’étirement trente secondes et expirez en allant plus loin.',
      ],
      [
        'Warm muscles give way, cold ones resist: move a little first.',
        'Les muscles chauds cèdent, les froids résistent : bougez un peu d’abord.',
      ],
      [
        'Your neck answers best to small, slow circles of the shoulders.',
        'La nuque aime les petits cercles lents des épaules.',
      ],
    ],
  ),
  subject(
    'strength',
    'move',
    'road',
    ['Strength training', 'La musculation'],
    [
      [
        'Two sessions a week keep the muscles that you have; three build new ones.',
        'Deux séances par semaine entretiennent les muscles, trois en construisent.',
      ],
      [
        'The last two repetitions should be hard, and still look like the first.',
        'Les deux dernières répétitions doivent coûter, sans perdre la forme.',
      ],
      [
        'A wall, a chair and your own weight are a complete gym.',
        'Un mur, une chaise et votre poids : la salle est complète.',
      ],
    ],
  ),
  subject(
    'cycling',
    'move',
    'bridge',
    ['Cycling', 'Le vélo'],
    [
      [
        'With the saddle at hip height your knees stay out of trouble.',
        'Une selle à hauteur de hanche ménage les genoux.',
      ],
      [
        'Rides under five kilometres are often faster than the car.',
        'Sous cinq kilomètres, le vélo bat souvent la voiture.',
      ],
      [
        'Easy gears and quick feet tire you less than the other way round.',
        'Petits braquets et jambes vives fatiguent moins que l’inverse.',
      ],
    ],
  ),
  subject(
    'cooking',
    'eat',
    'harvest',
    ['Cooking at home', 'La cuisine maison'],
    [
      [
        'Cook twice as much and freeze half: tomorrow you will thank yourself.',
        'Cuisinez le double et congelez la moitié : demain vous dira merci.',
      ],
      [
        'Acid, salt and something green rescue most dishes.',
        'Un peu d’acidité, de sel et de verdure sauve presque tous les plats.',
      ],
      [
        'A sharp knife is safer than a blunt one, and far quicker.',
        'Un couteau affûté est plus sûr qu’un couteau émoussé, et bien plus rapide.',
      ],
    ],
  ),
  subject(
    'hydration',
    'eat',
    'water',
    ['Drinking enough', 'Bien s’hydrater'],
    [
      [
        'Thirst comes late; a glass with every meal comes in time.',
        'La soif arrive tard, un verre à chaque repas arrive à temps.',
      ],
      [
        'Tea, soup and fruit count towards the day’s water.',
        'Le thé, la soupe et les fruits comptent aussi.',
      ],
      ['Pale yellow is the colour to look for.', 'Jaune pâle : voilà la couleur à viser.'],
    ],
  ),
  subject(
    'vegetables',
    'eat',
    'harvest',
    ['Fruit and vegetables', 'Les fruits et légumes'],
    [
      [
        'Frozen peas keep more vitamins than fresh ones after three days.',
        'Après trois jours, les pois surgelés ont plus de vitamines que les frais.',
      ],
      [
        'Half the plate in colours is a rule that needs no scales.',
        'La moitié de l’assiette en couleurs : pas besoin de balance.',
      ],
      [
        'Roast what you dislike boiled. It is another vegetable.',
        'Rôtissez ce que vous n’aimez pas bouilli : c’est un autre légume.',
      ],
    ],
  ),
  subject(
    'mindful-eating',
    'eat',
    'lake',
    ['Eating with attention', 'Manger en pleine conscience'],
    [
      [
        'Your stomach tells your head after twenty minutes, not before.',
        'L’estomac prévient la tête après vingt minutes, pas avant.',
      ],
      [
        'Put the fork down between bites and see what changes.',
        'Posez la fourchette entre deux bouchées et observez.',
      ],
      [
        'A meal at a table tastes better than one at a keyboard.',
        'Un repas à table a plus de goût qu’un repas au clavier.',
      ],
    ],
  ),
  subject(
    'sleep',
    'feel',
    'night',
    ['Better sleep', 'Mieux dormir'],
    [
      [
        'Get up at the same time on Sunday, and Monday gets easier.',
        'Levez-vous à la même heure le dimanche : le lundi sera plus doux.',
      ],
      [
        'A cool, dark room does more than any pillow.',
        'Une chambre fraîche et sombre fait plus que n’importe quel oreiller.',
      ],
      [
        'If you lie awake for twenty minutes, read something dull in dim light.',
        'Après vingt minutes d’éveil, lisez quelque chose d’ennuyeux à faible lumière.',
      ],
    ],
  ),
  subject(
    'stress',
    'feel',
    'sea',
    ['Handling stress', 'Gérer le stress'],
    [
      [
        'Write down what worries you, and beside it the next small step.',
        'Notez ce qui vous inquiète et, à côté, le prochain petit pas.',
      ],
      ['A break that you plan is one that you take.', 'Une pause prévue est une pause prise.'],
      [
        'Saying no to one thing is saying yes to another.',
        'Dire non à une chose, c’est dire oui à une autre.',
      ],
    ],
  ),
  subject(
    'breathing',
    'feel',
    'lake',
    ['Breathing exercises', 'La respiration'],
    [
      [
        'Breathe out for longer than you breathe in, and the pulse follows.',
        'Expirez plus longtemps que vous n’inspirez : le pouls suit.',
      ],
      [
        'Four counts in, four hold, four out, four hold: five rounds are enough.',
        'Quatre temps pour inspirer, retenir, expirer, retenir : cinq tours suffisent.',
      ],
      [
        'One hand on the belly shows whether you breathe there.',
        'Une main sur le ventre montre si c’est bien lui qui respire.',
      ],
    ],
  ),
  subject(
    'connection',
    'feel',
    'city',
    ['Time with others', 'Le temps partagé'],
    [
      [
        'A message of one line keeps a friendship alive.',
        'Un message d’une ligne entretient une amitié.',
      ],
      [
        'Ask a question that cannot be answered with yes.',
        'Posez une question à laquelle on ne répond pas par oui.',
      ],
      [
        'Lunch with a colleague from another floor is a small journey.',
        'Déjeuner avec quelqu’un d’un autre étage est un petit voyage.',
      ],
    ],
  ),
];

/**
 * FORMS uses all five kinds, though unevenly: of its ten entries five are articles, two are
 * videos, and page, external and note have one each.
 */
export type Kind = 'article' | 'note' | 'page' | 'video' | 'external';

export interface Form {
  kind: Kind;
  /**
   * A pattern and not yet a title: with 'Walking' in place of {x} the first form reads 'Walking:
   * how to begin'. French names bring their article along, so the French patterns are worded to
   * take it, as in 'La marche en cinq minutes'. In each pattern {x} comes first, which is why the
   * names can begin with a capital; in the middle of a sentence that capital would look wrong.
   */
  title: Words;
}

/** One item of every form for each subject; "{x}" stands for the subject. */
export const FORMS: Form[] = [
  { kind: 'article', title: words('{x}: how to begin', '{x} : par où commencer') },
  { kind: 'article', title: words('{x} on a busy day', '{x} quand tout va vite') },
  { kind: 'video', title: words('{x} in five minutes', '{x} en cinq minutes') },
  { kind: 'article', title: words('{x}: three common mistakes', '{x} : trois erreurs fréquentes') },
  { kind: 'page', title: words('{x}: what research says', '{x} : ce que dit la recherche') },
  { kind: 'article', title: words('{x} with your family', '{x} en famille') },
  { kind: 'external', title: words('{x} at your workplace', '{x} au travail') },
  { kind: 'article', title: words('{x}: questions and answers', '{x} : questions et réponses') },
  { kind: 'video', title: words('{x}: a guided session', '{x} : une séance guidée') },
  { kind: 'note', title: words('{x}: the tip of the day', '{x} : l’astuce du jour') },
];

/**
 * Has one key more than a subject can have: 'company' is no category of Subject, so no entry of
 * SUBJECTS falls under it. Because the keys are typed as plain strings, a misspelt category
 * compiles and yields undefined at run time.
 */
export const CATEGORY_NAMES: Record<string, Words> = {
  move: words('Move', 'Bouger'),
  eat: words('Eat', 'Manger'),
  feel: words('Feel', 'Se sentir'),
  company: words('Your company', 'Votre entreprise'),
};

/**
 * Seven paragraphs in each language, and their positions carry meaning, because writeArticle cuts
 * the list by index: 0 is the introduction, 1 to 3 belong under the first heading, 4 follows the
 * facts, 5 and 6 close the article. A paragraph inserted at the front would push all the others
 * one place on and move the dull third week away from the heading that announces it. Both
 * languages need the same number in the same order.
 */
const TEXT: Record<Language, string[]> = {
  en: [
    'Most of us know what would be good for us. The hard part is the moment between knowing and doing, and that moment is shorter than it looks. This article is about making it shorter still.',
    'Begin with less than you think is worth it. A habit that takes two minutes survives bad weather, late meetings and visiting relatives; one that takes an hour survives January.',
    'Tie the new thing to an old one. After the first coffee, before the evening news, while the bath runs: what already happens every day is the best reminder there is, and it needs no battery.',
    'Then keep count, but loosely. A row of small marks on the fridge shows you a month at a glance. If a day is missing, the next mark is the one that matters, not the gap.',
    'It helps to tell somebody. Not everybody: one person who will ask on Friday how it went, and who will not mind when the answer is a shrug. Colleagues are good at this, because they see you anyway.',
    'Expect the third week to be the dull one. The start is behind you and the change cannot be seen yet. People who go on say that they did not feel like it either; they had only decided beforehand what counts as enough.',
    'And when it stops being a task, leave room for it to grow. Longer, further, with company, or simply without thinking about it. That is the point at which it is yours.',
  ],
  fr: [
    'La plupart d’entre nous savent ce qui leur ferait du bien. Le plus dur est l’instant entre savoir et faire, et cet instant est plus court qu’il n’en a l’air. Cet article aide à le raccourcir encore.',
    'Commencez par moins que ce qui vous semble utile. Une habitude de deux minutes survit à la pluie, aux réunions tardives et aux visites; une habitude d’une heure survit à janvier.',
    'Attachez la nouveauté à un geste ancien. Après le premier café, avant les nouvelles du soir, pendant que le bain coule : ce qui arrive déjà chaque jour est le meilleur rappel, et il n’a pas besoin de pile.',
    'Puis comptez, mais sans rigueur. Une rangée de petites marques sur le frigo montre un mois d’un coup d’œil. S’il manque un jour, c’est la marque suivante qui compte, pas le trou.',
    'En parler aide. Pas à tout le monde : à une personne qui demandera vendredi comment c’était, et qui acceptera un haussement d’épaules. Les collègues font cela très bien, puisqu’ils vous voient de toute façon.',
    'Attendez-vous à une troisième semaine sans relief. Le début est passé et le changement ne se voit pas encore. Ceux qui continuent n’en avaient pas plus envie; ils avaient seulement décidé d’avance ce qui suffit.',
    'Et quand ce n’est plus une tâche, laissez-lui de la place. Plus long, plus loin, à plusieurs, ou simplement sans y penser. C’est là que l’habitude devient la vôtre.',
  ],
};

/**
 * The tuple type makes the compiler insist on exactly three headings per language, which
 * writeArticle then takes apart by position. The middle one counts the facts in words, so it has
 * to agree with the number of facts in SUBJECTS.
 */
const HEADINGS: Record<Language, [string, string, string]> = {
  en: ['Start small', 'Three things worth knowing', 'When it gets dull'],
  fr: ['Commencer petit', 'Trois choses à savoir', 'Quand l’élan retombe'],
};

/** An article's text as HTML. */
export function writeArticle({ facts }: Subject, language: Language): string {
  const [first, second, third] = HEADINGS[language];
  // Wrapped one by one and kept as an array, so that the indexes of TEXT still hold when the
  // pieces are laid out below.
  const text = TEXT[language].map((paragraph) => `<p>${paragraph}</p>`);
  const list = facts[language].map((fact) => `<li>${fact}</li>`).join('');
  // Anything but French gets the English label. TEXT and HEADINGS would refuse to compile if
  // Language gained a third member, but this line would quietly go on in English.
  const more = language === 'fr' ? 'En savoir plus' : 'Read more';
  return [
    text[0],
    `<h2>${first}</h2>`,
    ...text.slice(1, 4),
    `<h3>${second}</h3><ul>${list}</ul>`,
    text[4],
    `<h2>${third}</h2>`,
    ...text.slice(5),
    `<p><a href="https://website.example/habits">${more}</a></p>`,
  ].join('');
}
