import type { StyleProp, ViewStyle } from 'react-native';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';

import { Avatar } from './Avatar';

export interface TeamAvatarProps {
  url?: string | null;
  name?: string | null;
  /** Of the team. */
  id?: number | string;
  challengeId?: number | string;
  /** The team's row in the leaderboard. */
  leaderboard?: unknown;
  navigation?: AppNavigation;
  style?: StyleProp<ViewStyle>;
  disablePress?: boolean;
}

/** A team's picture in a leaderboard; a press opens the team. */
export const TeamAvatar = (props: TeamAvatarProps) => {
  const { id, challengeId, navigation } = props;
  const openTeam = () =>
    navigation &&
    navigateFrom(navigation, ROUTES.teamDetails(), { entityId: id, challengeId, isModal: false });
  return (
    <Avatar
      url={props.url}
      name={props.name}
      id={id}
      onPress={openTeam}
      disablePress={props.disablePress}
      style={props.style}
    />
  );
};
