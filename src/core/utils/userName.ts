export interface NamedUser {
  preferredName?: string | null;
  firstName?: string | null;
  firstname?: string | null;
  lastName?: string | null;
  lastname?: string | null;
}

/** A person's name as the app shows it; server records spell its parts in two ways. */
export const getUserName = (user: NamedUser): string =>
  [user.preferredName || user.firstName || user.firstname, user.lastName || user.lastname]
    .filter(Boolean)
    .join(' ');
