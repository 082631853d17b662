import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { accessibilityHelper } from '@/core/utils';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, Button, Icon, MissingContent, ScrollView, Text } from '@/ui';

import { TeamMember } from './TeamMember';
import { WithTeamDetailsBase } from './useTeamDetails';

type Props = ViewProps<typeof WithTeamDetailsBase>;

const DOT = 4;

/** The team itself, and for its members what they can do with it. */
function Summary(props: Props) {
  const { i18n, teamInfo, invitedByDetails, openTeamActions } = props;
  const line = { size: 'smRegular', color: baseColors.grey40 } as const;
  return (
    <View style={styles.summary}>
      <Avatar
        size="large"
        url={teamInfo?.entityImageUrl}
        name={teamInfo?.entityName}
        disablePress
      />
      <View style={styles.texts}>
        <Text role="heading" size="lgBold">
          {teamInfo?.entityName}
        </Text>
        <View style={styles.line}>
          <Text {...line}>{props.membersCount}</Text>
          {props.isTeamFull && (
            <>
              <View style={[styles.dot, { backgroundColor: baseColors.grey50 }]} />
              <Text {...line}>{i18n.t('teams.teamFull')}</Text>
            </>
          )}
        </View>
        {invitedByDetails && (
          <View style={styles.line}>
            <Avatar
              size="xsmall"
              url={invitedByDetails.image}
              name={invitedByDetails.name}
              disablePress
            />
            <Text {...line} style={styles.inviter}>
              {invitedByDetails.string}
            </Text>
          </View>
        )}
      </View>
      {openTeamActions && (
        <Button
          {...accessibilityHelper.getAttributes(
            i18n.t('teamActions'),
            'teamDetails:id/teamActions',
            'button',
            true,
          )}
          type="whiteOutline"
          onPress={openTeamActions}
          icon={<Icon name="ellipsis-h" size={spacing.s4} color={baseColors.secondary} />}
          style={styles.actions}
        />
      )}
    </View>
  );
}

/** One team of a challenge. */
export const TeamDetails = WithTeamDetailsBase(function TeamDetails(props) {
  const { i18n, teamInfo, currentMembers, formerMembers, navigation, closeAfter } = props;
  if (!teamInfo) {
    return props.isMissing ? (
      <MissingContent
        text={i18n.t('contentIsDeletedOrInappropriate')}
        hasFailed={props.hasFailed}
        onRetry={props.load}
      />
    ) : null;
  }
  const content = (
    <>
      <Summary {...props} />
      {props.isJoinVisible && (
        <Button
          size="large"
          fullWidth
          type={props.isJoining ? 'processing' : 'primary'}
          label={i18n.t('joinTeam.title')}
          onPress={props.joinTeam}
          style={styles.join}
        />
      )}
      {currentMembers.length > 0 && (
        <Text role="heading" size="mdBold" style={styles.heading}>
          {i18n.t('team_members')}
        </Text>
      )}
      {[...currentMembers, ...formerMembers].map((member) => (
        <TeamMember key={member.id} member={member} navigation={navigation} />
      ))}
    </>
  );
  // Within a page that scrolls, the team is a part of it.
  return closeAfter ? (
    <View style={styles.page}>{content}</View>
  ) : (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.page}
    >
      {content}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { padding: commonPadding, paddingBottom: spacing.s7 },
  summary: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  texts: { flex: 1, gap: spacing.s0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  dot: { width: DOT, height: DOT, borderRadius: DOT },
  inviter: { flexShrink: 1 },
  actions: {
    width: spacing.s9,
    height: spacing.s9,
    minHeight: spacing.s9,
    borderRadius: spacing.s9,
    paddingHorizontal: 0,
  },
  join: { marginTop: spacing.s5 },
  heading: { marginTop: spacing.s5, marginBottom: spacing.s1 },
});
