import { useCallback, useLayoutEffect, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { Challenge } from '@/challenges/model';
import { components as lists } from '@/challenges/lists';
import type { ViewProps } from '@/core/logic';
import { appFonts, baseColors, commonPadding, layoutStyle, spacing, windowSize } from '@/theme';
import { Button, Carousel, FixedHeader, Text, ViewAllButton, useFixedHeader } from '@/ui';
import { dimmed } from '@/ui/press';

import type { Achievement } from '../../types';
import { EarnPartnersItem } from '../EarnPartnersItem';
import { RewardTouchableItem } from '../RewardTouchableItem';

import { RewardLine } from './RewardLine';
import { withHowToEarnBase } from './useHowToEarn';

type Props = ViewProps<typeof withHowToEarnBase>;

/** More of them become a carousel. */
const MOST_IN_ROW = 3;

interface SectionProps {
  texts: readonly [title: string, description: string];
  viewAll?: () => void;
  isLast?: boolean;
  children: ReactNode;
}

const Section = ({ texts: [title, description], viewAll, isLast, children }: SectionProps) => (
  <View style={[styles.section, !isLast && { borderBottomColor: baseColors.grey80 }]}>
    <View style={styles.heading}>
      <View style={styles.title}>
        <Text role="heading" size="xlBold" style={styles.grown}>
          {title}
        </Text>
        {viewAll && <ViewAllButton onPress={viewAll} />}
      </View>
      {description ? <Text color={baseColors.grey40}>{description}</Text> : null}
    </View>
    {children}
  </View>
);

const Levels = ({ levels, texts }: Props) => (
  <Section texts={texts.levels}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.levels}
    >
      {levels.map((level) => (
        <RewardLine
          key={level.id ?? level.level}
          name={level.name}
          image={level.image_url || level.iconUrl}
          points={level.externalRewardPoints}
        />
      ))}
    </ScrollView>
  </Section>
);

function Achievements({ navigation, items, texts, isLoading, ...props }: Props) {
  const { openAchievement } = props;
  const renderSlide = useCallback(
    ({ item }: { item: Achievement }) => (
      <Pressable
        accessibilityRole="button"
        onPress={() => openAchievement(item)}
        style={({ pressed }) => [styles.slide, pressed && dimmed]}
      >
        <RewardLine name={item.name} image={item.iconUrl} points={item.externalRewardPoints} />
      </Pressable>
    ),
    [openAchievement],
  );
  return (
    <Section texts={texts.achievements} viewAll={props.viewAchievements}>
      {items.length > MOST_IN_ROW ? (
        <Carousel
          items={items}
          renderItem={renderSlide}
          sliderWidth={windowSize.width}
          itemWidth={windowSize.width / MOST_IN_ROW}
          loop
          isLoading={isLoading}
          hasLoadingSkeleton
        />
      ) : (
        <View style={styles.row}>
          {items.map((item) => (
            <RewardTouchableItem
              key={item.id}
              item={item}
              navigation={navigation}
              onPressSingle={openAchievement}
              separator
              innerRewardComponent={
                <RewardLine
                  name={item.name}
                  image={item.image_url || item.iconUrl}
                  points={item.externalRewardPoints}
                />
              }
            />
          ))}
        </View>
      )}
    </Section>
  );
}

function BonusChallenges({ navigation, bonusChallengeItems, texts, isLoading, ...props }: Props) {
  const renderSlide = useCallback(
    ({ item }: { item: Challenge }) => (
      <lists.ChallengeListItem
        challenge={item}
        navigation={navigation}
        showParticipants={false}
        innerCardStyle={layoutStyle.noPadding}
      />
    ),
    [navigation],
  );
  return (
    <Section texts={texts.challenges} viewAll={props.viewChallenges}>
      <Carousel
        items={bonusChallengeItems}
        renderItem={renderSlide}
        sliderWidth={windowSize.width}
        itemWidth={windowSize.width}
        loop
        isLoading={isLoading}
        hasLoadingSkeleton
      />
    </Section>
  );
}

const Partners = ({ navigation, partnerItems, texts, viewPartners }: Props) => (
  <Section texts={texts.partners} isLast>
    <View style={styles.partners}>
      {partnerItems.map((partner) => (
        <EarnPartnersItem
          key={partner.earnPartnerId}
          partner={partner}
          navigation={navigation}
          isCard
        />
      ))}
      <Button
        testID="browseAllPartners"
        type="outlined"
        size="medium"
        fullWidth
        label={texts.allPartners}
        onPress={viewPartners}
      />
    </View>
  </Section>
);

/** Every way to earn the reward currency. */
export const HowToEarn = withHowToEarnBase(function HowToEarn(props) {
  const { navigation, title, isEarnPartnersEnabled, isFernwise } = props;
  const header = useFixedHeader();
  useLayoutEffect(() => navigation.setOptions({ title: '' }), [navigation]);
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      onScroll={header.onScroll}
      scrollEventThrottle={16}
      style={{ backgroundColor: baseColors.white }}
    >
      <FixedHeader
        title={title}
        navbarTitle={title}
        navigation={navigation}
        onRef={header.onRef}
        style={styles.header}
        titleStyle={appFonts.xxxlBold}
      />
      <Levels {...props} />
      {props.items.length > 0 && <Achievements {...props} />}
      {props.isBonusChallengesEnabled && props.bonusChallengeItems.length > 0 && (
        <BonusChallenges {...props} />
      )}
      {isEarnPartnersEnabled && isFernwise && props.partnerItems.length > 0 && (
        <Partners {...props} />
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  header: { paddingHorizontal: commonPadding },
  section: {
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  heading: { gap: spacing.s0, paddingHorizontal: commonPadding },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  grown: { flex: 1 },
  slide: { alignItems: 'center' },
  levels: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center' },
  partners: { gap: spacing.s2, paddingHorizontal: commonPadding },
});
