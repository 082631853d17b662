import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { useAppSelector } from '@/core/state';
import { getAttributes } from '@/core/utils/accessibilityHelper';
import { selectors } from '@/challenges/model';
import { baseColors, layoutStyle, spacing } from '@/theme';
import { Button, Icon, Text } from '@/ui';

import { CardFooter } from '../Card';
import { DatesSwiper } from '../DatesSwiper';

import { WithChallengeCardFooterBase } from './useChallengeCardFooter';

type Props = ViewProps<typeof WithChallengeCardFooterBase>;

const ICON_SIZE = 14;

const Featured = (props: Props) => (
  <View style={[layoutStyle.cardPadding, styles.featured]}>
    <Button
      fullWidth
      size="medium"
      testID="challengecardfooter:id/join"
      label={props.joinLabel}
      onPress={props.joinFeaturedChallenge}
    />
    <Button
      type="text"
      size="medium"
      testID="challengecardfooter:id/dismiss"
      label={props.dismissButtonLabel}
      onPress={props.dismissFeaturedChallenge}
    />
  </View>
);

const Invitation = (props: Props) => (
  <CardFooter isGrey={false}>
    <Button
      type="outlined"
      size="medium"
      testID="challengecardfooter:id/details"
      label={props.detailsLabel}
      onPress={props.goToChallengeDetails}
      style={layoutStyle.cardFooterButton}
    />
    <Button
      size="medium"
      testID="challengecardfooter:id/join"
      label={props.inviteButtonText}
      onPress={props.joinInvitation}
      style={layoutStyle.cardFooterButton}
    />
  </CardFooter>
);

const Grace = ({ graceLabels: { firstLabel, secondLabel, thirdLabel } }: Props) => (
  <CardFooter isGrey={false}>
    <View style={styles.grace}>
      <Text size="smRegular" color={baseColors.grey40} style={styles.centred}>
        {firstLabel}{' '}
        <Icon name="hourglass-half" type="regular" size={ICON_SIZE} color={baseColors.warn} />{' '}
        <Text size="smBold" color={baseColors.black}>
          {secondLabel}
        </Text>{' '}
        {thirdLabel}
      </Text>
    </View>
  </CardFooter>
);

const Ended = ({ dismissButtonLabel, isDismissing, dismissChallenge }: Props) => (
  <CardFooter isGrey={false} isBorder isDismiss>
    <Button
      type="text"
      size="medium"
      testID="challengecardfooter:id/dismiss"
      label={dismissButtonLabel}
      isLoading={isDismissing}
      spinnerColor={baseColors.secondary}
      onPress={dismissChallenge}
    />
  </CardFooter>
);

const SmallTeam = ({ teamSizeMessage }: Props) => (
  <CardFooter isGrey={false} isColumn>
    <Text size="smRegular" color={baseColors.dangerDarker} style={styles.centred}>
      {teamSizeMessage}
    </Text>
  </CardFooter>
);

const DeviceRequired = ({ deviceRequiredText, ...props }: Props) => (
  <CardFooter isGrey={false} isBorder isColumn>
    <Text
      size="smRegular"
      color={baseColors.dangerDarker}
      style={styles.centred}
      testID="challenge:id/deviceRequired"
    >
      {deviceRequiredText}
    </Text>
    <View
      {...getAttributes('', 'challengecardfooter:id/cardFooterContainer')}
      style={styles.connect}
    >
      <Button
        fullWidth
        type="negative"
        size="medium"
        testID="challengecardfooter:id/connect"
        label={props.deviceRequiredButtonText}
        onPress={props.openDevices}
      />
    </View>
  </CardFooter>
);

/** All tiles rest while the platform counts; of the other cards nothing else is drawn anew for that. */
function Tiles({ tilesId, challengeId, navigation, isHomeCarousel }: Props) {
  const isUpdating = useAppSelector(selectors.isUpdatingAfterTracking);
  return (
    <CardFooter isGrey={false} isBorder isColumn>
      <View {...getAttributes('', tilesId)} style={styles.tiles}>
        <DatesSwiper
          isCurrentWeek
          isDisabled={isUpdating}
          {...{ challengeId, navigation, isHomeCarousel }}
        />
      </View>
    </CardFooter>
  );
}

const VARIANTS: Record<Props['variant'], ((props: Props) => ReactElement) | undefined> = {
  none: undefined,
  featured: Featured,
  invitation: Invitation,
  grace: Grace,
  ended: Ended,
  smallTeam: SmallTeam,
  device: DeviceRequired,
  tiles: Tiles,
};

/** What the member can do with a challenge from its card. */
export const ChallengeCardFooter = memo(
  WithChallengeCardFooterBase(function ChallengeCardFooter(props) {
    const Variant = VARIANTS[props.variant];
    return Variant ? <Variant {...props} /> : null;
  }),
);

const styles = StyleSheet.create({
  featured: {
    alignItems: 'center',
    marginTop: 'auto',
    paddingTop: spacing.s2,
    paddingBottom: spacing.s1,
  },
  grace: { maxWidth: 240 },
  centred: { textAlign: 'center' },
  connect: { alignSelf: 'stretch', marginTop: spacing.s1 },
  tiles: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-evenly' },
});
