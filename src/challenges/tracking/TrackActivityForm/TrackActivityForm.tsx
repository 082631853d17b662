/*
 * Shows the form in which one activity is entered for several days: the activity field, the day
 * rows, the way to the datepicker and the button that saves. The values and their saving belong to
 * the logic hook; what is kept here concerns the screen, namely the header, the input fields, the
 * scrolling and the focus. After days have been picked, the first row's field is focused, which
 * takes a flag, an effect and a short delay working together.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useTimers } from '@/core/utils/timers';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  BlockingLoading,
  Button,
  Icon,
  KeyboardSpacer,
  Layout,
  removeLeftButton,
  renderBackModalButton,
  SelectField,
} from '@/ui';

import { IS_SCREEN_SMALL } from '../screenSize';

import { DayRows, type Field } from './DayRows';
import { useKeepInView } from './useKeepInView';
import { usePickerFirst } from './usePickerFirst';
import { withTrackActivityFormBase } from './useTrackActivityForm';

/** The focus waits until the rows stand. */
const FOCUS_DELAY = 10;

/** Records one activity on several days at once. */
export const TrackActivityForm = withTrackActivityFormBase(function TrackActivityForm(props) {
  const { navigation, selectedActivity, checkboxes, hasAnyValues, isLoading, onCloseModal } = props;
  const i18n = useTranslator();
  const { setTimeout } = useTimers();
  const { isVisible, showChooseActivityList } = usePickerFirst(props);

  // Left out of the effect's dependencies, so a new onCloseModal at each render doesn't set the
  // header again.
  const close = useEffectEvent(onCloseModal);
  useEffect(() => {
    navigation.setOptions({ title: i18n.t('trackActivity.text') });
    removeLeftButton(navigation);
    renderBackModalButton(navigation, true, () => close());
  }, [i18n, navigation]);

  // Fields by the formatted date of their row. A value can be null, hence the optional calls
  // below.
  const inputRefs = useRef(new Map<string, Field | null>());
  // Looks up the focused row at the moment it is asked, and gives undefined if no field has the
  // focus.
  const { scrollProps, placeOf } = useKeepInView(() =>
    [...inputRefs.current.keys()].find((key) => inputRefs.current.get(key)?.isFocused()),
  );

  const [onDatepicker, setOnDatepicker] = useState(false);
  const [first] = checkboxes;
  // Has a value only after the datepicker was opened, so ticking a row by hand at other times
  // doesn't pull the focus. Picked days are sorted newest first, so this is the latest of them.
  const firstTicked = onDatepicker && first?.checked ? first.dateString : undefined;
  useEffect(() => {
    // While the datepicker lies on top, the form isn't the focused screen and the flag must
    // outlast this run. The effect runs again when checkboxes change, even if the first day was
    // ticked before and firstTicked is the same text.
    if (!firstTicked || !navigation.isFocused()) return;
    // This setTimeout comes from useTimers and hides the global one. The field is looked up when
    // the delay is over, as a newly ticked row may not have it sooner.
    setTimeout(() => inputRefs.current.get(firstTicked)?.focus(), FOCUS_DELAY);
    setOnDatepicker(false);
  }, [firstTicked, checkboxes, navigation, setTimeout]);
  // The flag is set before leaving, so it is in place when the chosen days come back.
  const openDatepicker = () => {
    setOnDatepicker(true);
    navigateFrom(navigation, ROUTES.trackActivityDatepicker(), {
      onDatepickerSubmit: props.onDatepickerSubmit,
      checkedOffDates: props.checkedOffDates,
    });
  };

  // Until isVisible is true the form is mounted but transparent, so its hooks and header already
  // work. The rows are left out while there are no days, and the done button waits for at least
  // one value.
  return (
    <View style={[styles.screen, !isVisible && styles.hidden]}>
      <ScrollView
        {...scrollProps}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        style={styles.screen}
      >
        <SelectField
          isModifiedDesign
          fieldName={i18n.t('activity')}
          message={props.selectFieldValue}
          shouldShowMessage={Boolean(selectedActivity)}
          onPress={() => showChooseActivityList(false)}
          onChange={() => {}}
          navigation={navigation}
        />
        {checkboxes.length > 0 && (
          <DayRows
            {...props}
            placeOf={placeOf}
            keepField={(dateString, field) => inputRefs.current.set(dateString, field)}
            openActivityLog={() => navigateFrom(navigation, ROUTES.activityLogModal())}
          />
        )}
        <Button
          type="outlined"
          size="small"
          label={i18n.t('pickDates')}
          icon={
            <Icon name="calendar" type="regular" size={spacing.s3} color={baseColors.secondary} />
          }
          onPress={openDatepicker}
          style={styles.pickDates}
          testID="trackActivity:id/pickDates"
        />
      </ScrollView>
      <Layout.FixedModalFooterButton>
        <Button
          size={IS_SCREEN_SMALL ? 'medium' : 'large'}
          label={i18n.t('done')}
          disabled={!hasAnyValues}
          onPress={props.prepareAndTrackActivity}
          testID="trackActivity:id/done"
        />
      </Layout.FixedModalFooterButton>
      <KeyboardSpacer />
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
});

/**
 * Hiding by opacity keeps the layout, so the rows have their positions before the form is seen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  hidden: { opacity: 0 },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  pickDates: { alignSelf: 'flex-start', marginTop: spacing.s4 },
});
