/*
 * Draws the page of one challenge from what WithChallengeDetailsBase supplies. Without a record it
 * shows a loader or a message; with one, members get tabs, and others the participants and the
 * information. One tracker, made here, links three places: the header reports the scrolling to it,
 * the leaderboard tab the member's row, and YouButton reads from it where that row lies. The
 * stream is drawn by a list of its own instead of the header's children.
 */
import { useCallback, useEffect, useLayoutEffect, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as cards } from '@/challenges/cards';
import { components as feed, constants as feedConstants } from '@/feed';
import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, EmptyListSimple, MissingContent, ScrollableTabs, Text } from '@/ui';

import { ChallengeDetailsHeader } from '../ChallengeDetailsHeader';
import { ChallengeInfo } from '../ChallengeInfo';

import { TabContent } from './TabContent';
import { WithChallengeDetailsBase } from './useChallengeDetails';
import { YouButton } from './YouButton';
import { createYouTracker } from './youTracker';

/**
 * Taken from the header's own props, so that a change of its signature shows up here as a type
 * error.
 */
type RenderList = NonNullable<ComponentProps<typeof ChallengeDetailsHeader>['renderList']>;

const CHALLENGE = feedConstants.STREAM_ENTITY_TYPES.challenge;

/** One challenge or personal goal. */
export const ChallengeDetails = WithChallengeDetailsBase(function ChallengeDetails(props) {
  const { challengeId, challenge, navigation, selectedTab, isListed, closeAfter } = props;
  // The function itself is passed, so React calls it once and the page keeps one tracker for as
  // long as it is mounted. A new one at each render would lose the reported positions.
  const [tracker] = useState(createYouTracker);
  useLayoutEffect(() => navigation.setOptions({ title: '' }), [navigation]);
  // The tracker isn't React state, so it has to be told when the member's row enters or leaves the
  // leaderboard.
  useEffect(() => tracker.setListed(isListed), [tracker, isListed]);

  const { challengeName } = challenge ?? {};
  const nothingToShow = props.i18n.t('nothingToShow');
  // Here the feed does the scrolling: it takes the page's header into its own and reports to the
  // header's onScroll. The callback is memoized, so it changes just with the values it uses, not
  // with each scroll or load.
  const renderStream: RenderList = useCallback(
    ({ header, onScroll }) => (
      <feed.FeedList
        entityId={challengeId}
        entityType={CHALLENGE}
        navigation={navigation}
        canLoadContent
        hideFooterLoader
        onScroll={onScroll}
        ListEmptyComponent={<EmptyListSimple message={nothingToShow} />}
        renderHeader={
          <>
            {header}
            <View style={styles.streamHeader}>
              <feed.ShareNews
                navigation={navigation}
                hasTouchableOpacity
                postParams={{ postToEntityId: challengeId, postToEntityType: CHALLENGE }}
                title={challengeName}
              />
            </View>
            <feed.StreamFiltersWrapper navigation={navigation} />
          </>
        }
      />
    ),
    [challengeId, challengeName, navigation, nothingToShow],
  );

  // While the record loads, the loader alone is shown. Afterwards the message appears with its
  // retry, unless goToPrevPage is set; then the screen stays blank.
  if (!challenge) {
    const isGone = !props.isLoading && !props.goToPrevPage;
    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        {isGone && (
          <MissingContent
            text={props.contentDeletedText}
            hasFailed={props.hasFailed}
            onRetry={props.retry}
          />
        )}
        <BlockingLoading isLoading={props.isLoading} />
      </View>
    );
  }
  // The leaderboard tab exists for members alone, so YouButton needs no check of its own. It
  // stands beside the header component and not among its children, because it is placed against
  // the screen and mustn't scroll away with the content.
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <ChallengeDetailsHeader
        challengeId={challengeId}
        navigation={navigation}
        closeAfter={closeAfter}
        saveScrollViewComponentRef={tracker.setPage}
        onContentSizeChange={(_width, height) => tracker.setContentHeight(height)}
        setOnScrollHeight={tracker.setOffset}
        youButtonShow={tracker.test}
        renderList={props.isMember && selectedTab === 'stream' ? renderStream : undefined}
      >
        {props.isMember ? (
          <>
            <ScrollableTabs tabs={props.tabs} activeTab={selectedTab} onPress={props.onTabChange} />
            <TabContent {...props} tracker={tracker} />
          </>
        ) : (
          <>
            {props.zeroParticipants ? (
              <Text color={baseColors.grey40} style={styles.nobody}>
                {props.zeroParticipants}
              </Text>
            ) : null}
            <cards.ChallengeParticipants challengeId={challengeId} navigation={navigation} />
            <ChallengeInfo challengeId={challengeId} navigation={navigation} />
          </>
        )}
      </ChallengeDetailsHeader>
      {selectedTab === 'leaderboard' && (
        <YouButton label={props.youButtonLabel} tracker={tracker} />
      )}
      <BlockingLoading isLoading={props.isLoading} />
    </View>
  );
});

/**
 * The screen style fills the height, which also gives the absolutely placed YouButton the whole
 * page to refer to.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  streamHeader: { marginTop: spacing.s3 },
  nobody: { paddingHorizontal: commonPadding, paddingTop: spacing.s3 },
});
