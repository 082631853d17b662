import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { BlockingLoading, Button, HtmlView, Icon, Image, Text } from '@/ui';

import { BonusMark, PlayButton, VideoBadge } from '../marks';
import { UserFeedbackWidget } from '../UserFeedbackWidget';

import { ItemLabels } from './ItemLabels';
import type { WithContentItemDetailsBase } from './useContentItemDetails';
import { useLightStatusBar } from './useLightStatusBar';

/** An outside page or a video, with what the library says of it; also stands while an item is on its way. */
export function LegacyContent(props: ViewProps<typeof WithContentItemDetailsBase>) {
  const { item, image, isVideo, navigation, onPress, buttonText } = props;
  const page = useRef<ScrollView>(null);
  useLightStatusBar(navigation, Boolean(item));
  return (
    <View style={styles.screen}>
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={item?.title}
          testID="library:id/open"
          onPress={onPress}
          style={styles.picture}
        >
          {image ? <Image source={{ uri: image }} style={styles.fill} /> : null}
          {isVideo && (
            <View style={styles.video}>
              <PlayButton />
              <VideoBadge duration={props.videoDuration} style={styles.duration} />
            </View>
          )}
        </Pressable>
        {item && (
          <>
            <View style={styles.card}>
              <ItemLabels labels={props.labels} color={props.categoryColor} />
              <Text role="heading" size="xlBold">
                {item.title}
              </Text>
              {item.description ? (
                <HtmlView
                  value={item.description}
                  navigation={navigation}
                  style={{ color: baseColors.grey20 }}
                />
              ) : null}
              <BonusMark item={item} showBonusText />
              {!isVideo && (
                <Button
                  isMedium
                  label={buttonText}
                  onPress={onPress}
                  buttonContent={styles.reversed}
                  icon={
                    <Icon
                      name="external-link"
                      type="light"
                      size={spacing.s3}
                      color={baseColors.white}
                    />
                  }
                  style={styles.button}
                />
              )}
            </View>
            <UserFeedbackWidget
              isVideo={isVideo}
              contentItem={item}
              onGrow={() => page.current?.scrollToEnd()}
            />
          </>
        )}
      </ScrollView>
      <BlockingLoading isLoading={!item} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseColors.white },
  picture: { width: '100%', height: 210, backgroundColor: baseColors.grey80 },
  fill: { width: '100%', height: '100%' },
  video: { position: 'absolute', left: spacing.s3, right: spacing.s3, bottom: spacing.s3 },
  duration: { right: 0, bottom: 0 },
  card: { gap: spacing.s2, padding: commonPadding },
  reversed: { flexDirection: 'row-reverse' },
  button: { marginTop: spacing.s1 },
});
