import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, spacing } from '@/theme';

import { AttendeeItem } from '../AttendeeItem';
import { AttendeesList } from '../AttendeesList';
import { Avatar, SIZES, type AvatarSize } from '../Avatar';
import { AvatarList } from '../AvatarList';
import { Button } from '../Button';
import { ExploreItemMembers } from '../ExploreItemMembers';
import { Icon } from '../Icon';
import { TeamAvatar } from '../TeamAvatar';
import { UserAvatarHeader } from '../UserAvatarHeader';

import { LONG_TEXT, PEOPLE } from './samples';
import { Specimen, Specimens, State } from './Specimen';

const SHOWN = Object.keys(SIZES).filter((size) => size !== 'custom') as AvatarSize[];
const PICTURE = PEOPLE[0]!.imageURL;

const MANY = Array.from({ length: 2000 }, (_, index) => ({
  ...PEOPLE[index % PEOPLE.length]!,
  id: index + 1,
}));
const nothing = () => {};
const renderAttendee = (
  { id, name, imageURL }: (typeof MANY)[number],
  open: (id: number | string) => void,
) => (
  <AttendeeItem
    id={id}
    title={name}
    description={`Team ${1 + (id % 12)}`}
    imageUrl={imageURL}
    onPress={open}
    hasChevron
  />
);

/** People, alone and in groups. */
export function AvatarsPage({ navigation }: { navigation: AppNavigation }) {
  const [isLong, setLong] = useState(false);
  if (isLong) {
    return (
      <AttendeesList
        members={MANY}
        isLoading={false}
        loadMore={nothing}
        navigation={navigation}
        renderAttendee={renderAttendee}
      />
    );
  }
  return (
    <Specimens>
      <Specimen name="Avatar" about="Opens the person's profile, unless it is told not to.">
        <State name="sizes, with a picture">
          <View style={styles.row}>
            {SHOWN.map((size) => (
              <Avatar key={size} size={size} url={PICTURE} navigation={navigation} id={1} />
            ))}
          </View>
        </State>
        <State name="sizes, with initials">
          <View style={styles.row}>
            {SHOWN.map((size) => (
              <Avatar key={size} size={size} name="Jean Luc Moreau" disablePress />
            ))}
          </View>
        </State>
        <State name="signed-in member, one word, no name">
          <View style={styles.row}>
            <Avatar isCurrentUser navigation={navigation} />
            <Avatar name="madonna" disablePress />
            <Avatar disablePress />
          </View>
        </State>
      </Specimen>

      <Specimen name="AvatarList">
        <State name="with its count, pressable">
          <AvatarList
            members={PEOPLE}
            numMembers={48}
            onPress={nothing}
            membersAvatarStyle={styles.overlapping}
            numMembersStyle={styles.count}
          />
        </State>
        <State name="small, without a count">
          <AvatarList
            members={PEOPLE}
            sizeAvatar="xmsmall"
            membersAvatarStyle={styles.overlapping}
            isShowNumbersOfMembers={false}
          />
        </State>
        <State name="empty">
          <AvatarList members={[]} />
        </State>
      </Specimen>

      <Specimen name="ExploreItemMembers">
        <State name="of a challenge, of an event">
          <ExploreItemMembers members={PEOPLE} numParticipants={128} isChallenge />
          <ExploreItemMembers members={PEOPLE.slice(0, 2)} isEvent />
        </State>
        <State name="on a picture" isDark>
          <ExploreItemMembers members={PEOPLE} isCommunity whiteText noTopMargin />
        </State>
      </Specimen>

      <Specimen name="TeamAvatar">
        <TeamAvatar name="Night Owls" id={3} challengeId={9} navigation={navigation} />
      </Specimen>

      <Specimen name="UserAvatarHeader">
        <State name="the signed-in member, with an action" isWide>
          <UserAvatarHeader
            subtitle="What did you do for yourself today?"
            onPress={nothing}
            action={<Icon name="edit" size={spacing.s5} color={baseColors.secondary} />}
          />
        </State>
        <State name="another person, long texts" isWide>
          <UserAvatarHeader
            user={{
              userId: 2,
              firstNameDisplay: 'Maximiliana Alexandra',
              lastNameDisplay: 'von Hohenstein-Waldburg',
              avatarURL: PICTURE,
            }}
            isCurrentUser={false}
            isAvatarEnabled
            navigation={navigation}
            subtitle={LONG_TEXT}
          />
        </State>
      </Specimen>

      <Specimen name="AttendeeItem">
        <State name="a person, a private row, an invitation, long texts" isWide>
          <AttendeeItem
            id={1}
            title="Jean Luc Moreau"
            description="Design, Montréal"
            imageUrl={PICTURE}
            onPress={nothing}
            hasChevron
          />
          <AttendeeItem
            id={0}
            title="4 member(s)"
            description="These member(s) have hidden themselves from the list"
            isPrivate
          />
          <AttendeeItem
            id={3}
            title="Night Owls"
            description="Rank 3"
            shouldShowInvitedBy
            invitedBy={{ name: 'Priya Raman', string: 'Priya Raman invited you' }}
            hasChevron
          />
          <AttendeeItem id={4} title={LONG_TEXT} description={LONG_TEXT} hasChevron />
        </State>
      </Specimen>

      <Specimen
        name="AttendeesList"
        about="A screen of its own, with pages that load by themselves."
      >
        <Button type="whiteOutline" label="Show 2,000 people" onPress={() => setLong(true)} />
        <State name="empty" isWide>
          <View style={styles.frame}>
            <AttendeesList
              isLoading={false}
              loadMore={nothing}
              navigation={navigation}
              renderAttendee={() => null}
            />
          </View>
        </State>
      </Specimen>
    </Specimens>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s1 },
  overlapping: { marginLeft: -spacing.s1, borderWidth: 2, borderColor: baseColors.white },
  count: { marginLeft: spacing.s2 },
  frame: { height: 160 },
});
