import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { STATUS_BAR_STYLE } from '@/core/constants';
import { components as feed, constants } from '@/feed';
import { baseColors, detailsImageSize } from '@/theme';
import {
  BlockingLoading,
  HeaderImageStretchableView,
  MissingContent,
  usePictureBar,
  type FixedHeaderHandle,
} from '@/ui';

import { PageHeader } from './PageHeader';
import { WithCommunityItemDetailsBase } from './useCommunityItemDetails';

/** One community: what it is about, its people and their posts. */
export const CommunityItemDetails = WithCommunityItemDetailsBase(
  function CommunityItemDetails(props) {
    const { i18n, id, navigation, community, isMember, isOpening, hasOptions, openOptions } = props;
    const [header, setHeader] = useState<FixedHeaderHandle | null>(null);
    const [title, setTitle] = useState({ isPassed: false, isMember });
    const isFocused = useIsFocused();
    const isShown = Boolean(community) && !isOpening;
    const hasPicture = Boolean(community) || isOpening;
    // With another membership the page begins anew, from its top.
    const isNavBarWhite = title.isPassed && title.isMember === isMember;
    usePictureBar({
      navigation,
      hasPicture,
      isOverPicture: hasPicture && !isNavBarWhite,
      hasOptions: Boolean(community) && hasOptions,
      openOptions,
    });

    return (
      <View style={[styles.screen, { backgroundColor: baseColors.white }]}>
        {isFocused && (
          <StatusBar
            barStyle={hasPicture && !isNavBarWhite ? STATUS_BAR_STYLE.LIGHT : STATUS_BAR_STYLE.DARK}
          />
        )}
        {hasPicture ? (
          <HeaderImageStretchableView
            imageSource={props.picture}
            imageHeight={detailsImageSize}
            headerRef={header}
            isNavBarWhite={isNavBarWhite}
            renderList={
              isShown
                ? ({ header: pageHeader, onScroll }) => (
                    <feed.FeedList
                      key={String(isMember)}
                      entityType={constants.STREAM_ENTITY_TYPES.group}
                      entityId={id}
                      navigation={navigation}
                      extraData={community}
                      canLoadContent={isMember}
                      hideFeeds={!isMember}
                      footerRefresh
                      onScroll={onScroll}
                      renderHeader={pageHeader}
                    />
                  )
                : undefined
            }
          >
            {isShown && (
              <PageHeader
                {...props}
                onRef={setHeader}
                onTitlePassed={(isPassed) => setTitle({ isPassed, isMember })}
              />
            )}
          </HeaderImageStretchableView>
        ) : (
          <MissingContent
            text={i18n.t('contentIsDeletedOrInappropriate')}
            hasFailed={props.hasFailed}
            onRetry={props.retry}
          />
        )}
        <BlockingLoading isLoading={isOpening} />
      </View>
    );
  },
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
