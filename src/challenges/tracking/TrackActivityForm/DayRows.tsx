/*
 * Draws the form's days as ticked rows with a number field each, under a heading that links to the
 * activity log. It keeps no state: ticks and typed text go up to the form's logic, while fields
 * and row positions are reported to the form so that it can move the focus and scroll.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, spacing } from '@/theme';
import { Button, CheckboxWithInput, Text } from '@/ui';

import { UNIT_FIELD_LENGTH } from '@/core/utils/quantity';
import { shouldShowWarning } from '../warning';
import { WarningHint } from '../WarningHint';
import type { withTrackActivityFormBase } from './useTrackActivityForm';

/** A number field, as far as the form moves the focus. */
export interface Field {
  /**
   * Kept this narrow so the form relies on nothing else of the input.
   */
  focus(): void;
  isFocused(): boolean;
}

interface Props extends ViewProps<typeof withTrackActivityFormBase> {
  openActivityLog: () => void;
  /**
   * Also called with null, when a row has no field to offer, so whoever keeps the fields must
   * allow for it.
   */
  keepField: (dateString: string, field: Field | null) => void;
  /**
   * Gives a layout handler for one row, so the position is stored under that row's day.
   */
  placeOf: (dateString: string) => (event: LayoutChangeEvent) => void;
}

/** The days, each with a number once it is ticked. */
export function DayRows(props: Props) {
  // inputUnit is the same for all rows, as the form records a single activity.
  const { checkboxes, selectedActivity, inputUnit, placeOf, keepField } = props;
  const i18n = useTranslator();
  return (
    <>
      <View style={styles.heading}>
        <Text role="heading" size="lgMedium" style={styles.title}>
          {i18n.t('dates')}
        </Text>
        <Button
          type="text"
          size="small"
          label={i18n.t('showMyActivityLog')}
          onPress={props.openActivityLog}
          style={styles.link}
          testID="trackActivity:id/log"
        />
      </View>
      {checkboxes.map((row) => {
        // The formatted date identifies the row for ticks, typing, focus and position alike, so
        // the same text must be used in all of them; row.date serves only as the test id.
        const { dateString, label, dateStringHidden } = row;
        // Without a chosen activity the points are undefined, and it is left to shouldShowWarning
        // what that means.
        const hasWarning = shouldShowWarning(row, selectedActivity?.unitPoints);
        // Today and yesterday are shown and read out by their label alone; an earlier day has its
        // date added to both, since a weekday by itself could be unclear.
        return (
          <View key={dateString} onLayout={placeOf(dateString)}>
            <CheckboxWithInput
              checked={row.checked}
              onPress={() => props.onCheckboxPress(dateString)}
              label={
                <Text>
                  {label}
                  {!dateStringHidden && (
                    <Text size="smRegular" color={baseColors.grey40}>
                      {`  ${dateString}`}
                    </Text>
                  )}
                </Text>
              }
              value={row.value}
              onChangeText={props.onChangeInputValue(dateString)}
              inputUnit={inputUnit}
              maxLength={UNIT_FIELD_LENGTH}
              inputHelper={hasWarning ? <WarningHint /> : undefined}
              inputRef={(field) => keepField(dateString, field)}
              accessibilityLabel={dateStringHidden ? label : `${label} ${dateString}`}
              accessibilityTestId={row.date}
            />
          </View>
        );
      })}
    </>
  );
}

/**
 * Both the title and the link may shrink, so long translations share the line and neither pushes
 * the other off the screen.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s2,
    marginBottom: spacing.s1,
  },
  title: { flexShrink: 1 },
  link: { flexShrink: 1, paddingHorizontal: 0 },
});
