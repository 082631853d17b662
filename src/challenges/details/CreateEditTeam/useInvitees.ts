/*
 * Keeps the four lists of the team form: members, people to invite, addresses to invite and
 * members to remove. They live only in this state until the form is saved. The screen for inviting
 * gets addInvitations as a callback and fills the lists through it.
 */
import { useState } from 'react';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { selectors, type Id } from '@/challenges/model';
import { constants as invitations } from '@/people/invitations';

import { readPerson, type Person } from '../person';

/** Somebody who gets a mail, since the programme doesn't know them. */
export interface EmailInvitation {
  inviteeEmail: string;
}

const { TEAM } = invitations.ENTITIES;

/**
 * Adds only those whose key isn't in the old list, and keeps the order. Keys are compared as
 * strings: 1 and 2, joined by "2" and 3, give 1, 2 and 3.
 */
const withNew = <T>(old: T[], more: T[], keyOf: (one: T) => unknown): T[] => {
  const known = new Set(old.map((one) => String(keyOf(one))));
  return [...old, ...more.filter((one) => !known.has(String(keyOf(one))))];
};

/** Who is in the team, who is to be invited and who is to go, with the handlers of their rows. */
export function useInvitees(navigation: AppNavigation, challengeId: Id, teamId: Id = '') {
  const others = useAppSelector((state) =>
    selectors.getTeamCurrentMembersWithoutCurrentUser(state, teamId),
  );
  // Read from the store on the first render only; later changes there don't undo a removal made in
  // the form.
  const [members, setMembers] = useState<Person[]>(() => others.map(readPerson));
  const [invited, setInvited] = useState<Person[]>([]);
  const [emails, setEmails] = useState<EmailInvitation[]>([]);
  const [removed, setRemoved] = useState<Person[]>([]);

  // Updates from the current list, not from that of the render in which the callback was handed
  // over, so a later call loses nothing.
  const addInvitations = (people: object[], byEmail: EmailInvitation[] = []) => {
    setInvited((old) => withNew(old, people.map(readPerson), ({ id }) => id));
    setEmails((old) => withNew(old, byEmail, ({ inviteeEmail }) => inviteeEmail));
  };
  return {
    members,
    invited,
    emails,
    removed,
    // Moves the person from one list to the other. The filter compares objects, so it needs the
    // one from the list, not a copy.
    removeMember(person: Person) {
      setMembers(members.filter((one) => one !== person));
      setRemoved([...removed, person]);
    },
    removeInvited: (person: Person) => setInvited(invited.filter((one) => one !== person)),
    removeEmail: (email: EmailInvitation) => setEmails(emails.filter((one) => one !== email)),
    inviteOthers: () =>
      navigateFrom(navigation, ROUTES.inviteToTeam(), {
        callback: {
          entityId: challengeId,
          callback: addInvitations,
          isInviteByEmailShown: false,
          entity: TEAM,
        },
        entity: TEAM,
      }),
  };
}
