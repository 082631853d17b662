import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as rewards } from '@/rewards';
import { baseColors, spacing } from '@/theme';
import { ListLoading, Text } from '@/ui';

import { OnboardingInfoScreen } from '../../OnboardingInfoScreen';

import { WithRewardsIntroBase } from './useRewardsIntro';

const LEAST_HEIGHT = 164;

const Section = ({ children, isLoading }: { children: ReactNode; isLoading: boolean }) =>
  isLoading ? (
    <ListLoading />
  ) : (
    <View style={[styles.section, { borderTopColor: baseColors.grey80 }]}>{children}</View>
  );

/** What the currency of the rewards buys, and with whom else it is earned. */
export const RewardsIntro = WithRewardsIntroBase(function RewardsIntro(props) {
  const { herosData, partners, externalRewardName } = props;
  const isLoading = Boolean(props.isLoading);
  if (props.isPassing) return <ListLoading />;
  return (
    <OnboardingInfoScreen
      navigation={props.navigation}
      title={props.title}
      bodyText={props.bodyText}
      icon={props.icon}
      onClick={props.onClick}
      customBody={
        !props.isExternalCatalog && (
          <View style={styles.body}>
            {(herosData.length > 0 || isLoading) && (
              <Section isLoading={isLoading}>
                <Text size="mdMedium">{props.featuredTitle}</Text>
                {herosData.map((product) => (
                  <rewards.HeroProductItem
                    key={product.id}
                    product={product}
                    externalRewardName={externalRewardName}
                  />
                ))}
              </Section>
            )}
            {partners.length > 0 && !isLoading && (
              <Section isLoading={false}>
                <rewards.RewardsPartnersList title={props.partnersTitle} partners={partners} />
              </Section>
            )}
          </View>
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  body: { minHeight: LEAST_HEIGHT, gap: spacing.s4 },
  section: { borderTopWidth: 1, paddingTop: spacing.s4, gap: spacing.s3 },
});
