import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { CloseButton, Icon, Text } from '@/ui';

import { Backdrop } from '../tooltip/Backdrop';
import { Bubble } from '../tooltip/Bubble';

import { WithDeviceToolTipBase } from './useDeviceToolTip';

const ICON_SIZE = 20;
const APPS_ICON_SIZE = spacing.s9;

/** A card in the colour of the devices' state, with one thing to do about it. */
export const DeviceToolTip = WithDeviceToolTipBase(function DeviceToolTip(props) {
  const { title, subtitle, iconName, hasCloseButton = true, onClose, onGotIt } = props;
  const { cardColor, titleColor, actionColor, place, onLayout } = props;
  return (
    <Backdrop>
      <Bubble place={place} onLayout={onLayout} color={cardColor}>
        <View style={styles.header}>
          {title && iconName ? (
            <Icon name={iconName} type="light" size={APPS_ICON_SIZE} color={baseColors.primary} />
          ) : null}
          <Text size="smRegular" color={titleColor} style={styles.title}>
            {title}
          </Text>
          {hasCloseButton && (
            <CloseButton
              name="times-circle"
              size={ICON_SIZE}
              color={actionColor}
              onPress={onClose}
            />
          )}
        </View>
        {props.disclaimer}
        {subtitle ? (
          <Pressable
            accessibilityRole="button"
            hitSlop={spacing.s1}
            onPress={onGotIt}
            style={[styles.action, Boolean(iconName) && styles.besideIcon]}
          >
            <Text size="smMedium" color={actionColor}>
              {subtitle}
            </Text>
          </Pressable>
        ) : null}
      </Bubble>
    </Backdrop>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  title: { flex: 1 },
  action: { alignSelf: 'flex-start', marginTop: spacing.s1 },
  besideIcon: { marginLeft: spacing.s11 },
});
