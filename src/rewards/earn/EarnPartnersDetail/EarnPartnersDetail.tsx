import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { appFonts, baseColors, commonPadding, imageSize, spacing } from '@/theme';
import {
  AutoLink,
  FixedHeader,
  HeaderImageStretchableView,
  ListItem,
  ListLoading,
  LoadingFailed,
  ScrollView,
  Text,
  TextSeeMore,
  type FixedHeaderHandle,
} from '@/ui';

import { LinkSection } from './LinkSection';
import {
  ONE_LINE,
  THREE_LINES,
  TWO_LINES,
  WithEarnPartnersDetailBase,
} from './useEarnPartnersDetail';

/** How far down the name stands. The bar shows it once it is out of view, and never beside it. */
const NAME_BELOW_LOGO = imageSize.xl - spacing.s2;
const NAME_BELOW_BAND = imageSize.xs + spacing.s7;

/** One partner, and the member's account with it. */
export const EarnPartnersDetail = WithEarnPartnersDetailBase(function EarnPartnersDetail(props) {
  const { navigation, partner } = props;
  const [header, setHeader] = useState<FixedHeaderHandle | null>(null);
  useLayoutEffect(() => navigation.setOptions({ title: '' }), [navigation]);

  if (!partner) {
    return props.hasFailed ? (
      <LoadingFailed onRetry={props.load} />
    ) : (
      <ListLoading style={styles.loading} />
    );
  }
  const { logo, headline, description } = partner;
  const page = (
    <View style={styles.page}>
      <FixedHeader
        title={partner.name}
        navigation={navigation}
        onRef={setHeader}
        offsetBottom={-(logo ? NAME_BELOW_LOGO : NAME_BELOW_BAND)}
        titleStyle={styles.name}
      />
      {headline ? (
        <Text size="mdMedium" numberOfLines={TWO_LINES}>
          {headline}
        </Text>
      ) : null}
      {description ? (
        <TextSeeMore
          numberOfLines={THREE_LINES}
          isCollapseHidden
          buttonTextStyle={[appFonts.mdBold, { color: baseColors.secondary }]}
        >
          <AutoLink text={description} />
        </TextSeeMore>
      ) : null}
      {props.partnerDescriptions.map(({ label, value }, index) => (
        <View key={index}>
          <Text size="mdMedium" numberOfLines={ONE_LINE}>
            {label}
          </Text>
          <Text>{value}</Text>
        </View>
      ))}
      <LinkSection {...props} partner={partner} />
      <View style={styles.links}>
        {props.listItems.map(({ label, value }, index) => (
          <ListItem
            key={index}
            title={label}
            bottomDivider
            onPress={() => props.openAddress(value)}
          />
        ))}
      </View>
    </View>
  );
  if (logo) {
    return (
      <HeaderImageStretchableView
        imageSource={{ uri: logo }}
        imageResizeMode="contain"
        imageHeight={imageSize.xl}
        drawsImageBackground={false}
        headerRef={header}
      >
        {page}
      </HeaderImageStretchableView>
    );
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={header?.onScroll}
      style={{ backgroundColor: baseColors.white }}
    >
      <View style={styles.band} />
      {page}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  loading: { flex: 1 },
  band: { height: imageSize.xs, marginBottom: spacing.s7 },
  page: { gap: spacing.s4, paddingHorizontal: commonPadding, paddingBottom: spacing.s5 },
  name: { ...appFonts.lgMedium, marginLeft: spacing.s2 },
  links: { marginHorizontal: -commonPadding },
});
