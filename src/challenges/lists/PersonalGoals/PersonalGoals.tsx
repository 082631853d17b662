/*
 * Lays out the goal gallery: the goals already set, an optional line about points, a heading with
 * a link for creating a goal, and tabs over the list of recommendations. The hook holds the data
 * and rules; this component keeps only what concerns layout, the measured height of the head and
 * the header state. That height feeds the offset of the fixed title, so a change to what stands
 * above the heading affects when the title is fixed.
 */
import { useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { languageHelper } from '@/core/utils';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import {
  FixedHeader,
  ListLoading,
  LoadingFailed,
  removeRightButton,
  renderBackButton,
  ScrollableTabs,
  ScrollView,
  Text,
  useFixedHeader,
} from '@/ui';

import { GoalsInfo } from '../GoalsInfo';
import { PersonalGoalsList } from '../PersonalGoalsList';

import { WithPersonalGoalsBase } from './usePersonalGoals';

/**
 * The offset of the title before the height of the head is taken off.
 */
const TITLE_OFFSET = 32;

/** The goals that the programme recommends, for the member to take up to three of them. */
export const PersonalGoals = WithPersonalGoalsBase(function PersonalGoals(props) {
  // Loading is checked before failure below, so a retry shows the loader in place of the failure
  // message. The create link fades while isDisabledSetting holds but still calls onCreate, which
  // leaves the answer to the owner.
  const { navigation, i18n, goals, isDisabledSetting, earnPointsText } = props;
  const header = useFixedHeader();
  // Stays 0 until the first layout. The header's offset is 32 minus this height: 32 at first, and
  // -268 once the head measures 300. The head grows and shrinks with the goals set, hence onLayout
  // rather than a fixed number.
  const [headHeight, setHeadHeight] = useState(0);
  // A layout effect, so the native header is set before the screen is painted and does not show an
  // old title first.
  useLayoutEffect(() => {
    navigation.setOptions({ title: '' });
    removeRightButton(navigation);
    renderBackButton(navigation);
  }, [navigation]);

  // Long words wrap beside each other rather than push one another out.
  const isNarrow = languageHelper.isLongLanguage() && !languageHelper.isGerman();
  return (
    <ScrollView
      testID="personalGoals:id/scroll"
      overScrollMode="never"
      scrollEventThrottle={16}
      onScroll={header.onScroll}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    >
      <View onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}>
        <GoalsInfo goals={goals} navigation={navigation} />
      </View>
      {earnPointsText && (
        <Text color={baseColors.primary} style={styles.earn}>
          {earnPointsText.start}
          <Text size="mdBold">{earnPointsText.centre}</Text>
          {earnPointsText.end}
        </Text>
      )}
      <View style={styles.heading}>
        <View style={isNarrow ? styles.narrow : styles.title}>
          <FixedHeader
            title={i18n.t('goalGallery')}
            titleStyle={appFonts.xlBold}
            navigation={navigation}
            offsetBottom={TITLE_OFFSET - headHeight}
            onRef={header.onRef}
          />
        </View>
        {!props.isOnboarding && (
          <Pressable
            accessibilityRole="button"
            hitSlop={spacing.s2}
            onPress={() => props.onCreate?.()}
            style={({ pressed }) => [styles.link, (isDisabledSetting || pressed) && styles.faded]}
          >
            <Text size="mdMedium" numberOfLines={2} color={baseColors.secondary}>
              {i18n.t('createMyOwn')}
            </Text>
          </Pressable>
        )}
      </View>
      {props.isLoadingTabs ? (
        <ListLoading color={baseColors.primary} style={styles.loading} />
      ) : props.hasFailed ? (
        <LoadingFailed onRetry={props.loadGoals} />
      ) : (
        <>
          <ScrollableTabs
            tabs={props.tabs}
            activeTab={props.selectedTab}
            onPress={props.tabSelected}
          />
          <PersonalGoalsList
            setGoal={props.setGoal}
            isSetPersonalGoalPage
            isDisabledSetting={isDisabledSetting}
            slug={props.slug}
          />
        </>
      )}
    </ScrollView>
  );
});

/**
 * flexGrow lets short content fill the screen, which gives the loader's flex: 1 room to take up.
 * Both sides of the heading may shrink, so neither pushes the other off the row.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: spacing.s7 },
  earn: { textAlign: 'center', paddingHorizontal: commonPadding, paddingTop: spacing.s3 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    paddingHorizontal: commonPadding,
  },
  title: { flexShrink: 1 },
  narrow: { maxWidth: '70%', flexShrink: 1 },
  link: { flexShrink: 1 },
  faded: { opacity: 0.5 },
  loading: { flex: 1 },
});
