/*
 * Reads the current user from the store, builds the two names for the header and dispatches
 * changes of the picture. An upload and a removal have separate loading flags, which are joined
 * into one for the page.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { getCurrentUser } from '@/core/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { deleteAvatar, updateAvatar } from '../../actions';
import { isDeletingAvatar, isUpdatingAvatar } from '../../selectors';

export interface ProfileOverviewProps {
  navigation: AppNavigation;
  /** A line between this header and the page. */
  showBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const WithProfileOverviewBase = withLogic(function useProfileOverview(
  _: ProfileOverviewProps,
) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(getCurrentUser);
  const isUpdating = useAppSelector(isUpdatingAvatar);
  const isDeleting = useAppSelector(isDeletingAvatar);
  const { avatarURL, firstNameDisplay, lastNameDisplay = '', preferredName } = user;
  // The test is on the first name, not on the argument, so without a first name both results are
  // empty even if a preferred one exists. For Ann Lee, who prefers Annie, the picture gets 'Ann
  // Lee' and the heading 'Annie Lee'.
  const nameWith = (first?: string) => (firstNameDisplay ? `${first} ${lastNameDisplay}` : '');
  return {
    avatarURL,
    avatarName: nameWith(firstNameDisplay),
    preferredName: nameWith(preferredName || firstNameDisplay),
    isLoading: isUpdating || isDeleting,
    // The promise is dropped on purpose: progress reaches the page through the two selectors
    // above.
    updateImage: (imageFileData: string) => void dispatch(updateAvatar({ imageFileData })),
    deletePhoto: () => void dispatch(deleteAvatar()),
  };
});
