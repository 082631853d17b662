import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import { AvatarList, Button, Icon, ListLoading, Text } from '@/ui';
import { dimmed } from '@/ui/press';

import { InvitingTeams } from '../JoinTeamsList/InvitingTeams';

import { WithChallengeParticipantsBase } from './useChallengeParticipants';

type Props = ViewProps<typeof WithChallengeParticipantsBase>;

const Avatars = ({ showOnCard, sizeAvatar, challengeParticipants }: Props) => (
  <AvatarList
    members={challengeParticipants}
    sizeAvatar={sizeAvatar}
    isShowNumbersOfMembers={false}
    membersAvatarStyle={[
      styles.avatar,
      { borderColor: baseColors.white },
      showOnCard ? styles.overlapOnCard : styles.overlap,
    ]}
  />
);

/** Who takes part, and the way to invite others. */
function Members(props: Props) {
  if (!props.participants.length) return null;
  if (props.showOnCard) return <Avatars {...props} />;
  return (
    <View style={styles.members}>
      <Pressable
        testID="participants:id/members"
        accessibilityRole="button"
        onPress={props.showMembers}
        style={({ pressed }) => [styles.people, pressed && dimmed]}
      >
        <Avatars {...props} />
        <Text size="smRegular" color={baseColors.grey40}>
          {props.numMembersText}
        </Text>
        {props.invitedBy ? (
          <Text size="smRegular" color={baseColors.grey40}>
            {props.invitedBy}
          </Text>
        ) : null}
      </Pressable>
      {props.showInviteButton && (
        <Button
          type="whiteOutline"
          size="medium"
          testID="participants:id/invite"
          label={props.inviteToChallengeText}
          icon={
            <Icon name="user-plus" type="regular" size={spacing.s3} color={baseColors.secondary} />
          }
          onPress={props.onInvite}
        />
      )}
    </View>
  );
}

/** The ways to take part. */
function JoinSection(props: Props) {
  const i18n = useTranslator();
  if (props.isAfterDeadline) return null;
  if (props.isUserCompanyPartner) {
    return (
      <Button
        fullWidth
        size="large"
        testID="participants:id/join"
        label={props.activateButtonLabel}
        isLoading={props.isLoading}
        onPress={props.onJoinChallengeIndividual}
      />
    );
  }
  return (
    <View style={styles.teamButtons}>
      {props.hasTeams && (
        <Button
          size="large"
          testID="participants:id/joinTeam"
          label={i18n.t('join_team')}
          onPress={props.joinTeam}
          style={styles.teamButton}
        />
      )}
      <Button
        size="large"
        type={props.hasTeams ? 'outlined' : 'primary'}
        testID="participants:id/createTeam"
        label={i18n.t('create_team')}
        onPress={props.createTeam}
        style={styles.teamButton}
      />
    </View>
  );
}

/** Who takes part in a challenge; for somebody who doesn't, also how to. */
export const ChallengeParticipants = WithChallengeParticipantsBase(
  function ChallengeParticipants(props) {
    if (!props.challenge) return null;
    if (props.returnTeamList) return <InvitingTeams {...props} teams={props.invitingTeams} />;
    if (props.isMember || props.showOnCard) return <Members {...props} />;
    return (
      <>
        <Members {...props} />
        <View style={styles.ways}>
          {props.isLoadingMembership ? <ListLoading /> : <JoinSection {...props} />}
        </View>
        {!props.isLoadingMembership && <InvitingTeams {...props} teams={props.invitingTeams} />}
      </>
    );
  },
);

const styles = StyleSheet.create({
  avatar: { borderWidth: 2 },
  overlap: { marginLeft: -spacing.s3 },
  overlapOnCard: { marginLeft: -spacing.s1 },
  members: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s2,
  },
  people: { flex: 1, gap: spacing.s0 },
  ways: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2 },
  teamButtons: { flexDirection: 'row', gap: spacing.s2 },
  teamButton: { flex: 1, paddingHorizontal: spacing.s1 },
});
