/*
 * Shows the body of an event page: the description or, for members who choose that tab, the
 * controls above the event's feed. The selected tab belongs to the parent, which is told of each
 * press through selectTab and hands the new value back. The posts themselves aren't drawn here.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import type { AppNavigation } from '@/core/navigationRef';
import { components as feed, constants as feedConstants } from '@/feed';
import { commonPadding, spacing } from '@/theme';
import { HtmlView, ScrollableTabs, Text } from '@/ui';

import type { Event } from '../types';

/**
 * The literal values make up TabId, so a tab added here widens that type by itself, but it also
 * needs an entry in tabs and its own content below.
 */
export const TAB_IDS = { ABOUT: 'about', STREAM: 'stream' } as const;
export type TabId = (typeof TAB_IDS)[keyof typeof TAB_IDS];

interface Props {
  event: Event;
  navigation: AppNavigation;
  selectedTab: TabId;
  selectTab: (tab: TabId) => void;
}

/** What an event is about; for those who attend, also what stands above their posts. */
export function EventContent({ event, navigation, selectedTab, selectTab }: Props) {
  const i18n = useTranslator();
  const { eventId, eventName = '', eventDescription, isMember } = event;
  const tabs = [
    { id: TAB_IDS.ABOUT, label: i18n.t('about') },
    { id: TAB_IDS.STREAM, label: i18n.t('feed') },
  ];
  // Membership is tested again for the content, so somebody who leaves while the feed tab is
  // selected gets the description, although selectedTab still names the feed. The tabs use a
  // ternary because isMember can be a number, and a bare 0 outside a Text is an error in React
  // Native.
  return (
    <>
      {isMember ? (
        <ScrollableTabs
          tabs={tabs}
          activeTab={selectedTab}
          onPress={({ id }) => selectTab(id)}
          style={styles.tabs}
        />
      ) : null}
      {isMember && selectedTab === TAB_IDS.STREAM ? (
        <View style={styles.stream}>
          <feed.ShareNews
            navigation={navigation}
            title={eventName}
            postParams={{
              postToEntityId: eventId,
              postToEntityType: feedConstants.STREAM_ENTITY_TYPES.event,
            }}
            hasTouchableOpacity
          />
          <feed.StreamFiltersWrapper navigation={navigation} />
        </View>
      ) : (
        <View style={styles.about}>
          <Text role="heading" size="lgBold">
            {i18n.t('details')}
          </Text>
          {eventDescription ? (
            <HtmlView value={eventDescription} navigation={navigation} hasInlineLinks />
          ) : (
            <Text>{i18n.t('noDescription')}</Text>
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { marginTop: spacing.s2 },
  about: {
    gap: spacing.s2,
    padding: commonPadding,
    paddingTop: spacing.s5,
    paddingBottom: spacing.s7,
  },
  stream: { gap: spacing.s3, paddingVertical: spacing.s3 },
});
