/*
 * Draws a bordered block of the teams that have invited the member: a heading, the privacy note,
 * then a JoinTeamsItem for each team. The teams come ready from the caller and nothing is loaded
 * here. The challenge id, navigation and featured flag go on unchanged to the rows, which read the
 * state of a join from the store themselves.
 */
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import type { Id, TeamEntry } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

import { JoinTeamsItem } from './JoinTeamsItem';
import { TeamsPrivacy } from './TeamsPrivacy';

interface Props {
  challengeId: Id;
  /** Those that have invited the member; they are few. */
  teams: TeamEntry[];
  /**
   * Without it the privacy note is left out and a press on a row does nothing.
   */
  navigation?: AppNavigation;
  isFeaturedChallenge?: boolean;
}

export function InvitingTeams({ teams, ...rest }: Props) {
  const i18n = useTranslator();
  // With no invitations the heading and the note go too. The hook stays above this return, so that
  // the same hooks run whether the list is empty or not.
  if (!teams.length) return null;
  return (
    <View style={[styles.section, { borderColor: baseColors.grey80 }]}>
      <Text
        role="heading"
        size="smBold"
        style={[styles.title, { backgroundColor: baseColors.grey85 }]}
      >
        {i18n.t('teams.teamInvites')}
      </Text>
      <TeamsPrivacy navigation={rest.navigation} />
      {teams.map((team, index) => (
        <JoinTeamsItem
          key={team.entityId}
          {...rest}
          team={team}
          isLastItem={index === teams.length - 1}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderWidth: 1, marginVertical: spacing.s2 },
  title: { paddingHorizontal: commonPadding, paddingVertical: spacing.s1 },
});
