/*
 * Stacks the cards of the home tab above the feed, followed by the box for a new post and the
 * feed's filters. Cards that can be refreshed hand their handle to `register`, which `useFeeds`
 * uses to reload them together. The dashboard also follows the feed's loading, through a flag that
 * is held a little longer than the load itself.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { components as challenges } from '@/challenges/components';
import { components as content } from '@/content';
import { selectors as core } from '@/core';
import type { OnRefreshable } from '@/core/hooks/useRefreshable';
import { useTranslator } from '@/core/hooks/useTranslator';
import type { AppNavigation } from '@/core/navigationRef';
import { useAppSelector } from '@/core/state';
import { useTimers } from '@/core/utils/timers';
import { components as feed, constants, selectors } from '@/feed';
import { components as onboarding } from '@/onboarding';
import { components as invitations } from '@/people/invitations';
import { components as rewards } from '@/rewards';
import { appFonts, baseColors, commonPadding, spacing } from '@/theme';
import { CardBoundary, Text } from '@/ui';

import { components as resources } from '../resources';

import type { Register } from './useFeeds';

/**
 * Kept outside the component so that `ShareNews` gets the same object on each render.
 */
const POST_PARAMS = { postToEntityType: constants.STREAM_ENTITY_TYPES.feed };
/** In milliseconds; a load that follows within them goes on with the one before. */
const LOADING_REST = 2000;

/** Whether the feed loads, or has just done so. */
function useIsLoadingData(): boolean {
  // Follows the first page only, since `isLoadingStreams` does not cover the request for more
  // posts.
  const isLoading = Boolean(useAppSelector(selectors.isLoadingStreams));
  const [isShown, setShown] = useState(isLoading);
  const timers = useTimers();
  useEffect(() => {
    // A new load shows at once. The cleanup of the previous run has already cleared any waiting
    // timer, so the flag cannot drop in the middle of this load.
    if (isLoading) {
      setShown(true);
      return;
    }
    // If a load ends at 0 ms and another starts at 1500, the timer is cleared and the flag stays
    // true throughout. If that one ends at 3000 and nothing follows, the flag drops at 5000. The
    // cleanup also stops the timer on unmounting.
    const timer = timers.setTimeout(() => setShown(false), LOADING_REST);
    return () => timers.clearTimeout(timer);
  }, [isLoading, timers]);
  return isShown;
}

interface CardProps {
  navigation: AppNavigation;
  onRef: OnRefreshable;
}

/**
 * A component of its own so that the hook's changes redraw only the dashboard. Called in
 * `FeedsHeader`, the hook would redraw all the cards whenever a load starts or ends.
 */
const HomeDashboard = (props: CardProps) => (
  <rewards.Dashboard {...props} isLoadingData={useIsLoadingData()} />
);

interface Props {
  navigation: AppNavigation;
  /**
   * The names used on it below have to match those given to `createHomeCards` in `useFeeds`.
   */
  register: Register;
}

/** The cards above the home feed. Each follows the state by itself: a new post or a like draws none anew. */
export const FeedsHeader = memo(function FeedsHeader({ navigation, register }: Props) {
  const i18n = useTranslator();
  const isFernwise = useAppSelector(core.isFernwise);
  // The tasks and the resource links take no `onRef`, so `cards.refresh()` does not reach them.
  // `useFeeds` loads them by dispatching their actions.
  return (
    <View>
      <CardBoundary>
        <HomeDashboard navigation={navigation} onRef={register.header} />
      </CardBoundary>
      <CardBoundary>
        <challenges.Carousel navigation={navigation} onRef={register.challenges} />
      </CardBoundary>
      <CardBoundary>
        <onboarding.Tasks navigation={navigation} />
      </CardBoundary>
      <CardBoundary>
        <content.ContentOnFeedsPromoted
          navigation={navigation}
          onRef={register.content}
          viewAllText={i18n.t('viewAllButton')}
          isFernwise={isFernwise}
        />
      </CardBoundary>
      <CardBoundary>
        <resources.ResourceLinksOnFeeds navigation={navigation} />
      </CardBoundary>
      <Text role="heading" size="xlBold" style={styles.title}>
        {i18n.t('social')}
      </Text>
      <View style={styles.share}>
        <feed.ShareNews
          navigation={navigation}
          postParams={POST_PARAMS}
          hideTitle
          hideEditIcon
          hasTouchableOpacity
          style={styles.shareBox}
          customSubtitleStyle={[appFonts.mdRegular, { color: baseColors.grey40 }]}
        />
      </View>
      <feed.StreamFiltersWrapper navigation={navigation} />
      <CardBoundary>
        <invitations.FindFriend navigation={navigation} onRef={register.findFriend} />
      </CardBoundary>
    </View>
  );
});

const styles = StyleSheet.create({
  title: { paddingHorizontal: commonPadding, paddingTop: spacing.s5 },
  share: { padding: commonPadding },
  // In line with the cards above.
  shareBox: { marginLeft: 0, marginRight: 0 },
});
