import { useCallback, useDeferredValue, useEffect, useRef, type ReactElement } from 'react';
import { StyleSheet, View, type ScrollView as NativeScrollView } from 'react-native';

import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { Carousel, EmptyListSimple, ListLoading, LoadingFailed, ScrollView, Text } from '@/ui';

import { LeaderboardItem } from '../LeaderboardItem';
import { LeaderboardsFilters } from '../LeaderboardsFilters';

import { WithLeaderboardsBase, type Board } from './useLeaderboards';

type Row = NonNullable<Board['items']>[number];

const Nothing = ({ message }: { message: string }) => (
  <EmptyListSimple message={message} isIconHidden style={styles.empty} />
);

/** More than fit on any phone. */
const FIRST_ROWS = 20;

/** Hundreds of people: the first ones show at once, and the others without holding up a press. */
function Rows({
  rows,
  render,
}: {
  rows: Row[];
  render: (row: Row, index: number) => ReactElement;
}) {
  const count = useDeferredValue(rows.length, FIRST_ROWS);
  return rows.slice(0, count).map(render);
}

/** Who has earned most, by period, activity and challenge. */
export const Leaderboards = WithLeaderboardsBase(function Leaderboards(props) {
  const { navigation, i18n, leaderboards, activeSlide, challengeId, isDisabledPress } = props;
  const nothingToShow = i18n.t('nothingToShow');
  const screen = useRef<NativeScrollView>(null);
  // The page that comes into view may be much shorter than the place that was reached in the last one.
  useEffect(() => screen.current?.scrollTo({ y: 0, animated: false }), [activeSlide]);
  const renderPage = useCallback(
    ({ item, index }: { item: Board; index: number }) => (
      <View style={[styles.page, index !== activeSlide && styles.beside]}>
        {item.items?.length ? (
          <Rows
            rows={item.items}
            render={(row, index) => (
              <LeaderboardItem
                key={row.itemEntityId}
                leaderboard={row}
                itemIndex={index}
                navigation={navigation}
                isChallenge={challengeId !== undefined}
                challengeId={challengeId}
                isDisabledAvatar={isDisabledPress}
              />
            )}
          />
        ) : (
          <Nothing message={nothingToShow} />
        )}
      </View>
    ),
    [activeSlide, navigation, challengeId, isDisabledPress, nothingToShow],
  );
  return (
    <ScrollView
      ref={screen}
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    >
      <Text role="heading" size="xxlBold" style={styles.title}>
        {i18n.t('leaderboard')}
      </Text>
      <LeaderboardsFilters
        navigation={navigation}
        isLeaderBoard
        fetcher={props.fetcher}
        setTimeFilter={props.setTimeFilter}
        setChallengeId={props.setChallengeId}
      />
      {props.isLoading ? (
        <View>
          <ListLoading size="large" color={baseColors.secondary} />
          {props.showLoadingLabel && (
            <Text color={baseColors.grey40} style={styles.label}>
              {i18n.t('leaderboards.loadingLabel')}
            </Text>
          )}
        </View>
      ) : props.hasFailed ? (
        <LoadingFailed onRetry={props.retry} />
      ) : leaderboards.length ? (
        <>
          <Text size="lgBold" style={styles.name}>
            {props.title}
          </Text>
          <Carousel
            items={leaderboards}
            renderItem={renderPage}
            itemWidth={windowSize.width}
            activeSlideAlignment="center"
            isTopPagination
            firstItem={activeSlide}
            onSnapToItem={props.onSnapToItem}
          />
        </>
      ) : (
        <Nothing message={nothingToShow} />
      )}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
  title: { paddingHorizontal: commonPadding, paddingTop: spacing.s1, paddingBottom: spacing.s3 },
  label: { textAlign: 'center', paddingHorizontal: spacing.s7 },
  name: { textAlign: 'center', paddingHorizontal: commonPadding },
  page: { width: '100%' },
  // All pages are as high as the highest one, and the others have to fit the one in view.
  beside: { maxHeight: windowSize.height, overflow: 'hidden' },
  empty: { marginVertical: spacing.s7 },
});
