import { StyleSheet, View } from 'react-native';

import type { AppNavigation } from '@/core/navigationRef';
import { commonPadding } from '@/theme';

import type { EarnPartner } from '../../types';
import { EarnPartnersItem } from '../EarnPartnersItem';

interface Props {
  partners: EarnPartner[];
  navigation: AppNavigation;
}

/** One or two partners, one under the other. */
export const EarnPartnersPairSlide = ({ partners, navigation }: Props) => (
  <View style={styles.slide}>
    {partners.map((partner) => (
      <EarnPartnersItem
        key={partner.earnPartnerId}
        partner={partner}
        navigation={navigation}
        isCard
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  slide: { paddingHorizontal: commonPadding },
});
