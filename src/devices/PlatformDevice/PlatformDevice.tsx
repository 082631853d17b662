import { useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Button, Icon, Image, Tag, Text } from '@/ui';

import { WithPlatformDeviceBase } from './usePlatformDevice';

type LookProps = ViewProps<typeof WithPlatformDeviceBase> & {
  isLoaded: boolean;
  onLoad: () => void;
};

const phone = require('../../../assets/pictures/phone.png') as number;
const ICON_SIDE = 2 * spacing.s10 - 2;
const IMAGE_SIZE_NEW = 98;

/** The platform's icon, once it is there. */
const PlatformIcon = ({ device, side, isLoaded, onLoad }: LookProps & { side: number }) =>
  device?.iconUrl ? (
    <Image
      source={{ uri: device.iconUrl }}
      onLoad={onLoad}
      style={[{ width: side, height: side }, !isLoaded && styles.hidden]}
    />
  ) : null;

/** With a button that connects. */
function ClassicLook(props: LookProps) {
  const { device, texts } = props;
  return (
    <>
      <Text style={styles.centred}>{texts.defaultApp}</Text>
      <PlatformIcon {...props} side={ICON_SIDE} />
      <Text size="lgBold" style={styles.centred}>
        {device?.displayName}
      </Text>
      <Text color={baseColors.grey40} style={styles.centred}>
        {device?.description}
      </Text>
      {props.isAfterFadeAnimation ? (
        <Animated.View style={[styles.mark, { opacity: props.mark }]}>
          <Icon name="check-circle" type="solid" size={spacing.s5} color={baseColors.success} />
          <Text size="mdMedium" color={baseColors.successDarker}>
            {texts.connected}
          </Text>
        </Animated.View>
      ) : (
        <Animated.View style={{ opacity: props.button }}>
          <Button
            testID="platformDevice:id/connect"
            type={props.isConnecting ? 'processing' : 'primary'}
            label={texts.connect}
            onPress={props.connect}
          />
        </Animated.View>
      )}
    </>
  );
}

/** The platform beside the phone, and what connecting it earns. */
function NewLook(props: LookProps) {
  const { device, texts, isLoaded } = props;
  return (
    <>
      <View>
        <Text role="heading" size="lgBold" style={styles.centred}>
          {texts.link}
        </Text>
        <Text color={baseColors.grey40} style={styles.centred}>
          {texts.recommended}
        </Text>
      </View>
      <View style={styles.pictures}>
        {isLoaded ? (
          <Image source={phone} style={styles.phone} />
        ) : (
          <View style={[styles.phone, styles.loading]}>
            <ActivityIndicator size="large" color={baseColors.primary} />
          </View>
        )}
        <PlatformIcon {...props} side={IMAGE_SIZE_NEW} />
      </View>
      <Text color={baseColors.grey40} style={styles.centred}>
        {device?.description}
      </Text>
      {!props.arePointsHidden && <Tag label={texts.points} chipStyle={styles.tag} />}
    </>
  );
}

/** The phone's own health platform, as the onboarding offers it. */
export const PlatformDevice = WithPlatformDeviceBase(function PlatformDevice(props) {
  const { device, isOnboarding, onboardingNewDesign } = props;
  const [loaded, setLoaded] = useState('');
  if (!device) return null;
  const { iconUrl = '' } = device;
  const Look = onboardingNewDesign ? NewLook : ClassicLook;
  const isInOnboarding = isOnboarding || onboardingNewDesign;
  return (
    <View
      style={[
        styles.card,
        isInOnboarding ? styles.page : [styles.band, { backgroundColor: baseColors.grey85 }],
      ]}
    >
      <Look {...props} isLoaded={loaded === iconUrl} onLoad={() => setLoaded(iconUrl)} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: spacing.s3, paddingHorizontal: commonPadding },
  page: { flexGrow: 1, justifyContent: 'center' },
  band: { paddingVertical: spacing.s3 },
  centred: { textAlign: 'center' },
  hidden: { opacity: 0 },
  mark: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  pictures: { height: 180, flexDirection: 'row', alignItems: 'center', gap: spacing.s5 },
  phone: { width: 67, height: 132 },
  loading: { alignItems: 'center', justifyContent: 'center' },
  tag: { alignSelf: 'center' },
});
