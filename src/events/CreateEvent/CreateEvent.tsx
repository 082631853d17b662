/*
 * Draws the form for an event and sets up its header. Values, errors and handlers come as props
 * from `WithCreateEventBase`; kept here are only the references that move the focus between
 * fields. The header's text button submits the form, so its effects must follow the title, the
 * label and whether the form is ready.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CREATE_ENTITY_MAX_NAME_LEN, DATE_FORMATS, ENTITIES } from '@/core/constants';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import {
  CirclesSpinner,
  DateField,
  ImageUploader,
  Input,
  IOSKeyboardSpacer,
  LEFT_TITLE,
  PublicVisibilitySwitch,
  renderCloseModalImage,
  renderTextButton,
  ScrollView,
  Text,
} from '@/ui';

import { CREATE_EVENT_TEXTAREA_HEIGHT } from '../constants';

import { ModeratorOptions } from './ModeratorOptions';
import { WithCreateEventBase } from './useCreateEvent';

/**
 * All that the form needs of a text field, so that the keyboard's "next" key can move on to it.
 */
interface Focusable {
  focus: () => void;
}

/**
 * The heading role lets screen readers announce and jump to the sections of the form.
 */
const Title = ({ text }: { text: string }) => (
  <Text role="heading" size="mdBold" style={styles.title}>
    {text}
  </Text>
);

/** Makes an event, or changes one. */
export const CreateEvent = WithCreateEventBase(function CreateEvent(props) {
  const { i18n, navigation, title, buttonLabel, isReady, entries, errors, onChangeText } = props;
  const { isEditingEvent, isLoading } = props;
  const place = useRef<Focusable>(null);
  const about = useRef<Focusable>(null);
  // Lets the header button call the latest `submitData`. Without it, the button would either
  // submit the entries of an older drawing or have to be set again at each change of a field.
  const submit = useEffectEvent(props.submitData);
  useEffect(() => {
    navigation.setOptions({ title, ...LEFT_TITLE });
    renderCloseModalImage(navigation);
  }, [navigation, title]);
  // Being ready changes only the colour here. The press is passed on in both cases, so
  // `submitData` has to deal with a form that isn't complete.
  useEffect(() => {
    const color = isReady ? baseColors.secondary : baseColors.grey40;
    renderTextButton(navigation, buttonLabel, true, color, () => submit());
  }, [buttonLabel, isReady, navigation]);

  // A plain function and not a component: a component defined in here would be a new type at each
  // drawing, and its fields would be mounted anew. The times are offered from `entries.startDate`
  // on, which for an existing event begins as the start of its day. One at 18:00 can therefore
  // still move to 09:00.
  const timeField = (field: 'startTime' | 'endTime', name: string, error?: string) => (
    <View style={styles.time}>
      <DateField
        testID={`createEvent:id/${field}`}
        fieldName={i18n.t(name)}
        date={entries[field]}
        dateMode="time"
        dateFormat={DATE_FORMATS.twelveHoursTime}
        min={entries.startDate}
        placeholder=""
        pickerTitle=""
        error={error}
        onDateChange={props.changeTime(field)}
      />
    </View>
  );
  // The start date is bounded by `props.startDate`, the times by the date that was entered. Only a
  // new event offers to delete its picture, and the moderator's fields are left out for the plain
  // user role. The spinner stands outside the scroll view, so that it doesn't scroll away with the
  // fields.
  return (
    <View style={styles.screen}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: baseColors.white }}
        contentContainerStyle={styles.content}
      >
        <ImageUploader
          entityType={ENTITIES.event}
          picture={props.formDataImage}
          fileChanged={props.onUploadPhoto}
          hasDeleteOption={!isEditingEvent}
          isEditing={isEditingEvent}
          isAdminCreated={props.isAdminCreated}
          navigation={navigation}
        />
        <View style={styles.fields}>
          <Input
            testID="createEvent:id/name"
            name={i18n.t('event_name')}
            value={entries.name}
            onChangeText={onChangeText('name')}
            maxLength={CREATE_ENTITY_MAX_NAME_LEN}
            error={errors.errorName}
            autoFocus
            returnKeyType="next"
            blurOnSubmit={false}
            onSubmitEditing={() => place.current?.focus()}
          />
          <Title text={i18n.t('start_on')} />
          <DateField
            testID="createEvent:id/startDate"
            fieldName={i18n.t('start_date')}
            date={entries.startDate}
            dateFormat={DATE_FORMATS.monthFullDayYearFull}
            min={props.startDate}
            placeholder=""
            pickerTitle=""
            error={errors.errorStartDate}
            onDateChange={props.changeStartDate}
          />
          <Title text={i18n.t('start_end_time')} />
          <View style={styles.times}>
            {timeField('startTime', 'start_time', errors.errorStartTime)}
            {timeField('endTime', 'end_time', errors.errorEndTime)}
          </View>
          <Title text={i18n.t('location_info')} />
          <Input
            testID="createEvent:id/location"
            name={i18n.t('location')}
            value={entries.location}
            onChangeText={onChangeText('location')}
            maxLength={Infinity}
            autoCorrect={false}
            returnKeyType="next"
            blurOnSubmit={false}
            returnRef={(field) => {
              // "Next" on the name comes here, past the date fields in between. The keyboard stays
              // up on the way because the fields don't blur on submit.
              place.current = field;
            }}
            onSubmitEditing={() => about.current?.focus()}
          />
          <Input
            testID="createEvent:id/description"
            name={i18n.t('what_event')}
            value={entries.description}
            onChangeText={onChangeText('description')}
            maxLength={Infinity}
            autoCorrect={false}
            multiline
            blurOnSubmit={false}
            returnKeyType="done"
            returnRef={(field) => {
              // Last in the chain: "next" on the location leads here, and submitting this field
              // closes the keyboard.
              about.current = field;
            }}
            onSubmitEditing={() => Keyboard.dismiss()}
            heightInputContainerStyle={styles.description}
          />
          {!props.isUserRole && (
            <ModeratorOptions {...props.moderatorFieldsData} navigation={navigation} />
          )}
        </View>
        <PublicVisibilitySwitch
          isPublic={entries.privacy}
          entityType={ENTITIES.event}
          makePublic={props.makePublic}
          navigation={navigation}
        />
        <IOSKeyboardSpacer />
      </ScrollView>
      <CirclesSpinner
        isVisible={isLoading}
        loadingText={i18n.t(isEditingEvent ? 'updateEventIndicator' : 'createEventIndicator')}
      />
    </View>
  );
});

/**
 * Two time fields of 44% leave 12% of the window for the side padding and the gap between them: at
 * a width of 400 they take 176 each, and 48 remain.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: spacing.s7 },
  fields: { paddingHorizontal: commonPadding },
  title: { marginTop: spacing.s2 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
  time: { width: windowSize.width * 0.44 },
  description: { height: CREATE_EVENT_TEXTAREA_HEIGHT },
});
