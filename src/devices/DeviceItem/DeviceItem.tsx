/*
 * Draws one device as a row, from the record and texts its hook supplies, in a full form or a
 * smaller one for challenges. The row of a connected device is wrapped in a swipe container whose
 * button disconnects it, and the same handler serves an accessibility action. Under the name come,
 * where present, the status, the texts of the default device and the latest activity. The width of
 * the swipe button is the view's one piece of state.
 */
import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon, Image, ListRightIcon, Swipeout, Text } from '@/ui';

import { WithDeviceItemBase } from './useDeviceItem';

/**
 * Name of the row's single accessibility action. Since there is no other, the handler doesn't look
 * at which action came in; a second one would need that check.
 */
const DISCONNECT = 'disconnect';
/** Until the button's text has been measured. */
const BUTTON_WIDTH = 100;
const DEFAULT_SIDE = 60;

/**
 * An error and a warning differ in icon and colours alone; the text comes ready from the hook.
 */
function StatusLine({ hasError, text }: { hasError: boolean; text: string }) {
  const { danger, dangerDarker, warn, warnDarker } = baseColors;
  return (
    <View style={styles.status}>
      <Icon
        name={hasError ? 'times-circle' : 'exclamation-circle'}
        type="light"
        size={spacing.s3}
        color={hasError ? danger : warn}
      />
      <Text size="smRegular" color={hasError ? dangerDarker : warnDarker} style={styles.shrinking}>
        {text}
      </Text>
    </View>
  );
}

/** An app or device in a list. A connected one is disconnected by a swipe. */
export const DeviceItem = memo(
  WithDeviceItemBase(function DeviceItem(props) {
    const { device, isChallenge, isDefaultDevice, status, activityText, disconnectText } = props;
    // Has to stand before the return for a missing record, since React needs the same hooks in the
    // same order on every render.
    const [buttonWidth, setButtonWidth] = useState(BUTTON_WIDTH);
    if (!device) return null;

    // The challenge form is decided first and gets s7. Outside a challenge the default device gets
    // 60 and any other s10.
    const side = isChallenge ? spacing.s7 : isDefaultDevice ? DEFAULT_SIDE : spacing.s10;
    // Built once and used in both returns below, so that a device looks the same with and without
    // the swipe container.
    const row = (
      <Pressable
        testID={`devices:id/${device.vendor}`}
        accessibilityRole="button"
        // Who can't swipe finds the button among the row's actions.
        accessibilityActions={
          device.connected ? [{ name: DISCONNECT, label: disconnectText }] : undefined
        }
        onAccessibilityAction={props.disconnect}
        onPress={props.open}
        style={[
          styles.row,
          isChallenge && styles.narrow,
          { backgroundColor: baseColors.white, borderBottomColor: baseColors.grey80 },
        ]}
      >
        {device.iconUrl ? (
          <Image source={{ uri: device.iconUrl }} style={{ width: side, height: side }} />
        ) : null}
        <View style={styles.texts}>
          <View style={styles.status}>
            <Text size={isChallenge ? 'smBold' : 'mdMedium'} style={styles.shrinking}>
              {device.displayName}
            </Text>
            {isDefaultDevice && (
              <Icon name="star" type="solid" size={spacing.s3} color={baseColors.primary} />
            )}
          </View>
          {status && <StatusLine {...status} />}
          {props.defaultTexts &&
            props.defaultTexts.map((text) => (
              <Text key={text} size="smRegular" color={baseColors.grey40}>
                {text}
              </Text>
            ))}
          {activityText ? (
            <Text size="smRegular" color={baseColors.grey40}>
              {activityText}
            </Text>
          ) : null}
        </View>
        {isChallenge ? (
          <Icon name="angle-right" type="solid" size={spacing.s5} color={baseColors.grey50} />
        ) : (
          <ListRightIcon color={baseColors.grey50} />
        )}
      </Pressable>
    );
    // There is nothing to disconnect here, so the row goes out bare. When the connection changes,
    // the row gets another parent and React mounts it anew.
    if (!device.connected) return row;

    // The text measures itself, and its width rounded up plus s8 becomes the button's: a text 83.4
    // wide gives 84 + s8, so a long translation fits. This settles because the text keeps its own
    // width. If it were stretched to the button, each measurement would include the added space
    // and the button would keep growing.
    const button = {
      component: (
        <Text
          size="smMedium"
          color={baseColors.white}
          numberOfLines={1}
          onLayout={({ nativeEvent }) =>
            setButtonWidth(Math.ceil(nativeEvent.layout.width) + spacing.s8)
          }
          style={styles.disconnect}
        >
          {disconnectText}
        </Text>
      ),
      backgroundColor: baseColors.danger,
      onPress: props.disconnect,
    };
    return (
      <Swipeout
        right={[button]}
        buttonWidth={buttonWidth}
        backgroundColor={baseColors.white}
        autoClose
      >
        {row}
      </Swipeout>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 80,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s2,
    borderBottomWidth: 1,
  },
  narrow: { minHeight: spacing.s11, paddingVertical: spacing.s1 },
  texts: { flex: 1, gap: 2 },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.s0 },
  shrinking: { flexShrink: 1 },
  // As wide as its text, which the button's width follows.
  disconnect: { alignSelf: 'center' },
});
