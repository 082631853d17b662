/*
 * Supplies the sample texts of a bilingual social feed: what people write, the links they share,
 * company news, replies, and the sentence patterns for posts that the platform words itself. It is
 * data only, with no code that picks or fills in anything. The texts are plain and not HTML: some
 * hold an ampersand, a heart typed with a less-than sign or blank lines, so they need escaping,
 * and their line breaks kept, wherever they are shown as markup. Pictures are given by scene name,
 * from the same set of words that the library's subjects use.
 */
import type { Words } from './activities';

/** What people of the demo company write, for those with a picture its scene too. */
export const UPDATES: { text: Words; picture?: string }[] = [
  {
    text: {
      en: 'First ten kilometres since the operation. Slow, wet and wonderful.',
      fr: 'Mes dix premiers kilomètres depuis l’opération. Lents, mouillés et merveilleux.',
    },
    picture: 'road',
  },
  {
    text: {
      en: 'Who is in for a walk at noon? Front door, 12:10. We’ll be back before the one o’clock meeting.',
      fr: 'Qui vient marcher à midi? Rendez-vous à l’entrée à 12 h 10. Nous serons de retour avant la réunion de 13 h.',
    },
  },
  {
    text: {
      en: 'Three weeks without a lift. My knees complained for two of them.',
      fr: 'Trois semaines sans ascenseur. Mes genoux se sont plaints pendant deux d’entre elles.',
    },
  },
  {
    text: {
      en: 'Tomatoes from the roof garden! Take some from the kitchen on the third floor.',
      fr: 'Les tomates du jardin sur le toit! Servez-vous dans la cuisine du troisième.',
    },
    picture: 'harvest',
  },
  {
    text: {
      en: 'I used to answer mail until eleven at night. Since September the phone sleeps in the hall and I sleep through. What surprised me most: nobody noticed. Not one message that came after eight needed an answer before the morning.\n\nIf you’ve been thinking about it, try a week. Put an alarm clock where the phone was, tell your team when you can be reached, and see what happens. I’m glad to tell more over a coffee.',
      fr: 'Je répondais aux courriels jusqu’à onze heures du soir. Depuis septembre, le téléphone dort dans l’entrée et moi, je dors d’une traite. Ce qui m’a le plus surpris : personne ne l’a remarqué. Pas un seul message arrivé après huit heures n’attendait une réponse avant le matin.\n\nSi l’idée vous trotte dans la tête, essayez pendant une semaine. Mettez un réveil à la place du téléphone, dites à votre équipe quand on peut vous joindre et voyez ce qui se passe. J’en parle volontiers autour d’un café.',
    },
  },
  {
    text: {
      en: 'Sunrise from the bridge this morning. Worth the early alarm.',
      fr: 'Lever du soleil depuis le pont ce matin. Ça valait le réveil.',
    },
    picture: 'bridge',
  },
  {
    text: {
      en: 'Does anybody have a recipe for lentils that teenagers eat?',
      fr: 'Quelqu’un aurait-il une recette de lentilles que des adolescents mangent?',
    },
  },
  {
    text: {
      en: 'Thank you, Tom & Jerry from facilities, for the new bike racks <3',
      fr: 'Merci à Tom & Jerry, des services généraux, pour les nouveaux supports à vélos <3',
    },
  },
  {
    text: {
      en: 'Our team has walked 400,000 steps this week. The printer says hello.',
      fr: 'Notre équipe a fait 400 000 pas cette semaine. L’imprimante vous salue.',
    },
  },
  {
    text: {
      en: 'Cold, clear and not a soul on the lake.',
      fr: 'Un froid clair, et personne sur le lac.',
    },
    picture: 'lake',
  },
  {
    text: {
      en: 'Meditation, day 12. Today I managed four minutes before I thought of the budget.',
      fr: 'Méditation, douzième jour. J’ai tenu quatre minutes avant de penser au budget.',
    },
  },
  {
    text: {
      en: 'A reminder to myself and to you: drink something.',
      fr: 'Un rappel pour moi et pour vous : buvez quelque chose.',
    },
    picture: 'water',
  },
  {
    text: {
      en: 'Evening run through the lit-up city. Highly recommended with a friend.',
      fr: 'Course du soir dans la ville illuminée. À faire entre amis.',
    },
    picture: 'night',
  },
];

export const LINKS: { text: Words; url: string; title: string; isVideo?: boolean }[] = [
  {
    text: {
      en: 'These stretches have saved my back. Ten minutes, no equipment:',
      fr: 'Ces étirements ont sauvé mon dos. Dix minutes, sans matériel :',
    },
    url: 'https://www.movewell.example/ten-minute-stretches',
    title: 'Ten minutes of stretches for people who sit',
    isVideo: true,
  },
  {
    text: { en: 'Worth reading before the winter:', fr: 'À lire avant l’hiver :' },
    url: 'www.sleepnotes.example/light',
    title: 'What morning light does for your sleep',
  },
  {
    text: '',
    url: 'https://www.citytrails.example/map',
    title: 'Forty walks that begin at a station',
  },
];

/**
 * Unlike in UPDATES, the picture is required here, so an item without one doesn't compile. As
 * there, it is the name of a scene and not a file or an address: 'sunrise' and 'city' also occur
 * as scenes in the library's subjects.
 */
export const NEWS: { text: Words; picture: string }[] = [
  {
    text: {
      en: 'The new quiet room on the second floor is open. No phones, soft chairs.',
      fr: 'La nouvelle salle de repos du deuxième étage est ouverte. Sans téléphones, avec des fauteuils moelleux.',
    },
    picture: 'sunrise',
  },
  {
    text: {
      en: 'Flu shots are back: Tuesday and Thursday, room 104.',
      fr: 'Les vaccins contre la grippe sont de retour : mardi et jeudi, salle 104.',
    },
    picture: 'city',
  },
];

/**
 * Replies general enough to stand under many posts, since nothing here ties one to a particular
 * text. Their lengths differ widely on purpose of layout: most are a few words, one runs over
 * several lines. The last contains a web address in the middle of the sentence, without a scheme
 * and, in French, directly followed by a full stop that doesn't belong to it, so whatever turns
 * addresses into links must stop before that final dot.
 */
export const COMMENTS: Words[] = [
  { en: 'Well done!', fr: 'Bravo!' },
  { en: 'Count me in.', fr: 'J’en suis.' },
  { en: 'That made my day.', fr: 'Ça embellit ma journée.' },
  { en: 'How long did it take you?', fr: 'Combien de temps t’a-t-il fallu?' },
  { en: 'I’ll bring the coffee.', fr: 'J’apporte le café.' },
  {
    en: 'I tried the same last year and gave up after a week. Reading this, I think I’ll start again on Monday, with you as my witnesses, and this time without telling myself that it has to be perfect from the first day on.',
    fr: 'J’ai essayé la même chose l’an dernier et j’ai abandonné après une semaine. En lisant ceci, je crois que je vais recommencer lundi, avec vous pour témoins, et cette fois sans me dire que tout doit être parfait dès le premier jour.',
  },
  { en: 'Beautiful.', fr: 'Magnifique.' },
  { en: 'See www.citytrails.example/map for more.', fr: 'Voir aussi www.citytrails.example/map.' },
];

/** The platform's sentences, by the kind of post. */
export const SENTENCES: Record<string, Record<'en' | 'fr', string> | undefined> = {
  add_activities: {
    en: '{user.name} tracked {activity_name}',
    fr: '{user.name} a enregistré {activity_name}',
  },
  add_notification: {
    en: '{user.name} earned {achievement_name}',
    fr: '{user.name} a obtenu {achievement_name}',
  },
  new_event_group_challenge: {
    en: '{user.name} started the team challenge {challenges.name}',
    fr: '{user.name} a lancé le défi d’équipe {challenges.name}',
  },
  add_company_event: {
    en: '{user.name} invites everyone to {events.name}',
    fr: '{user.name} invite tout le monde à {events.name}',
  },
  join_event_group_challenge: {
    en: '{list_of_user_names} are going to {event_name}',
    fr: '{list_of_user_names} participent à {event_name}',
  },
  add_group: {
    en: '{user.name} started the community {group_name}',
    fr: '{user.name} a créé la communauté {group_name}',
  },
  add_event: {
    en: '{user.name} added the event {event_name}',
    fr: '{user.name} a ajouté l’événement {event_name}',
  },
  add_challenge: {
    en: '{user.name} started the challenge {challenges.name}',
    fr: '{user.name} a lancé le défi {challenges.name}',
  },
  group_join_challenge: {
    en: '{list_of_user_names} joined the challenge {challenges.name}',
    fr: '{list_of_user_names} ont rejoint le défi {challenges.name}',
  },
  add_user: { en: '{user.name} joined {app_name}', fr: '{user.name} a rejoint {app_name}' },
  add_company_notification: {
    en: '{user.name} has news for everyone',
    fr: '{user.name} a des nouvelles pour tout le monde',
  },
};

/**
 * Names that fit the {achievement_name} slot of the add_notification sentence: with 'Early Bird'
 * it ends in 'earned Early Bird', in French in 'a obtenu Lève-tôt'. The slots in SENTENCES are
 * spelt in two ways, with a dot as in {user.name} and with underscores as here, and whatever fills
 * them has to match the spelling exactly. Both languages of a sentence use the same slots, so one
 * set of values serves for either. A kind of post without an entry there gives undefined, which
 * its type makes callers handle.
 */
export const ACHIEVEMENTS: Words[] = [
  { en: 'Early Bird', fr: 'Lève-tôt' },
  { en: 'Hundred Miles', fr: 'Cent milles' },
];
