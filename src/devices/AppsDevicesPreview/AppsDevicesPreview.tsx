import { baseColors, elements, spacing } from '@/theme';
import { ListItem } from '@/ui';

import { WithAppsDevicesPreviewBase } from './useAppsDevicesPreview';

/** A row that leads to the member's apps and devices. */
export const AppsDevicesPreview = WithAppsDevicesPreviewBase(function AppsDevicesPreview(props) {
  const { secondary, white } = baseColors;
  return (
    <ListItem
      pad={0}
      underlayColor={white}
      bottomDivider
      title={props.title}
      titleStyle={elements.header3}
      subtitle={props.syncStatus}
      chevron={{ name: 'angle-right', type: 'font-awesome', size: spacing.s6, color: secondary }}
      onPress={props.open}
    />
  );
});
