import dayjs, { type ConfigType } from 'dayjs';

import { t } from '@/i18n';

import { getUserName, type NamedUser } from './userName';

/** Whether a date has passed; else what the flag says. */
export const isAfterDeadline = (date: ConfigType, isOver = false): boolean =>
  dayjs().isAfter(date) || isOver;

/** Stands at the end of a member list for those who keep to themselves; the caller adds its texts. */
export const getPrivateSummary = () => ({
  id: 0,
  groupInfo: {},
  location: ' ',
  isPrivateUsersSummary: true,
});

/** Those who are listed, then a row for the `n` who hide. */
export function withPrivateSummary<Member>(
  members: Member[],
  n: number,
  kind: 'Community' | 'Event',
) {
  if (!n) return members;
  const summary = {
    ...getPrivateSummary(),
    firstName: t(`privateUsersFirstNamePlaceHolder${kind}`, { n }),
    lastName: t(`privateUsersLastNamePlaceHolder${kind}`),
    description: t(`privateUsersDescription${kind}`),
  };
  return [...members, summary];
}

export const isPrivate = (entry: { isPrivateUsersSummary?: boolean }): boolean =>
  Boolean(entry.isPrivateUsersSummary);

/** "Invited by Ann Lee, Bo Chen and 3 more". */
export function getInvitedByText(inviters: NamedUser | NamedUser[]): string {
  const names = [inviters].flat().map(getUserName);
  const [first, second] = names;
  if (!names.length) return '';
  const start = `${t('invited_by')} ${first}`;
  if (names.length === 1) return start;
  if (names.length === 2) return `${start} ${t('and')} ${second}`;
  return `${start}, ${second} ${t('and')} ${names.length - 2} ${t('more')}`;
}
