import { memo } from 'react';

import { baseColors, elements, fontSize, spacing } from '@/theme';
import { Icon, ListItem } from '@/ui';

import { WithEarnPartnersProfileTabItemBase } from './useEarnPartnersProfileTabItem';

/** Leads from the member's profile to their partners. */
export const EarnPartnersProfileTabItem = memo(
  WithEarnPartnersProfileTabItemBase(function EarnPartnersProfileTabItem({ title, openList }) {
    return (
      <ListItem
        title={title}
        titleStyle={elements.header3}
        onPress={openList}
        underlayColor={baseColors.white}
        containerStyle={{ backgroundColor: baseColors.white }}
        bottomDivider
        leftIcon={<Icon name="shopping-cart" type="light" size={spacing.s4} />}
        rightIcon={{
          name: 'angle-right',
          type: 'font-awesome',
          color: baseColors.secondary,
          size: fontSize.xLarge,
        }}
      />
    );
  }),
);
