import type { ImageSource } from 'expo-image';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { withLogic } from '@/core/logic';
import { getImageProp } from '@/core/utils/images';
import { appFonts, baseColors, listItemImageSize, spacing } from '@/theme';
import { HtmlParser, Image, ListItem } from '@/ui';

import { openLink } from '../openLink';
import type { ResourceLink } from '../types';

const WithResourceLinkItemBase = withLogic(({ item }: { item: ResourceLink }) => ({
  image: getImageProp(item.previewImageURL) as ImageSource,
  title: item.title,
  goToResourceLinkItem: () => openLink(item, 'resourcesList'),
}));

export const ResourceLinkItem = memo(
  WithResourceLinkItemBase(function ResourceLinkItem(props) {
    return (
      <ListItem
        testID={`resourceLink:id/${props.item.id}`}
        bottomDivider
        onPress={props.goToResourceLinkItem}
      >
        <Image source={props.image} resizeMode="cover" style={styles.picture} />
        <ListItem.Content>
          <HtmlParser html={props.title} style={[appFonts.mdMedium, { color: baseColors.black }]} />
        </ListItem.Content>
      </ListItem>
    );
  }),
);

const styles = StyleSheet.create({
  picture: { width: listItemImageSize, height: listItemImageSize, borderRadius: spacing.s1 },
});
