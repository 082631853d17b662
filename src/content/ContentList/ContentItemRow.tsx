import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { withLogic } from '@/core/logic';
import { baseColors, commonPadding, listItemImageSize, spacing } from '@/theme';
import { ExploreItemMeta, ExploreItemTitle, TouchableItem } from '@/ui';

import { BonusMark, Bookmark, VideoBadge } from '../marks';
import { useItemRow, type ItemRowProps } from '../useItemRow';

interface Props extends ItemRowProps {
  isMoreTab?: boolean;
}

const WithContentItemBase = withLogic((props: Props) => useItemRow(props));

/** A library item as a row. */
export const ContentItemRow = memo(
  WithContentItemBase(function ContentItemRow(props) {
    const { item, image, isVideo, videoDuration, isMoreTab } = props;
    return (
      <TouchableItem
        navigation={props.navigation}
        image={image ? { uri: image } : undefined}
        imageWidth={listItemImageSize}
        imageHeight={listItemImageSize}
        imageContainerStyle={{ backgroundColor: baseColors.grey80 }}
        hasShadow={false}
        separator
        mainContainerStyle={styles.item}
        innerContainerStyle={styles.row}
        onImageContent={isVideo && <VideoBadge hasIcon duration={videoDuration} />}
        accessibilityTag={`content/${item.id}`}
        onPressSingle={props.openItemDetails}
      >
        <View style={styles.texts}>
          <View style={styles.line}>
            <View style={styles.tags}>
              {!isMoreTab && item.tagsArr?.[0] ? (
                <ExploreItemMeta iconName="tags" textArray={item.tagsArr} />
              ) : null}
            </View>
            <Bookmark item={item} />
          </View>
          <ExploreItemTitle
            text={props.title}
            numberOfLines={2}
            tagsStyle={{ em: { backgroundColor: baseColors.grey80 } }}
          />
          <BonusMark item={item} />
        </View>
      </TouchableItem>
    );
  }),
);

const styles = StyleSheet.create({
  item: { marginHorizontal: commonPadding, paddingVertical: spacing.s3 },
  row: { flexDirection: 'row' },
  texts: { flex: 1, gap: spacing.s0 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s1 },
  tags: { flex: 1 },
});
