import { useAppSelector } from '@/core/state';
import { selectors as session, type ProfileField, type UserInfo } from '@/session';

import { STATE_KEYS } from '../constants';
import { getCompanyFeatures } from '../selectors';

const PREFERRED_NAME = 'preferred_name_enable';

/** The member's names as they are stored; some companies use no preferred names. */
export function useStoredNames(): ProfileField[] {
  const fields = useAppSelector(session.getProfileFields);
  const features = useAppSelector(getCompanyFeatures);
  const hasPreferredName = !features.some(
    ({ slug, enabled }) => slug === PREFERRED_NAME && enabled === false,
  );
  return hasPreferredName
    ? fields
    : fields.filter(({ stateKey }) => stateKey !== STATE_KEYS.preferredName);
}

/** The names that differ from the member's record, whose first name may be shown in another form. */
export const changedNames = (fields: ProfileField[], user: UserInfo): Record<string, unknown> =>
  Object.fromEntries(
    fields
      .filter(({ stateKey, value, readOnly }) => {
        const stored = stateKey === STATE_KEYS.firstName ? user.originalFirstName : user[stateKey];
        return !readOnly && value !== (stored ?? '');
      })
      .map(({ stateKey, value }) => [stateKey, value]),
  );
