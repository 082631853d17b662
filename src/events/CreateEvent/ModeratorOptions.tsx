/*
 * Draws the extra event fields that moderators fill in: type, points, cost, places, department and
 * the most participants. Values, options and handlers come from `WithModeratorOptionsBase`, so
 * nothing is stored here. While an event is edited, its places and department are shown as plain
 * text instead of choices.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Chip, Input, SelectField, Text, type SelectOption } from '@/ui';

import { WithModeratorOptionsBase } from './useModeratorOptions';

/**
 * Counts characters, not only digits: "99999" fits, and "12.50" uses up all five as well.
 */
const MOST_DIGITS = 5;

/**
 * What differs from one amount to the next; the keyboard and the length are the same for all of
 * them.
 */
interface AmountProps {
  name: string;
  /**
   * Either a number from an existing event or the text being typed; empty text stands for no
   * amount.
   */
  value: string | number;
  onChangeText: (text: string) => void;
  error?: string;
  testID: string;
}

const Amount = (props: AmountProps) => (
  <Input
    {...props}
    keyboardType="numeric"
    maxLength={MOST_DIGITS}
    autoCorrect={false}
    returnKeyType="done"
  />
);

/** What can't be changed any more. */
const Fact = ({ title, text }: { title: string; text?: string }) =>
  text ? (
    <View style={styles.fact}>
      <Text size="xsRegular" color={baseColors.grey40}>
        {title}
      </Text>
      <Text>{text}</Text>
    </View>
  ) : null;

/**
 * Turns a stored id into the option that the select field shows. The comparison is strict, so 3
 * doesn't find "3", and null means that nothing is chosen.
 */
const chosen = (options: SelectOption[], id: unknown) =>
  options.find((option) => option.id === id) ?? null;

/** The fields of those who look after a programme. */
export const ModeratorOptions = WithModeratorOptionsBase(function ModeratorOptions(props) {
  // `locations` is used twice below, as the selection of the list and as the chips under it, so
  // removing a chip also clears its choice in the list.
  const { i18n, navigation, errors, isEditing, locations, onSelectChange, onChangeText } = props;
  const { eventTypes, associatedLocations, associatedDepartments } = props;
  const locationTitle = i18n.t('createEvent.associated.location');
  const departmentTitle = i18n.t('createEvent.associated.department');
  // Places and department turn into facts during an edit because the request for an edit leaves
  // both out, so a choice made here would not be sent. A fact without text isn't drawn at all. The
  // list of places and its chips depend on `isSelectedLocations` alone.
  return (
    <>
      <SelectField
        navigation={navigation}
        fieldName={i18n.t('createEvent.type.title')}
        options={eventTypes}
        selected={chosen(eventTypes, props.type)}
        onChange={onSelectChange('type')}
        closeModal
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <Amount
            testID="createEvent:id/points"
            name={props.pointsLabel}
            value={props.points}
            onChangeText={onChangeText('points')}
            error={errors.errorPoints}
          />
        </View>
        <View style={styles.half}>
          <Amount
            testID="createEvent:id/cost"
            name={i18n.t('createEvent.cost')}
            value={props.cost}
            onChangeText={onChangeText('cost')}
            error={errors.errorCost}
          />
        </View>
      </View>
      {isEditing ? (
        <Fact title={locationTitle} text={props.readOnlyLocations} />
      ) : (
        <SelectField
          navigation={navigation}
          fieldName={locationTitle}
          options={associatedLocations}
          selected={chosen(associatedLocations, props.associatedLocation)}
          onChange={onSelectChange('associatedLocation')}
          closeModal
        />
      )}
      {props.isSelectedLocations && (
        <>
          <SelectField
            navigation={navigation}
            fieldName={i18n.t('createEvent.selectLocations')}
            options={props.locationsList}
            selected={locations}
            onChange={props.onLocationsSelect}
            singleSelect={false}
            isDoneUsed
            checkboxType="rounded"
            error={errors.errorLocations}
          />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.chips}
          >
            {locations.map(({ id, label }) => (
              <Chip key={id} label={label} onDelete={props.removeLocation(id)} />
            ))}
          </ScrollView>
        </>
      )}
      {isEditing ? (
        <Fact title={departmentTitle} text={props.readOnlyDepartment} />
      ) : (
        <SelectField
          navigation={navigation}
          fieldName={departmentTitle}
          options={associatedDepartments}
          selected={chosen(associatedDepartments, props.department)}
          onChange={onSelectChange('department')}
          closeModal
        />
      )}
      <Amount
        testID="createEvent:id/maxParticipants"
        name={i18n.t('createEvent.maxParticipants')}
        value={props.maxParticipants}
        onChangeText={onChangeText('maxParticipants')}
        error={errors.errorMaxParticipants}
      />
    </>
  );
});

/**
 * Both halves grow equally, so points and cost share what the gap leaves of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s3 },
  half: { flex: 1 },
  fact: { paddingVertical: spacing.s2 },
  chips: { gap: spacing.s1, paddingBottom: spacing.s2 },
});
