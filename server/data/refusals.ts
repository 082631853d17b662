import type { Language } from './activities';

/** What members read when the platform refuses a request, and the same in French. */
const FRENCH = {
  'A post needs a text or a picture.': 'Une publication a besoin d’un texte ou d’une image.',
  'Account already linked to a different user': 'Ce compte est déjà lié à un autre membre',
  'Check the event’s name and time.': 'Vérifiez le nom et l’heure de l’événement.',
  'Choose at least 8 characters.': 'Choisissez au moins 8 caractères.',
  'Enter a number from 0 to 99999.': 'Entrez un nombre de 0 à 99999.',
  'Enter a valid email address.': 'Entrez une adresse courriel valide.',
  'Give your community a name.': 'Donnez un nom à votre communauté.',
  'Give your event a name.': 'Donnez un nom à votre événement.',
  'Give your team a name.': 'Donnez un nom à votre équipe.',
  'Incorrect password. Please try again.': 'Mot de passe incorrect. Veuillez réessayer.',
  'Only its owner may change this community.':
    'Seul son propriétaire peut modifier cette communauté.',
  'Only its owner may change this event.': 'Seul son propriétaire peut modifier cet événement.',
  'Please agree first.': 'Veuillez d’abord donner votre accord.',
  'Please check this value.': 'Veuillez vérifier cette valeur.',
  Required: 'Obligatoire',
  'The event ends before it begins.': 'L’événement se termine avant de commencer.',
  'The password is wrong.': 'Le mot de passe est incorrect.',
  'This account is locked.': 'Ce compte est verrouillé.',
  'This challenge has ended.': 'Ce défi est terminé.',
  'This challenge is no longer there.': 'Ce défi n’existe plus.',
  'This community is no longer available.': 'Cette communauté n’est plus disponible.',
  'This email address already has an account.':
    'Un compte existe déjà pour cette adresse courriel.',
  'This event has already started.': 'Cet événement a déjà commencé.',
  'This event is full.': 'Cet événement est complet.',
  'This event is no longer available.': 'Cet événement n’est plus disponible.',
  'This is your own account.': 'C’est votre propre compte.',
  'This link has expired.': 'Ce lien a expiré.',
  'This link is no longer valid.': 'Ce lien n’est plus valide.',
  'This picture may be inappropriate.': 'Cette image pourrait être inappropriée.',
  'This team is full. Choose another one.': 'Cette équipe est complète. Choisissez-en une autre.',
  'This text may be inappropriate.': 'Ce texte pourrait être inapproprié.',
  'We can’t find this account.': 'Nous ne trouvons pas ce compte.',
  'We don’t deliver to this region.': 'Nous ne livrons pas dans cette région.',
  'You already belong to this community.': 'Vous faites déjà partie de cette communauté.',
  'You already take part in this challenge.': 'Vous participez déjà à ce défi.',
  'You can’t track activity ahead of time.':
    'Vous ne pouvez pas enregistrer une activité à l’avance.',
  'You don’t have enough credits.': 'Vous n’avez pas assez de crédits.',
  'You have already invited this person.': 'Vous avez déjà invité cette personne.',
  'You have to be 18 or older.': 'Vous devez avoir au moins 18 ans.',
  'You signed in with somebody else’s account.':
    'Vous vous êtes connecté au compte de quelqu’un d’autre.',
  'Your password has expired. Please reset it.':
    'Votre mot de passe a expiré. Veuillez le réinitialiser.',
  'Your sign-in for this order has expired.': 'Votre connexion pour cette commande a expiré.',
};

/** One of the texts above, one in both languages where it names something, or none. */
export type RefusalText = keyof typeof FRENCH | Record<Language, string> | '';

export function sayRefusal(text: RefusalText, language: Language): string {
  if (typeof text === 'object') return text[language];
  return text && language === 'fr' ? FRENCH[text] : text;
}
