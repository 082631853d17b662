import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { closeScreen } from '@/core/closeScreen';
import { navigateFrom } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { tracker } from '@/core/tracker';
import { commonPadding, spacing } from '@/theme';
import { Button } from '@/ui';

import { WithOverTrackingModalBase } from './useOverTrackingModal';
import { Warning } from './Warning';

/**
 * Asks the member to confirm entries that are worth unusually many points. Draws nothing itself: the
 * app's dialog lies over it.
 */
export const OverTrackingModal = WithOverTrackingModalBase(function OverTrackingModal(props) {
  const { navigation, route, entries, overTrackingDescBold, overTrackingDesc } = props;
  const isAnswered = useRef(false);

  const answer = (action: () => void) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    action();
    // The dialog, then the warning below it.
    navigation.goBack();
    navigation.goBack();
  };
  const closeAfterWarning = answer(() => tracker.logEvent('Activity_Overtracking_Cancel'));
  const confirm = answer(props.submitFunc);

  const open = () =>
    navigateFrom(navigation, ROUTES.infoModal(), {
      ...props.overTrackingModalProps,
      renderText: () => <Warning {...{ entries, overTrackingDescBold, overTrackingDesc }} />,
      customButtons: (
        <View style={styles.buttons}>
          <Button
            size="medium"
            label={props.overTrackingButtonEdit}
            onPress={closeAfterWarning}
            testID="overTracking:id/edit"
          />
          <Button
            type="text"
            size="medium"
            label={props.overTrackingButtonConfirm}
            onPress={confirm}
            testID="overTracking:id/confirm"
          />
        </View>
      ),
    });
  const latest = useRef({ open, leave: () => closeScreen({ navigation, route }) });
  useEffect(() => {
    latest.current.open();
    // The phone's own step back closes the dialog alone.
    return navigation.addListener('focus', () => {
      if (navigation.isFocused()) latest.current.leave();
    });
  }, [navigation]);
  return null;
});

const styles = StyleSheet.create({
  buttons: { gap: spacing.s1, paddingHorizontal: commonPadding, paddingBottom: spacing.s3 },
});
