import type { Words } from './activities';

/** Kinds of messages that members can turn off, by their ids. */
export interface PreferenceRow {
  id: number;
  label: Words;
  /** Until the member has chosen. */
  isOn: boolean;
}

/** Kinds of notifications, with the type of what each one lets through. */
interface NotificationRow extends PreferenceRow {
  type?: string;
}

const row = (id: number, en: string, fr: string, isOn = true): PreferenceRow => ({
  id,
  label: { en, fr },
  isOn,
});

export const NOTIFICATION_ROWS: NotificationRow[] = [
  {
    ...row(1, 'When somebody comments on my post', 'Lorsqu’on commente ma publication'),
    type: 'comment_post',
  },
  {
    ...row(2, 'When somebody reacts to my post', 'Lorsqu’on réagit à ma publication'),
    type: 'thumbsup_add',
  },
  {
    ...row(3, 'When I am invited to a challenge', 'Lorsqu’on m’invite à un défi'),
    type: 'challenge_invite',
  },
  row(4, 'When a challenge begins or ends', 'Lorsqu’un défi commence ou se termine'),
  row(5, 'When I reach a new level', 'Lorsque j’atteins un nouveau niveau'),
  row(6, 'When an event of mine is near', 'Lorsqu’un de mes événements approche', false),
];

export const EMAIL_ROWS: PreferenceRow[] = [
  row(11, 'News about the programme', 'Nouvelles du programme'),
  row(12, 'My week in review', 'Le bilan de ma semaine'),
  row(13, 'Invitations from colleagues', 'Invitations de collègues'),
  row(14, 'Offers from partners', 'Offres des partenaires', false),
];
