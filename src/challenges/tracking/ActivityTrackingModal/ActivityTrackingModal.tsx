/*
 * Draws the sheet in which a member enters, changes or removes the quantity of one activity on one
 * day. It decides almost nothing itself: the wrapper runs the logic hook and passes its result in
 * as props, among them the text of the field, the error, the warning and the handlers. Typing goes
 * out through onChange and comes back as a new quantity, and pressing the button leaves the checks
 * on the amount to the hook.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import type { ViewProps } from '@/core/logic';
import { useTranslator } from '@/core/hooks/useTranslator';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, CloseButton, KeyboardSpacer, Sheet, Text, UnitField } from '@/ui';

import { UNIT_FIELD_LENGTH } from '@/core/utils/quantity';
import { WarningHint } from '../WarningHint';

import { WithActivityTrackingModalBase } from './useActivityTrackingModal';

type Props = ViewProps<typeof WithActivityTrackingModalBase>;

/**
 * The day arrives as finished text. The title takes the free width, so a long activity name wraps
 * and does not push the close button out.
 */
function Header({ activity, day, dismissModal }: Props) {
  return (
    <View style={styles.header}>
      <Text role="heading" size="mdBold" style={styles.title}>
        {activity.activityName}
        <Text size="mdRegular" color={baseColors.grey50}>
          {'  •  '}
        </Text>
        <Text size="smRegular" color={baseColors.grey40}>
          {day}
        </Text>
      </Text>
      <CloseButton
        buttonSize={spacing.s5}
        onPress={dismissModal}
        testID="activityTracking:id/close"
      />
    </View>
  );
}

/** Records one activity on one day. */
export const ActivityTrackingModal = WithActivityTrackingModalBase(
  function ActivityTrackingModal(props) {
    // The track button is disabled while sending, on an empty field and on an error. A typed '0'
    // is text that is not empty, so it can still be pressed, and the hook answers with a toast.
    // The over-tracking warning does not disable it either, since the member may confirm.
    const { activity, quantity, error, isLoading, shouldShowOverTrackingModal: hasWarning } = props;
    const i18n = useTranslator();
    // Reading the context directly gives null without a provider, and the inset then counts as 0.
    // The sheet's bottom padding is the larger of this inset and the normal spacing, not their
    // sum.
    const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
    // Without a warning this is false, which React Native ignores in a style. Amount and unit
    // share it, so they change colour together.
    const warned = hasWarning && { color: baseColors.warnDarker };
    return (
      <Sheet
        close={props.dismissModal}
        style={[styles.sheet, { paddingBottom: Math.max(bottom, spacing.s3) }]}
      >
        <Header {...props} />
        {props.isFieldVisible && (
          <UnitField
            value={quantity}
            unitOptions={[activity.unitName ?? '']}
            optionsTranslated
            accessibilityLabel={`${activity.activityName} (${activity.unitName ?? ''})`}
            onChangeText={props.onChange}
            maxLength={UNIT_FIELD_LENGTH}
            keyboardType="numeric"
            returnKeyType="done"
            autoFocus
            selectTextOnFocus
            error={error}
            inputTextStyle={warned}
            unitTextStyle={warned}
            inputHelper={hasWarning ? <WarningHint /> : undefined}
            testID="activityTracking:id/quantity"
          />
        )}
        <View style={styles.buttons}>
          {props.isRemoveVisible && (
            <Button
              type="negative"
              label={i18n.t('remove')}
              onPress={props.deleteActivity}
              style={styles.button}
              testID="activityTracking:id/remove"
            />
          )}
          <Button
            type={isLoading ? 'processing' : 'primary'}
            label={props.trackButtonLabel || i18n.t('track')}
            disabled={isLoading || !quantity || Boolean(error)}
            onPress={props.onTrackActivity}
            style={styles.button}
            testID="activityTracking:id/track"
          />
        </View>
        <KeyboardSpacer />
      </Sheet>
    );
  },
);

/**
 * Both buttons grow by the same share: they split the row evenly, and the track button fills it
 * when there is nothing to remove.
 */
const styles = StyleSheet.create({
  sheet: { padding: commonPadding },
  header: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s3 },
  title: { flex: 1 },
  buttons: { flexDirection: 'row', gap: spacing.s2, marginTop: spacing.s3 },
  button: { flex: 1 },
});
