/*
 * Draws a challenge's block of recommended apps and devices from the lists, texts and handlers its
 * hook supplies. If one of them is connected, every recommended one gets a row, whether connected
 * itself or not. If none is, a single card stands in for the rows and leads to the full list of
 * apps and devices. The heading carries a bonus mark when a challenge was passed in.
 */
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges';
import { baseColors, commonPadding, spacing } from '@/theme';
import { Text } from '@/ui';

import { DeviceItem } from '../DeviceItem';

import { NoLinkedCard } from './NoLinkedCard';
import { WithChallengeRecommendedDevicesBase } from './useChallengeRecommendedDevices';

/** The apps and devices that track a challenge by themselves. */
export const ChallengeRecommendedDevices = WithChallengeRecommendedDevicesBase(
  function ChallengeRecommendedDevices(props) {
    const { recommended, navigation, challenge } = props;
    // With nothing recommended the whole block goes, its margin and top border included. The hook
    // has run by then, so the device list is requested even when nothing is drawn.
    if (!recommended.length) return null;
    // Used twice, for the block's top border and the one under the linked text; the border widths
    // are in the static styles.
    const line = { borderColor: baseColors.grey80 };
    return (
      <View style={[styles.block, line]}>
        <View style={styles.head}>
          <Text role="heading" size="lgBold">
            {props.title}
          </Text>
          {challenge && (
            <cards.BonusChallengeMark
              challengeId={challenge.challengeId}
              isChallengeDetailsPage
              isAppsDevicesSection
            />
          )}
        </View>
        {props.isAnyConnected ? (
          <>
            <Text size="smRegular" color={baseColors.grey40} style={[styles.linked, line]}>
              {props.linkedText}
            </Text>
            {recommended.map(({ vendorId }) => (
              <DeviceItem
                key={vendorId}
                vendorId={vendorId}
                navigation={navigation}
                onDeviceDetails={props.onDeviceDetails}
                isChallenge
              />
            ))}
          </>
        ) : (
          <View style={styles.card}>
            <NoLinkedCard
              title={props.noLinkedCardTitle}
              text={props.noLinkedCardText}
              devices={props.pictured}
              onPress={props.openAppsDevices}
            />
          </View>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  block: { marginTop: spacing.s5, paddingTop: spacing.s5, borderTopWidth: 1 },
  head: { paddingHorizontal: commonPadding, gap: spacing.s1, paddingBottom: spacing.s2 },
  linked: { paddingHorizontal: commonPadding, paddingBottom: spacing.s3, borderBottomWidth: 1 },
  card: { paddingHorizontal: commonPadding },
});
