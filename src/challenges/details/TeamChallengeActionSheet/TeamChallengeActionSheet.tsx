import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, Button, Icon, renderBackButton, ScrollView, Text } from '@/ui';

import { WithTeamChallengeActionSheetBase } from './useTeamChallengeActionSheet';

const ICON_SIZE = spacing.s4;
const PlusOrSearch = ({ name }: { name: string }) => (
  <Icon name={name} type="regular" size={ICON_SIZE} color={baseColors.secondary} />
);

/** Nobody joins a team challenge alone: here members find a team, or create one. */
export const TeamChallengeActionSheet = WithTeamChallengeActionSheetBase(
  function TeamChallengeActionSheet(props) {
    const { challenge, challengeId, navigation, i18n } = props;
    useLayoutEffect(
      () => renderBackButton(navigation, undefined, baseColors.secondary, styles.back),
      [navigation],
    );
    return (
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: baseColors.white }}
        contentContainerStyle={styles.page}
      >
        {challenge && (
          <View style={styles.challenge}>
            <Avatar
              size="large"
              url={challenge.challengeImageURL}
              name={challenge.challengeName}
              disablePress
            />
            <Text role="heading" size="lgBold" style={styles.name}>
              {challenge.challengeName}
            </Text>
          </View>
        )}
        <Text>{i18n.t('joinTeamActionSheetText')}</Text>
        {challenge?.invitation?.isInvited ? (
          <cards.ChallengeParticipants
            challengeId={challengeId}
            navigation={navigation}
            returnTeamList
            showOnCard
            sizeAvatar="xlsmall"
            isFeaturedChallenge
          />
        ) : null}
        <Button
          size="large"
          fullWidth
          type="outlined"
          label={i18n.t('teams.findTeam')}
          icon={<PlusOrSearch name="search" />}
          onPress={props.findTeam}
        />
        <Button
          size="large"
          fullWidth
          type="outlined"
          label={i18n.t('create_team')}
          icon={<PlusOrSearch name="plus" />}
          onPress={props.createTeam}
        />
      </ScrollView>
    );
  },
);

const styles = StyleSheet.create({
  back: { marginLeft: spacing.s0 },
  page: { padding: commonPadding, gap: spacing.s4 },
  challenge: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  name: { flex: 1 },
});
