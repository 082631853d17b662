import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Avatar, Icon, Text } from '@/ui';

import { WithInvitationItemBase } from './useInvitationItem';

/** Somebody, or a department or region, who can be picked. */
export const InvitationItem = memo(
  WithInvitationItemBase(function InvitationItem(props) {
    const { item, name, description, avatarUrl, isSelected, toggle } = props;
    return (
      <Pressable
        testID={`invitation:id/${item.id}`}
        accessibilityRole="checkbox"
        accessibilityLabel={name}
        accessibilityState={{ checked: isSelected }}
        aria-checked={isSelected}
        onPress={toggle}
        style={({ pressed }) => [
          styles.row,
          { borderBottomColor: baseColors.grey80 },
          pressed && { backgroundColor: baseColors.grey85 },
          props.containerStyles,
        ]}
      >
        <Avatar url={avatarUrl} name={name} id={item.id} />
        <View style={styles.texts}>
          <Text size="lgRegular" numberOfLines={1}>
            {name}
          </Text>
          {description !== undefined && (
            <Text size="smRegular" color={baseColors.grey40} numberOfLines={1}>
              {description}
            </Text>
          )}
        </View>
        <Icon
          name={isSelected ? 'check' : 'plus'}
          type="regular"
          size={spacing.s4}
          color={props.markColor}
        />
      </Pressable>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: spacing.s10,
    paddingHorizontal: commonPadding,
    paddingVertical: spacing.s2,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, minWidth: 0 },
});
