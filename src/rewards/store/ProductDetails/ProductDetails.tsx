import { useLayoutEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { baseColors, commonPadding, overlays, spacing } from '@/theme';
import {
  BlockingLoading,
  Button,
  HtmlView,
  Icon,
  Image,
  ListLoading,
  LoadingFailed,
  ProgressBar,
  Text,
} from '@/ui';
import { dimmed } from '@/ui/press';

import { MOBILE_REWARD_IMAGE_MAX_HEIGHT, REWARD_IMAGE_MAX_WIDTH } from '../../constants';

import { WithProductDetailsBase } from './useProductDetails';

type Props = ViewProps<typeof WithProductDetailsBase>;

/** The way to the order, or how much is missing. */
function Affordable(props: Props) {
  if (props.isEnoughPoints) {
    return (
      <Button testID="product:id/continue" label={props.continueText} onPress={props.redeem} />
    );
  }
  return (
    <>
      <Text size="smRegular" color={baseColors.grey40}>
        {props.needPointsText}
      </Text>
      {props.learnText !== '' && (
        <Pressable
          accessibilityRole="link"
          hitSlop={spacing.s2}
          onPress={props.onLearn}
          style={({ pressed }) => pressed && dimmed}
        >
          <Text size="smMedium" color={baseColors.secondary}>
            {props.learnText}
          </Text>
        </Pressable>
      )}
      <ProgressBar
        height={spacing.s1}
        backgroundColor={baseColors.grey80}
        filledColor={baseColors.success}
        filledPercentage={props.filledPercentage}
      />
    </>
  );
}

interface NoteProps {
  title: string;
  html: string;
  navigation: AppNavigation;
}

const Note = ({ title, html, navigation }: NoteProps) =>
  html ? (
    <View style={styles.note}>
      <Text role="heading" size="mdBold">
        {title}
      </Text>
      <HtmlView value={html} navigation={navigation} hasInlineLinks />
    </View>
  ) : null;

/** One product: what it costs, what is missing, and the way to its order. */
export const ProductDetails = WithProductDetailsBase(function ProductDetails(props) {
  const { navigation, product, descriptionLabels: labels } = props;
  useLayoutEffect(() => navigation.setOptions({ title: '' }), [navigation]);
  if (!product) {
    return props.hasFailed ? <LoadingFailed onRetry={props.load} /> : <ListLoading />;
  }
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={[styles.box, { backgroundColor: baseColors.white }]}>
          <Image
            source={product.largeImageUrl ? { uri: product.largeImageUrl } : null}
            contentFit="contain"
            style={styles.picture}
          />
        </View>
        <View>
          <Text role="heading" size="xlBold">
            {product.productName}
          </Text>
          <Text color={baseColors.grey40}>{product.brandName}</Text>
        </View>
        <View style={styles.price}>
          <Icon name="coins" type="light" size={spacing.s3} color={baseColors.warn} />
          <Text size="mdMedium">{props.rewardText}</Text>
        </View>
        <Affordable {...props} />
        <View style={[styles.line, { backgroundColor: baseColors.grey80 }]} />
        <Note title={labels.terms} html={props.description} navigation={navigation} />
        <Note title={labels.disclaimer} html={props.disclaimer} navigation={navigation} />
      </ScrollView>
      <BlockingLoading isLoading={props.isLoading} />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: spacing.s3, padding: commonPadding },
  box: {
    alignSelf: 'center',
    width: REWARD_IMAGE_MAX_WIDTH,
    height: MOBILE_REWARD_IMAGE_MAX_HEIGHT,
    borderRadius: spacing.s1,
    shadowColor: overlays.black,
    shadowOpacity: 0.12,
    shadowRadius: spacing.s1,
    shadowOffset: { width: 0, height: 2 },
    elevation: 2,
  },
  picture: { width: '100%', height: '100%', borderRadius: spacing.s1 },
  price: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  line: { height: 1 },
  note: { gap: spacing.s0 },
});
