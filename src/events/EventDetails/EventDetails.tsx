/*
 * Puts together the page of one event: a stretching picture with the header and the content below
 * it, set inside a feed list for members. The logic wrapper supplies the event and its loading
 * state, while the selected tab and the scroll state of the title are held here. The header
 * reports its handle and the passing of the title back up, and from these come the look of the
 * navigation bar and the status bar. Loading and deleting have their own indicators, and a notice
 * stands in for a missing event.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { STATUS_BAR_STYLE } from '@/core/constants';
import { components as feed, constants as feedConstants } from '@/feed';
import { components as settings, constants as settingsConstants } from '@/settings';
import { baseColors, detailsImageSize } from '@/theme';
import {
  BlockingLoading,
  CirclesSpinner,
  HeaderImageStretchableView,
  MissingContent,
  usePictureBar,
  type FixedHeaderHandle,
} from '@/ui';

import { EventContent, TAB_IDS, type TabId } from './EventContent';
import { EventHeader } from './EventHeader';
import { WithEventDetailsBase } from './useEventDetails';

/** One event: what it is, who attends it and, for those, their posts. */
export const EventDetails = WithEventDetailsBase(function EventDetails(props) {
  const { i18n, itemId, navigation, event, isLoadingEvent, isMember, imageSrc, isDeleting } = props;
  // State and not a ref, so that the page renders again once the header is mounted and headerRef
  // gets its handle.
  const [header, setHeader] = useState<FixedHeaderHandle | null>(null);
  // The membership is kept beside isPassed to show under which one it was reported; after a change
  // the old report no longer counts.
  const [title, setTitle] = useState({ isPassed: false, isMember });
  const [selectedTab, selectTab] = useState<TabId>(TAB_IDS.ABOUT);
  const isFocused = useIsFocused();
  const hasPicture = Boolean(event && imageSrc);
  // With another membership the page begins anew, from its top.
  const isNavBarWhite = title.isPassed && title.isMember === isMember;
  // Without a picture this is false at any scroll position, which gives the dark status bar.
  const isOverPicture = hasPicture && !isNavBarWhite;
  usePictureBar({
    navigation,
    hasPicture,
    isOverPicture,
    hasOptions: props.hasOptions,
    openOptions: props.openActionSheet,
    onBack: props.close,
  });
  // Members have one FeedList for both tabs. On the first tab its posts are hidden and its loading
  // is stopped, so a switch of tabs doesn't mount another list.
  const isStream = isMember && selectedTab === TAB_IDS.STREAM;

  // The status bar is set only while the page has focus, as a screen further down the stack stays
  // mounted. The notice about missing content also waits for isDeleting, since the event can leave
  // the store before the page closes.
  return (
    <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
      {isFocused && (
        <StatusBar barStyle={isOverPicture ? STATUS_BAR_STYLE.LIGHT : STATUS_BAR_STYLE.DARK} />
      )}
      {event && (
        <HeaderImageStretchableView
          imageSource={imageSrc}
          imageHeight={detailsImageSize}
          drawsImageBackground={hasPicture}
          headerRef={header}
          isNavBarWhite={hasPicture && isNavBarWhite}
          renderList={
            isMember
              ? ({ header: pageHeader, onScroll }) => (
                  <feed.FeedList
                    entityType={feedConstants.STREAM_ENTITY_TYPES.event}
                    entityId={itemId}
                    navigation={navigation}
                    extraData={event}
                    canLoadContent={isStream}
                    hideFeeds={!isStream}
                    hideFooterLoader={!isStream}
                    footerRefresh
                    onScroll={onScroll}
                    renderHeader={pageHeader}
                  />
                )
              : undefined
          }
        >
          <EventHeader
            itemId={itemId}
            navigation={navigation}
            onRef={setHeader}
            changeNavigationStyle={(isPassed) => setTitle({ isPassed, isMember })}
          />
          {isMember && (
            <settings.PrivacySection
              slug={settingsConstants.PRIVACY_SLUGS.EVENTS}
              navigation={navigation}
              isLightStyle
            />
          )}
          <EventContent
            event={event}
            navigation={navigation}
            selectedTab={selectedTab}
            selectTab={selectTab}
          />
        </HeaderImageStretchableView>
      )}
      {!event && !isLoadingEvent && !isDeleting && (
        <MissingContent
          text={i18n.t('contentIsDeletedOrInappropriate')}
          hasFailed={props.hasFailed}
          onRetry={props.retry}
        />
      )}
      <BlockingLoading isLoading={isLoadingEvent} />
      <CirclesSpinner isVisible={isDeleting} />
    </View>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1 } });
