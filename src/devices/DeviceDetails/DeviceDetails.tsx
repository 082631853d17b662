/*
 * Shows one device from the state its hook supplies: a head with picture and sync state, one main
 * control, links, and the recent activity of a connected device. Without a record it shows a
 * loading list or a failure with a retry. Whether the device is connected decides most of the
 * layout: it switches the header's options button, the text in the head, and connecting against
 * syncing. The view's own state is a short lock on the connect button.
 */
import { useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useEffectEvent } from '@/core/hooks/useEffectEvent';
import type { ViewProps } from '@/core/logic';
import { useTimers } from '@/core/utils/timers';
import { components as tracking } from '@/challenges';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  Button,
  Image,
  ListItem,
  ListLoading,
  LoadingFailed,
  removeRightButton,
  renderEllipsisButton,
  ScrollView,
  Text,
} from '@/ui';

import { SyncButton } from './SyncButton';
import { WithDeviceDetailsBase } from './useDeviceDetails';

/**
 * Taken from the hook, so that Head gets whatever the hook returns without a second list of types
 * to keep in step.
 */
type Props = ViewProps<typeof WithDeviceDetailsBase>;

/**
 * Milliseconds for which the connect button stays disabled after a press, so that a quick second
 * tap doesn't start connecting twice.
 */
const PRESS_PAUSE = 100;
const PICTURE = 96;

/**
 * A connected device shows its last sync and, if it has a status, a coloured message with an
 * action that dismisses it. An unconnected one shows its description, and a status is then left
 * out.
 */
function Head({ device, isConnected, status, texts, ...props }: Props) {
  // Without a status this falls through to the warning colour, which is why the last sync text
  // checks for a status before using it.
  const color = status?.hasError ? baseColors.dangerDarker : baseColors.warnDarker;
  return (
    <View style={styles.head}>
      {device?.iconUrl ? <Image source={{ uri: device.iconUrl }} style={styles.picture} /> : null}
      <Text role="heading" size="xlBold" style={styles.centred}>
        {device?.displayName}
      </Text>
      {isConnected ? (
        <Text size="smRegular" color={baseColors.grey40} style={styles.centred}>
          {`${texts.lastSynced}: `}
          <Text size="smRegular" color={status ? color : baseColors.grey40}>
            {props.lastSyncText}
          </Text>
        </Text>
      ) : (
        <Text color={baseColors.grey40} style={styles.centred}>
          {device?.description}
        </Text>
      )}
      {isConnected && status && (
        <>
          <Text size="smRegular" color={color} style={styles.centred}>
            {status.message}
          </Text>
          <Pressable
            accessibilityRole="button"
            hitSlop={spacing.s2}
            onPress={props.onDismissWarning}
          >
            <Text size="smMedium" color={baseColors.secondary}>
              {status.action}
            </Text>
          </Pressable>
        </>
      )}
    </View>
  );
}

/** One app or device: its state, and what can be done about it. */
export const DeviceDetails = WithDeviceDetailsBase(function DeviceDetails(props) {
  const { navigation, device, isConnected, isRefreshing, texts } = props;

  // The hook makes a new openOptions on each render. Through this wrapper the header button
  // reaches the latest one, and the effect below needn't depend on it and set the button again
  // each time.
  const openOptions = useEffectEvent(props.openOptions);
  // Disconnecting is the one option on offer, so the button is there while the device is connected
  // and is taken away otherwise.
  useLayoutEffect(() => {
    if (isConnected) renderEllipsisButton(navigation, () => openOptions());
    else removeRightButton(navigation);
  }, [isConnected, navigation]);

  // Separate from isConnecting, which sets the button's look. The lock ends after PRESS_PAUSE,
  // whether or not connecting has finished by then.
  const [connectButtonPressed, setPressed] = useState(false);
  const { setTimeout } = useTimers();
  const onPressConnect = () => {
    setPressed(true);
    setTimeout(() => setPressed(false), PRESS_PAUSE);
    props.onDevicePress();
  };

  // A notification may lead here before the list of devices is on the phone.
  if (!device) return props.isLoading ? <ListLoading /> : <LoadingFailed onRetry={props.load} />;
  // At most one of three controls stands below the head. A failed load replaces the connect button
  // with a retry, but a connected device keeps its sync button and activity log even then.
  return (
    <ScrollView
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    >
      <Head {...props} />
      {/* It may have been connected just now. */}
      {!isConnected && props.hasFailed && <LoadingFailed onRetry={props.load} />}
      {!isConnected && !props.hasFailed && (
        <Button
          testID="device:id/connect"
          type={props.isConnecting ? 'processing' : 'primary'}
          label={props.connectText}
          disabled={connectButtonPressed}
          onPress={onPressConnect}
          style={styles.button}
        />
      )}
      {isConnected && props.canSync && (
        <SyncButton
          label={texts.sync}
          isRefreshing={isRefreshing}
          turned={props.animatedValue}
          onPress={props.onPressSync}
        />
      )}
      <View style={[styles.links, { borderTopColor: baseColors.grey80 }]}>
        {props.openTroubleshootingURL && (
          <ListItem
            title={texts.troubleshooting}
            bottomDivider
            onPress={props.openTroubleshootingURL}
          />
        )}
        <ListItem title={texts.activities} onPress={props.onActivitiesPress} />
      </View>
      {isConnected && (
        <tracking.RecentActivityLog
          navigation={navigation}
          vendorId={device?.vendorId}
          isSyncingDevice={isRefreshing}
        />
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
  head: {
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: commonPadding,
    paddingTop: spacing.s3,
    paddingBottom: spacing.s5,
  },
  picture: { width: PICTURE, height: PICTURE, marginBottom: spacing.s1 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center', minWidth: 200 },
  links: { marginTop: spacing.s5, borderTopWidth: 1 },
});
