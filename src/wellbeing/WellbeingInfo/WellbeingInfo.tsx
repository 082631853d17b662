import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, elements, spacing } from '@/theme';
import { FixedHeader, Image, renderBackModalButton, ScrollView, Text, useFixedHeader } from '@/ui';

import { WithWellbeingInfoBase } from './useWellbeingInfo';

const PICTURE_SIZE = 64;

/** What the bands of the wellbeing score mean. */
export const WellbeingInfo = WithWellbeingInfoBase(function WellbeingInfo(props) {
  const { navigation, title, resultCategories } = props;
  const { onRef, onScroll } = useFixedHeader();
  useLayoutEffect(
    () => renderBackModalButton(navigation, true, () => navigation.goBack()),
    [navigation],
  );
  return (
    <ScrollView
      style={styles.screen}
      contentContainerStyle={styles.content}
      scrollEventThrottle={100}
      onScroll={onScroll}
    >
      <FixedHeader
        title={title}
        titleStyle={elements.header1}
        navigation={navigation}
        onRef={onRef}
      />
      {resultCategories.map(({ label, description, image }, index) => (
        <View
          key={label}
          style={[
            styles.row,
            index < resultCategories.length - 1 && {
              borderBottomWidth: 1,
              borderColor: baseColors.grey80,
            },
          ]}
        >
          <Image source={image} contentFit="contain" style={styles.picture} />
          <View style={styles.texts}>
            <Text size="lgMedium">{label}</Text>
            <Text size="smRegular">{description}</Text>
          </View>
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: baseColors.white },
  content: { paddingHorizontal: commonPadding, paddingBottom: spacing.s7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingVertical: spacing.s3 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  texts: { flex: 1, gap: spacing.s0 },
});
