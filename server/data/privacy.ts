import type { Words } from './activities';

/** An area in which members can hide. */
export interface PrivacyRow {
  slug: string;
  group: Words;
  name: Words;
  shortName: Words;
  /** While the member is visible, and while they are hidden. */
  description: Words;
  descriptionOff: Words;
}

const words = (en: string, fr: string): Words => ({ en, fr });

const GROUPS = {
  people: words('Search', 'Recherche'),
  challenges: words('Challenges', 'Défis'),
  leaderboards: words('Leaderboards', 'Classements'),
  places: words('Events & communities', 'Événements et communautés'),
};

/** In the order in which the platform lists them: the areas of a group need not follow each other. */
export const PRIVACY_ROWS: PrivacyRow[] = [
  {
    slug: 'private_search',
    group: GROUPS.people,
    shortName: words('Friends & family search', 'Recherche d’amis et de proches'),
    name: words('Show me in search results', 'Me montrer dans les résultats'),
    description: words(
      'Others can find you by your name when they look for friends and family.',
      'Les autres peuvent vous trouver par votre nom lorsqu’ils cherchent leurs proches.',
    ),
    descriptionOff: words(
      'Nobody finds you when they look for friends and family.',
      'Personne ne vous trouve en cherchant ses proches.',
    ),
  },
  {
    slug: 'challenges_participation',
    group: GROUPS.challenges,
    shortName: words('Participant lists', 'Listes des participants'),
    name: words('List me as a participant', 'M’afficher parmi les participants'),
    description: words(
      'Your picture and name are in the participant lists of your challenges.',
      'Votre photo et votre nom figurent dans les listes des participants de vos défis.',
    ),
    descriptionOff: words(
      'Others don’t see you in the participant lists of your challenges.',
      'Les autres ne vous voient pas dans les listes des participants de vos défis.',
    ),
  },
  {
    slug: 'main_leaderboard',
    group: GROUPS.leaderboards,
    shortName: words('Overall leaderboards', 'Classements généraux'),
    name: words('Show me on overall leaderboards', 'M’afficher dans les classements généraux'),
    description: words(
      'Your rank, picture and name are on the overall leaderboards.',
      'Votre rang, votre photo et votre nom figurent dans les classements généraux.',
    ),
    descriptionOff: words(
      'You are left out when others view the overall leaderboards.',
      'Vous n’apparaissez pas lorsque les autres consultent les classements généraux.',
    ),
  },
  {
    slug: 'challenge_teams',
    group: GROUPS.challenges,
    shortName: words('Team suggestions', 'Suggestions d’équipe'),
    name: words('Suggest me for teams', 'Me suggérer pour des équipes'),
    description: words(
      'Captains see you when they look for people for their team.',
      'Les capitaines vous voient lorsqu’ils cherchent des coéquipiers.',
    ),
    descriptionOff: words(
      'Captains don’t see you when they look for people for their team.',
      'Les capitaines ne vous voient pas lorsqu’ils cherchent des coéquipiers.',
    ),
  },
  {
    slug: 'challenge_leaderboard',
    group: GROUPS.leaderboards,
    shortName: words('Challenge leaderboards', 'Classements des défis'),
    name: words('Show me on challenge leaderboards', 'M’afficher dans les classements des défis'),
    description: words(
      'Your rank, picture and name are on the leaderboards of your challenges.',
      'Votre rang, votre photo et votre nom figurent dans les classements de vos défis.',
    ),
    descriptionOff: words(
      'You are left out when others view the leaderboards of your challenges.',
      'Vous n’apparaissez pas lorsque les autres consultent les classements de vos défis.',
    ),
  },
  {
    slug: 'events_participation',
    group: GROUPS.places,
    shortName: words('Event attendees', 'Participants aux événements'),
    name: words('List me as an attendee', 'M’afficher parmi les participants'),
    description: words(
      'Others see that you attend an event.',
      'Les autres voient que vous participez à un événement.',
    ),
    descriptionOff: words(
      'You are left out of the attendee lists that others see.',
      'Vous ne figurez pas dans les listes des participants que voient les autres.',
    ),
  },
  {
    slug: 'communities_participation',
    group: GROUPS.places,
    shortName: words('Community members', 'Membres des communautés'),
    name: words('List me as a member', 'M’afficher parmi les membres'),
    description: words(
      'Others see that you belong to a community.',
      'Les autres voient que vous faites partie d’une communauté.',
    ),
    descriptionOff: words(
      'You are left out of the member lists that others see.',
      'Vous ne figurez pas dans les listes des membres que voient les autres.',
    ),
  },
];
