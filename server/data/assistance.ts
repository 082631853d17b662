import type { Words } from './activities';

const words = (en: string, fr: string): Words => ({ en, fr });

/** Who helps the employers' people and their families. */
export const ASSISTANCE = {
  name: 'Lanternhouse',
  email: 'care@lanternhouse.example',
  subtitle: words(
    'What would you like to talk about? Choose as many as you like.',
    'De quoi aimeriez-vous parler? Choisissez autant de sujets que vous voulez.',
  ),
  disclaimer: words(
    'Your request goes to <b>Lanternhouse</b> alone.<br/>Read how they <a href="http://{domain}/assistance/privacy">look after your data</a>.',
    'Votre demande ne va qu’à <b>Lanternhouse</b>.<br/>Lisez comment ils <a href="http://{domain}/assistance/privacy">protègent vos données</a>.',
  ),
  privacy: words(
    'What you tell our counsellors stays between you and them. Your employer learns neither who calls nor why.',
    'Ce que vous dites à nos conseillers reste entre vous. Votre employeur n’apprend ni qui appelle, ni pourquoi.',
  ),
};

export const CONCERNS: { value: Words; label: Words }[] = [
  {
    value: words('<b>Stress and worry</b>', '<b>Stress et soucis</b>'),
    label: words(
      'Pressure at work, sleepless nights, <i>or no particular reason</i>',
      'Pression au travail, nuits blanches <i>ou sans raison particulière</i>',
    ),
  },
  {
    value: words('Family and relationships', 'Famille et relations'),
    label: words(
      'Children, parents who need care, a separation',
      'Enfants, parents à soigner, séparation',
    ),
  },
  {
    value: words('Eating and weight', 'Alimentation et poids'),
    label: words('A dietitian looks at it with you', 'Une diététiste en parle avec vous'),
  },
  {
    value: words('Money and legal questions', 'Argent et questions juridiques'),
    label: words('Debts, a lease, a will', 'Dettes, bail, testament'),
  },
  {
    value: words('Stopping smoking', 'Arrêter de fumer'),
    label: words('With a coach, at your own pace', 'Avec un accompagnement, à votre rythme'),
  },
];
