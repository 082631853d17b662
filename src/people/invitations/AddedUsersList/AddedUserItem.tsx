import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { baseColors, spacing } from '@/theme';
import { Avatar, Icon, Text } from '@/ui';

import { WithAddedUserItem } from './useAddedUsersList';

export const REMOVE_ICON_NAME = 'times-circle';

/** Somebody who is picked, with the way to drop them again. */
export const AddedUserItem = memo(
  WithAddedUserItem(function AddedUserItem(props) {
    const { item, name, avatarUrl, remove, removeLabel, mainContainerStyle } = props;
    return (
      <View style={[styles.chip, { backgroundColor: baseColors.grey80 }, mainContainerStyle]}>
        <Avatar size="xmsmall" url={avatarUrl} name={name} id={item.id} disablePress />
        <Text size="xsRegular" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon
          testID={`added:id/${item.id}`}
          name={REMOVE_ICON_NAME}
          type="solid"
          size={spacing.s4}
          color={baseColors.grey50}
          accessibilityLabel={`${removeLabel} ${name}`}
          onPress={remove}
        />
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    maxWidth: 240,
    paddingVertical: spacing.s0,
    paddingLeft: spacing.s0,
    paddingRight: spacing.s1,
    borderRadius: spacing.s5,
  },
  name: { flexShrink: 1 },
});
