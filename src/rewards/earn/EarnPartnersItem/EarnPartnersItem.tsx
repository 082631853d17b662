import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, spacing } from '@/theme';
import { Icon, Image, Text } from '@/ui';
import { dimmed } from '@/ui/press';

import { StatusBadge } from '../StatusBadge';

import { CARD_IMAGE_SIZE, NUMBER_OF_LINES, WithEarnPartnersItemBase } from './useEarnPartnersItem';

type Props = ViewProps<typeof WithEarnPartnersItemBase>;

const ROW_LOGO = spacing.s9;

const Logo = ({ address, size }: { address?: string; size: number }) => (
  <Image
    source={address ? { uri: address } : null}
    contentFit="contain"
    style={[
      { width: size, height: size, borderRadius: address ? spacing.s1 : 5 },
      !address && { backgroundColor: baseColors.grey85 },
    ]}
  />
);

const Card = ({ item, openDetails }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={openDetails}
    style={({ pressed }) => [styles.card, pressed && dimmed]}
  >
    <Logo address={item.logo} size={CARD_IMAGE_SIZE} />
    <View style={styles.texts}>
      <Text size="mdBold" numberOfLines={1}>
        {item.name}
      </Text>
      <Text size="smRegular" color={baseColors.grey40} numberOfLines={NUMBER_OF_LINES}>
        {item.description}
      </Text>
    </View>
  </Pressable>
);

const Row = ({ item, statusImageProps, isIconHidden, openDetails }: Props) => (
  <Pressable
    testID={`earnPartner:id/${item.earnPartnerId}`}
    accessibilityRole="button"
    onPress={openDetails}
    style={[styles.row, { borderBottomColor: baseColors.grey70 }]}
  >
    <View style={styles.logo}>
      <Logo address={item.logo} size={ROW_LOGO} />
      {statusImageProps && (
        <StatusBadge {...statusImageProps} size={spacing.s4} style={styles.status} />
      )}
    </View>
    <View style={styles.texts}>
      <Text size="lgRegular">{item.name}</Text>
      {item.headline ? (
        <Text size="smRegular" color={baseColors.grey40} numberOfLines={NUMBER_OF_LINES}>
          {item.headline}
        </Text>
      ) : null}
    </View>
    {!isIconHidden && (
      <Icon name="angle-right" type="regular" size={spacing.s4} color={baseColors.grey50} />
    )}
  </Pressable>
);

/** One partner, as a row of the list or as a compact card. */
export const EarnPartnersItem = memo(
  WithEarnPartnersItemBase(function EarnPartnersItem(props) {
    return props.isCard ? <Card {...props} /> : <Row {...props} />;
  }),
);

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.s9 + spacing.s6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingVertical: spacing.s1,
    borderBottomWidth: 1,
  },
  // Room for the badge, which stands over the logo's corner.
  logo: { width: ROW_LOGO + spacing.s3, height: ROW_LOGO + spacing.s1, justifyContent: 'flex-end' },
  status: { position: 'absolute', top: 0, right: 5, zIndex: 1 },
  texts: { flex: 1, gap: 2 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s1,
  },
});
