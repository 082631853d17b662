import type { Words } from './activities';

const words = (en: string, fr: string): Words => ({ en, fr });

export const PARTNER_CATEGORIES: { id: number; name: Words; order: number }[] = [
  { id: 1, name: words('Food', 'Alimentation'), order: 2 },
  { id: 2, name: words('Fitness', 'Forme physique'), order: 1 },
  { id: 3, name: words('Home', 'Maison'), order: 3 },
  // Nobody has joined it yet.
  { id: 4, name: words('Travel', 'Voyages'), order: 4 },
];

export interface PartnerPlan {
  id: number;
  name: string;
  categoryId: number;
  headline: Words;
  description: Words;
  kind: 'app' | 'website' | 'shop';
  /** How the demo data's people stand with it. */
  status?: 'linked' | 'pending' | 'error';
  hasLogo?: boolean;
}

const LONG = words(
  'Members collect credits with every purchase, in the shops and online. Show your card at the till, or sign in before you order, and the credits are on your account within a few days. Offers that are marked as final sale earn nothing. Questions? Our members’ desk answers at https://help.example/members every weekday from eight to six.',
  'Les membres accumulent des crédits à chaque achat, en magasin et en ligne. Montrez votre carte à la caisse ou connectez-vous avant de commander : les crédits arrivent en quelques jours. Les soldes finaux ne rapportent rien. Des questions? Notre équipe répond à https://help.example/members en semaine, de huit à dix-huit heures.',
);

export const PARTNERS: PartnerPlan[] = [
  {
    id: 301,
    name: 'Greenleaf Market',
    categoryId: 1,
    headline: words('Credits for fruit and vegetables', 'Des crédits pour les fruits et légumes'),
    description: LONG,
    kind: 'app',
    status: 'linked',
  },
  {
    id: 302,
    name: 'Fitness Hub',
    categoryId: 2,
    headline: words('Every visit counts', 'Chaque visite compte'),
    description: words(
      'Over forty studios, one membership.',
      'Plus de quarante studios, un seul abonnement.',
    ),
    kind: 'app',
  },
  {
    id: 303,
    name: 'Outfitters & Sons',
    categoryId: 2,
    headline: words(
      'Shoes and clothes for every weather',
      'Chaussures et vêtements par tous les temps',
    ),
    description: LONG,
    kind: 'website',
  },
  {
    id: 304,
    name: 'Harvest Box',
    categoryId: 1,
    headline: words('A box of the season at your door', 'Un panier de saison à votre porte'),
    description: words('Cook what grows around you.', 'Cuisinez ce qui pousse près de chez vous.'),
    kind: 'shop',
  },
  {
    id: 305,
    name: 'Still Waters Spa',
    categoryId: 2,
    headline: words('Credits for a quiet hour', 'Des crédits pour une heure de calme'),
    description: words('Pools, steam and silence.', 'Bassins, vapeur et silence.'),
    kind: 'app',
    status: 'error',
  },
  {
    id: 306,
    name: 'Lantern Home Insurance',
    categoryId: 3,
    headline: words('Cover for home and household', 'Une assurance pour la maison'),
    description: words('Credits at each renewal.', 'Des crédits à chaque renouvellement.'),
    kind: 'app',
    status: 'pending',
    hasLogo: false,
  },
];
