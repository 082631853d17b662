import { useState } from 'react';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';

import { appFonts, baseColors, commonPadding, spacing, windowSize } from '@/theme';
import { AutoLink, Image, Text, TextSeeMore } from '@/ui';

import { WithFeedItemContentBase } from './useFeedItemContent';

const NUMBER_OF_LINES = 3;

/** Of pictures: the height for each point of width. A row needs it to have the same height when drawn again. */
const shapes = new Map<string, number>();

function Picture({ address }: { address: string }) {
  const [shape, setShape] = useState(shapes.get(address));
  const height = shape ? shape * windowSize.width : 1;
  return (
    <Image
      source={{ uri: address }}
      contentFit="contain"
      style={[styles.picture, { height }]}
      onLoad={({ nativeEvent: { source } }) => {
        if (!source.width) return;
        shapes.set(address, source.height / source.width);
        setShape(source.height / source.width);
      }}
    />
  );
}

/** What the author says and shows, and what the post is about. */
export const FeedItemContent = WithFeedItemContentBase(function FeedItemContent(props) {
  const { streamItemId, userText, title, link, image, openLink, children } = props;
  const body = (
    <>
      {image ? <Picture key={image} address={image} /> : null}
      {title ? (
        <View style={[styles.link, { backgroundColor: baseColors.grey85 }]}>
          <Text size="lgRegular">{title}</Text>
          {link ? (
            <Text
              size="smRegular"
              color={baseColors.secondary}
              numberOfLines={1}
              accessibilityRole="link"
              onPress={() => openLink(link)}
            >
              {link}
            </Text>
          ) : null}
        </View>
      ) : null}
      {children}
    </>
  );
  return (
    <View>
      {userText ? (
        <View style={styles.text}>
          <TextSeeMore
            // An edited text is measured anew.
            key={userText}
            numberOfLines={NUMBER_OF_LINES}
            isCollapseHidden
            name={`post/${streamItemId}`}
            allowFontScaling
            lineHeight={appFonts.mdRegular.lineHeight * PixelRatio.getFontScale()}
          >
            <AutoLink text={userText} onPress={openLink} />
          </TextSeeMore>
        </View>
      ) : null}
      {link ? (
        // The link under the title is what a screen reader presses.
        <Pressable
          accessible={false}
          onPress={() => openLink(link)}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {body}
        </Pressable>
      ) : (
        body
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  text: { paddingHorizontal: commonPadding, paddingBottom: spacing.s2 },
  picture: { width: windowSize.width },
  link: { paddingHorizontal: commonPadding, paddingVertical: spacing.s2, gap: spacing.s0 },
  pressed: { opacity: 0.6 },
});
