import type { AppNavigation } from '@/core/navigationRef';
import { components, constants } from '@/settings';

/** Who sees the teams that the member is in. */
export const TeamsPrivacy = ({ navigation }: { navigation?: AppNavigation }) =>
  navigation ? (
    <components.PrivacySection
      slug={constants.PRIVACY_SLUGS.CHALLENGE_TEAMS}
      privacyIcon="hand-paper"
      isDisclaimerOnly
      hasPadding
      navigation={navigation}
    />
  ) : null;
