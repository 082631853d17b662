import type { AppNavigation } from '@/core/navigationRef';
import { components as settings } from '@/settings';

/** Of the privacy settings: who sees the teams that the member is in. */
const CHALLENGE_TEAMS = 'challenge_teams';

export const TeamsPrivacy = ({ navigation }: { navigation?: AppNavigation }) =>
  navigation && (
    <settings.PrivacySection
      slug={CHALLENGE_TEAMS}
      privacyIcon="hand-paper"
      isDisclaimerOnly
      navigation={navigation}
    />
  );
