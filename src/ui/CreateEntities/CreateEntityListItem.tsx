import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { withLogic } from '@/core/logic';
import { appFonts, baseColors, layoutStyle, spacing } from '@/theme';

import { Icon } from '../Icon';
import { ListItem } from '../ListItem';

/** One choice of a wizard's page. */
export interface ChoiceEntry {
  id?: string | number;
  name?: string;
  goalName?: string;
  department_name?: string;
  description?: string;
  /** The name of a glyph, or an element. */
  leftIcon?: ReactNode;
  leftIconSize?: number;
  leftIconColor?: string;
}

export interface CreateEntityListItemProps<T extends ChoiceEntry = ChoiceEntry> {
  item: T;
  onPress?: (item: T) => void;
  isActive?: boolean;
  /** The compact layout. */
  isSmall?: boolean;
  /** Of the right glyph. */
  size?: number;
  /** The right glyph; "empty" leaves its place blank. */
  iconName?: string;
  subtitleNumberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

export const LEFT_ICON_SIZE = spacing.s8;

export const WithCreateEntityListItemBase = withLogic(function useCreateEntityListItem({
  item,
  onPress,
}: CreateEntityListItemProps) {
  return {
    press: () => onPress?.(item),
  };
});

function LeftIcon({ leftIcon, leftIconSize, leftIconColor }: ChoiceEntry) {
  return (
    <View style={styles.leftIconContainer}>
      {typeof leftIcon === 'string' ? (
        <Icon
          name={leftIcon}
          type="light"
          size={leftIconSize || LEFT_ICON_SIZE}
          color={leftIconColor || baseColors.primary}
        />
      ) : (
        leftIcon
      )}
    </View>
  );
}

// The style sheet keeps the edition's colour; a company may have brought its own since.
const secondary = () => ({ color: baseColors.secondary });

/** A choice with its icon, its name and what it means. */
export const CreateEntityListItem = WithCreateEntityListItemBase(
  function CreateEntityListItem(props) {
    const { item, press, isActive, isSmall, size = spacing.s3, iconName } = props;
    const right =
      iconName === 'empty' ? (
        <View />
      ) : (
        <Icon
          name={iconName || 'chevron-right'}
          type="light"
          size={size}
          color={baseColors.grey50}
        />
      );
    return (
      <ListItem
        leftIcon={<LeftIcon {...item} />}
        rightIcon={right}
        title={
          isSmall ? item.name || item.goalName || item.department_name : item.goalName || item.name
        }
        titleStyle={[styles.itemTitle, isActive && [styles.itemTitleActive, secondary()]]}
        subtitle={item.description}
        subtitleStyle={styles.itemSubtitle}
        subtitleNumberOfLines={isSmall ? undefined : props.subtitleNumberOfLines}
        containerStyle={isSmall ? [styles.itemContainer, props.style] : layoutStyle.listItemBig}
        wrapperStyle={isSmall ? styles.itemWrapper : layoutStyle.listItemWrapper}
        underlayColor="transparent"
        onPress={press}
      />
    );
  },
);

export const styles = StyleSheet.create({
  itemTitle: appFonts.mdBold,
  itemTitleActive: { color: baseColors.secondary },
  itemSubtitle: { ...appFonts.xsRegular, color: baseColors.grey40 },
  itemContainer: { paddingVertical: spacing.s2, paddingHorizontal: 0 },
  itemWrapper: { marginLeft: 0 },
  leftIconContainer: {
    minWidth: LEFT_ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  challengeItemContainer: {
    borderWidth: 1,
    borderColor: baseColors.secondary,
    borderRadius: 10,
  },
});
