/*
 * Draws the home tab as one `FeedList`, with the member's cards as its header so that cards and
 * posts scroll together. `WithFeedsBase` supplies the refresh, the card registration and the
 * handle through which a press on the tab scrolls the list.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { components as content } from '@/content';
import { components as feed, constants } from '@/feed';
import { components as rewards } from '@/rewards';
import { baseColors } from '@/theme';
import { EmptyListSimple } from '@/ui';

import { FeedsHeader } from './FeedsHeader';
import { WithFeedsBase } from './useFeeds';

/** What stands between the posts, each before the post at its `index`. */
export const RECOMMENDATIONS = {
  recommended: { name: 'ContentOnFeeds', props: { type: 'recommended' }, index: 10 },
  EarnPartnersOnFeed: { name: 'EarnPartnersOnFeed', props: {}, index: 8 },
};

/**
 * Adds to each entry the component that draws it. The entries are not sorted by `index`: the
 * partners at 8 come before the content at 10 in the feed, though they stand second here.
 */
const RECOMMENDATIONS_FERNWISE = [
  { ...RECOMMENDATIONS.recommended, component: content.ContentOnFeedsRecommended },
  { ...RECOMMENDATIONS.EarnPartnersOnFeed, component: rewards.EarnPartners },
];

/** The home tab: the member's cards, and below them the programme's feed. */
export const Feeds = WithFeedsBase(function Feeds(props) {
  const { navigation, register } = props;
  // Keeps the same header element while `navigation` and `register` stay the same, so that a new
  // render of the screen does not pass the list a different header.
  const header = useMemo(
    () => <FeedsHeader {...{ navigation, register }} />,
    [navigation, register],
  );
  // Both recommendations depend on one switch: when earning with partners is off, `null` also
  // leaves out the recommended content.
  return (
    <SafeAreaView edges={['top']} style={[styles.screen, { backgroundColor: baseColors.white }]}>
      <feed.FeedList
        entityType={constants.STREAM_ENTITY_TYPES.feed}
        entityId={constants.STREAM_ENTITY_ID_DEFAULT}
        navigation={navigation}
        canLoadContent
        renderHeader={header}
        refreshContent={props.refreshContent}
        recommendations={props.areRecommendationsShown ? RECOMMENDATIONS_FERNWISE : null}
        ListEmptyComponent={<EmptyListSimple message={props.emptyListMessage} />}
        onRef={props.keepList}
      />
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1 } });
