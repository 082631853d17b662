import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { Platform } from '@/platform/os';
import { baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { FixedHeader, GuardedPage, Icon, Image, Text, useFixedHeader } from '@/ui';

import { BonusMark } from '../marks';
import type { ContentItem } from '../types';
import { UserFeedbackWidget } from '../UserFeedbackWidget';

import { HTMLStyle } from './HTMLStyle';
import { ItemLabels } from './ItemLabels';
import type { WithContentItemDetailsBase } from './useContentItemDetails';
import { useReading } from './useReading';

/** The article's own text, as high as it is: the screen around it scrolls. */
function Article({ text }: { text: string }) {
  const [webViewHeight, setHeight] = useState(0);
  // On Android a web view that comes with its screen may stay blank.
  const [loadWebview, setLoadWebview] = useState(Platform.OS === 'ios');
  useEffect(() => {
    const timer = setTimeout(() => setLoadWebview(true), 0);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={{ height: webViewHeight }}>
      {loadWebview && (
        <GuardedPage
          text={text}
          pageStyle={HTMLStyle()}
          onHeight={setHeight}
          scrollEnabled={false}
        />
      )}
    </View>
  );
}

/** An article, with its text in the app. */
export function CMSContent(
  props: ViewProps<typeof WithContentItemDetailsBase> & { item: ContentItem },
) {
  const { item, image, navigation, timeToReadLabel } = props;
  const bar = useFixedHeader();
  const page = useRef<ScrollView>(null);
  const reading = useReading(item);
  const { preview_metadata: text } = item;
  return (
    <ScrollView
      ref={page}
      testID="library:id/article"
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      scrollEventThrottle={100}
      onLayout={reading.onViewLayout}
      onScroll={(event) => {
        bar.onScroll(event);
        reading.onReadingScroll(event);
      }}
      style={styles.screen}
    >
      <FixedHeader navbarTitle={item.title} navigation={navigation} onRef={bar.onRef} />
      <View style={styles.head}>
        <ItemLabels labels={props.labels} color={props.categoryColor} />
        <Text role="heading" size="xlBold">
          {item.title}
        </Text>
        <BonusMark item={item} showBonusText showCheck={reading.hasMarkedAsRead} />
      </View>
      {image ? <Image source={{ uri: image }} style={styles.picture} /> : null}
      {timeToReadLabel ? (
        <View style={styles.time}>
          <Icon name="clock" type="light" size={spacing.s3} color={baseColors.grey40} />
          <Text size="smRegular" color={baseColors.grey40}>
            {timeToReadLabel}
          </Text>
        </View>
      ) : null}
      <View testID="library:id/text" onLayout={reading.onArticleLayout} style={styles.article}>
        <Article text={typeof text === 'string' ? text : ''} />
      </View>
      <UserFeedbackWidget
        isVideo={props.isVideo}
        contentItem={item}
        onGrow={() => page.current?.scrollToEnd()}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseColors.white },
  head: { gap: spacing.s1, padding: commonPadding },
  picture: { width: windowSize.width, height: 210, backgroundColor: baseColors.grey80 },
  time: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: commonPadding,
    paddingTop: spacing.s3,
  },
  article: { marginHorizontal: commonPadding, marginTop: spacing.s3 },
});
