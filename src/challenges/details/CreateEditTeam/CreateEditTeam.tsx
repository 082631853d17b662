/*
 * Lays out the form for a team: picture, name, the way to invite others, and the lists of people.
 * It keeps no state of its own. What is typed or removed goes to the handlers from
 * useCreateEditTeam, which also passes on the lists and row handlers of useInvitees, and the next
 * render shows the outcome. Saving and closing are not in the body but in the navigation bar,
 * which useFormHeader fills.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, Button, ImageUploader, Input, ScrollView, Text } from '@/ui';
import { components as settings, constants } from '@/settings';

import { EmailRow, PersonRow } from './rows';
import { WithCreateEditTeamBase, TEAM_NAME_MAX_LENGTH } from './useCreateEditTeam';
import { useFormHeader } from './useFormHeader';

const Heading = ({ text }: { text: string }) => (
  <Text role="heading" size="mdBold" style={styles.heading}>
    {text}
  </Text>
);

/** The form in which a team is made or changed. */
export const CreateEditTeam = WithCreateEditTeamBase(function CreateEditTeam(props) {
  // The viewer comes apart from the members and gets a row without onRemove, so members can't take
  // themselves out here. Those in removed have no handler either: their rows only show who will go
  // once the form is saved.
  const { i18n, navigation, viewer, members, invited, emails, removed } = props;
  // Takes the whole props, since title, buttonLabel, askToClose and save are among them.
  useFormHeader(props);
  // The section of invitations counts people and mail addresses together, so two addresses and no
  // person still bring up its heading, once for both lists. An empty list of removed members
  // leaves out its heading too.
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ImageUploader
          entityType="team"
          navigation={navigation}
          picture={props.picture}
          fileChanged={props.fileChanged}
          isDeletedPictureEmpty
        />
        <View style={styles.padded}>
          <Input
            testID="createEditTeam:id/name"
            label={i18n.t('team_name')}
            value={props.teamName}
            onChangeText={props.setTeamName}
            maxLength={TEAM_NAME_MAX_LENGTH}
            error={props.errorMessage}
          />
          <Button
            fullWidth
            type="outlined"
            label={i18n.t('inviteOthersToTeam')}
            onPress={props.inviteOthers}
          />
        </View>
        <settings.PrivacySection
          slug={constants.PRIVACY_SLUGS.CHALLENGE_TEAMS}
          navigation={navigation}
          privacyIcon="hand-paper"
          isDisclaimerOnly
          hasPadding
        />
        <View style={styles.padded}>
          <Heading text={i18n.t('team_members')} />
          <PersonRow person={viewer} ownName={i18n.t('you')} navigation={navigation} />
          {members.map((person) => (
            <PersonRow
              key={person.id}
              person={person}
              navigation={navigation}
              onRemove={props.removeMember}
            />
          ))}
          {invited.length + emails.length > 0 && (
            <>
              <Heading text={i18n.t('members_to_invite')} />
              {invited.map((person) => (
                <PersonRow
                  key={person.id}
                  person={person}
                  navigation={navigation}
                  onRemove={props.removeInvited}
                />
              ))}
              {emails.map((email) => (
                <EmailRow key={email.inviteeEmail} email={email} onRemove={props.removeEmail} />
              ))}
            </>
          )}
          {removed.length > 0 && (
            <>
              <Heading text={i18n.t('members_to_remove')} />
              {removed.map((person) => (
                <PersonRow key={person.id} person={person} navigation={navigation} />
              ))}
            </>
          )}
        </View>
      </ScrollView>
      <BlockingLoading isLoading={props.isSending} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: spacing.s7 },
  padded: { paddingHorizontal: commonPadding },
  heading: { marginTop: spacing.s5, marginBottom: spacing.s1 },
});
