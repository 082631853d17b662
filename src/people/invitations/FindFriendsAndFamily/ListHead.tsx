import { StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { ROUTES } from '@/core/routes';
import { components as settings, constants } from '@/settings';
import { baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, ListLoading, SearchBar, Text, type FixedHeaderHandle } from '@/ui';

import type { WithFindFriendsAndFamilyBase } from './useFindFriendsAndFamily';

type Props = Pick<
  ViewProps<typeof WithFindFriendsAndFamilyBase>,
  'i18n' | 'navigation' | 'title' | 'field' | 'isLoading'
> & { onRef: (header: FixedHeaderHandle) => void };

/** Title, explanation and search field; they scroll with the list. */
export const ListHead = ({ i18n, navigation, title, field, isLoading, onRef }: Props) => (
  <View style={styles.head}>
    <FixedHeader title={title} navigation={navigation} onRef={onRef} />
    <Text size="smRegular" style={styles.text}>
      {`${i18n.t('friendsAndFamily.inviteDescription1')} ${i18n.t('friendsAndFamily.inviteDescription2')}`}
      <Text
        role="link"
        size="smMedium"
        color={baseColors.secondary}
        onPress={() => navigation.push(ROUTES.inviteByEmail())}
      >
        {` ${i18n.t('inviteByEmail')}`}
      </Text>
    </Text>
    <View style={styles.notice}>
      <settings.PrivacySection
        slug={constants.PRIVACY_SLUGS.SEARCH_RESULTS}
        navigation={navigation}
        modalLightDesign
        isLightStyle
      />
    </View>
    <SearchBar {...field} placeholder={i18n.t('search')} testID="friends:id/search" />
    {isLoading && <ListLoading />}
  </View>
);

const styles = StyleSheet.create({
  head: { paddingHorizontal: commonPadding, paddingBottom: spacing.s2 },
  text: { marginBottom: spacing.s2 },
  // It has a margin of its own, if it is there at all.
  notice: { marginHorizontal: -commonPadding },
});
