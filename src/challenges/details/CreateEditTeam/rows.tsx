/*
 * Draws the rows of people in the team form. PersonRow and EmailRow each choose a picture and a
 * text and leave the rest to Row, which adds the button for removal where there is a handler. The
 * handlers get back the very object that the row was given.
 */
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Avatar, Icon, Text } from '@/ui';

import type { Person } from '../person';

import type { EmailInvitation } from './useInvitees';

interface RowProps {
  picture: ReactElement;
  text: string;
  /**
   * Left undefined, it leaves the colour to Text.
   */
  color?: string;
  /**
   * Without it the row has no button.
   */
  onRemove?: () => void;
}

/**
 * The label for screen readers joins the word for removing with the text of the row, since the
 * icon alone would not say who is meant.
 */
function Row({ picture, text, color, onRemove }: RowProps) {
  const i18n = useTranslator();
  return (
    <View style={styles.row}>
      {picture}
      <Text numberOfLines={1} color={color} style={styles.text}>
        {text}
      </Text>
      {onRemove && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${i18n.t('remove')} ${text}`}
          hitSlop={spacing.s2}
          onPress={onRemove}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Icon name="minus-circle" type="regular" size={spacing.s5} color={baseColors.danger} />
        </Pressable>
      )}
    </View>
  );
}

interface PersonRowProps {
  person: Person;
  /** In place of the member's own name. */
  ownName?: string;
  navigation: AppNavigation;
  onRemove?: (person: Person) => void;
}

/**
 * The inner handler is made only where onRemove is given. An arrow function passed in any case
 * would make Row draw a button that leads nowhere. A given ownName changes the colour as well as
 * the text.
 */
export const PersonRow = ({ person, ownName, navigation, onRemove }: PersonRowProps) => (
  <Row
    picture={
      <Avatar
        size="small"
        url={person.picture}
        name={person.name}
        id={person.id}
        navigation={navigation}
      />
    }
    text={ownName ?? person.name}
    color={ownName ? baseColors.secondary : undefined}
    onRemove={onRemove && (() => onRemove(person))}
  />
);

interface EmailRowProps {
  email: EmailInvitation;
  onRemove: (email: EmailInvitation) => void;
}

/**
 * An address has no avatar, so a disc with an envelope takes its place.
 */
export const EmailRow = ({ email, onRemove }: EmailRowProps) => (
  <Row
    picture={
      <View style={[styles.disc, { backgroundColor: baseColors.grey50 }]}>
        <Icon name="envelope" type="light" size={spacing.s4} color={baseColors.white} />
      </View>
    }
    text={email.inviteeEmail}
    onRemove={() => onRemove(email)}
  />
);

/**
 * Used for width, height and corner radius alike; a radius of at least half the side, here 20,
 * makes the square a circle.
 */
const SIZE = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingVertical: spacing.s1 },
  text: { flex: 1 },
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});
