/*
 * Shows one team as a row that opens the page of that team. The logic half reads from the store
 * whether a join is running and asks the challenge rules for texts and flags; withLogic hands
 * these to the view together with the caller's own props. The memo on the outside skips a row
 * whose props are unchanged, so callers gain by passing the same team objects again. Store changes
 * still reach the row through its selectors.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { selectors, services, type Id, type TeamEntry } from '@/challenges/model';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, ListItem, ListRightIcon, Text } from '@/ui';

interface Props {
  challengeId: Id;
  team: TeamEntry;
  navigation?: AppNavigation;
  /**
   * Puts the team's picture before the texts; without it the row has no team picture at all.
   */
  hasLargeAvatar?: boolean;
  /**
   * Takes away the bottom border, which otherwise parts a row from the next.
   */
  isLastItem?: boolean;
  isFeaturedChallenge?: boolean;
}

const { helper: rules } = services;

export const WithJoinTeamsItemBase = withLogic(function useJoinTeamsItem(props: Props) {
  const { challengeId, team, navigation, isFeaturedChallenge } = props;
  // An undefined id becomes a string here, so that the selector and the route params below get the
  // same value.
  const { entityId = '' } = team;
  // True while a join to whichever team of this challenge is running; the next selector tells
  // whether it is this one.
  const isJoining = useAppSelector((state) => selectors.isJoiningChallenge(state, challengeId));
  const isJoiningThis = useAppSelector((state) =>
    selectors.isJoiningChallengeByTeamId(state, entityId),
  );
  // A userCount of 0 or undefined leaves membersCount undefined. The view then drops the whole
  // members line, and with it the note that the team is full, whatever isTeamFull says.
  return {
    membersCount: team.userCount ? rules.teamMembersCountText(team) : undefined,
    isTeamFull: rules.isTeamFull(team),
    isInvitedByVisible: rules.teamIsInvitedByVisible(team),
    invitedByDetails: rules.teamInvitedByDetails(team),
    showTeamPage: () => {
      // While a join runs, only the team being joined still opens. If the member is joining team
      // A, a press on B has isJoining true and isJoiningThis false and is dropped, while a press
      // on A goes on.
      if (!navigation || (isJoining && !isJoiningThis)) return;
      const params = { entityId, challengeId, isFeaturedChallenge };
      navigateFrom(navigation, ROUTES.teamDetails(), params);
    },
  };
});

/** A team that the member can look at, and join there. */
export const JoinTeamsItem = memo(
  WithJoinTeamsItemBase(function JoinTeamsItem(props) {
    const { team, membersCount, invitedByDetails } = props;
    const i18n = useTranslator();
    // The const assertion keeps the size a literal type instead of a plain string, so that it
    // still fits a narrower prop when spread into Text.
    const small = { size: 'smRegular', color: baseColors.grey40 } as const;
    return (
      <ListItem
        testID={`joinTeam:id/${team.entityId}`}
        onPress={props.showTeamPage}
        underlayColor={baseColors.white}
        containerStyle={[
          styles.row,
          { borderBottomColor: baseColors.grey80 },
          props.isLastItem && styles.last,
        ]}
        rightIcon={<ListRightIcon />}
        title={
          <View style={styles.content}>
            {props.hasLargeAvatar && (
              <Avatar url={team.imageURL} name={team.name} size="small" disablePress />
            )}
            <View style={styles.texts}>
              <Text size="mdMedium">{team.name}</Text>
              {membersCount ? (
                <View style={styles.line}>
                  <Text {...small}>{membersCount}</Text>
                  {props.isTeamFull && (
                    <>
                      <View style={[styles.dot, { backgroundColor: baseColors.grey40 }]} />
                      <Text {...small}>{i18n.t('teams.teamFull')}</Text>
                    </>
                  )}
                </View>
              ) : null}
              {props.isInvitedByVisible && invitedByDetails ? (
                <View style={styles.line}>
                  <Avatar
                    url={invitedByDetails.image}
                    name={invitedByDetails.name}
                    size="xsmall"
                    disablePress
                  />
                  <Text {...small} style={styles.inviter}>
                    {invitedByDetails.string}
                  </Text>
                </View>
              ) : null}
            </View>
          </View>
        }
      />
    );
  }),
);

/**
 * In the row's style array, last has to come after row, since the later borderBottomWidth wins.
 * The shrinking inviter text lets a long line wrap beside the picture instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2, borderBottomWidth: 1 },
  last: { borderBottomWidth: 0 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  dot: { width: spacing.s0, height: spacing.s0, borderRadius: 2 },
  inviter: { flexShrink: 1 },
});
