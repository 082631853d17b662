/*
 * Lays out partner logos in a wrapping grid below a title. A partner without a logo still takes up
 * an empty cell.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/theme';
import { Image, Text } from '@/ui';

import type { EarnPartner } from '../../types';

interface Props {
  title?: string;
  partners?: EarnPartner[];
}

/** The logos of partners, side by side. */
export const RewardsPartnersList = memo(function RewardsPartnersList({
  title = '',
  partners = [],
}: Props) {
  // `earnPartnerId` is the key, so it has to be unique within `partners`.
  return (
    <View>
      <Text size="mdMedium" style={styles.title}>
        {title}
      </Text>
      <View style={styles.grid}>
        {partners.map(({ earnPartnerId, logo }) => (
          <View key={earnPartnerId} style={styles.cell}>
            {logo ? (
              <Image source={{ uri: logo }} contentFit="contain" style={styles.logo} />
            ) : null}
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * The basis is a share of the grid's width: at 400 wide a cell starts from 88, plus a margin of
 * `spacing.s3` on either side, and wrapping decides how many fit in a row.
 */
const styles = StyleSheet.create({
  title: { marginBottom: spacing.s1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    height: 70,
    flexBasis: '22%',
    flexShrink: 1,
    marginHorizontal: spacing.s3,
    marginBottom: spacing.s1,
  },
  logo: { width: '100%', height: '100%', borderRadius: 6 },
});
