import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { getChevronRight, LIST_OPTION_TYPES } from '@/core/constants';
import { systemLinks } from '@/platform/links';
import { appFonts, baseColors, layoutStyle, spacing } from '@/theme';

import { Icon } from './Icon';
import { ListItem, type ListItemProps } from './ListItem';
import { Switch } from './Switch';
import { Text } from './Text';

/** Settings of the row, and those of a switch at its end. */
export interface SwitchSettings extends ListItemProps {
  switchButton?: boolean;
  switched?: boolean;
  onSwitch?: (isOn: boolean) => void;
}

export interface ListOptionPopupProps {
  title?: string;
  rightTitle?: string;
  rightTitleStyle?: StyleProp<TextStyle>;
  /** Drawn after a formatted title. */
  rightTitleIcon?: string;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  action?: (title?: string, slug?: string) => void;
  slug?: string;
  type?: (typeof LIST_OPTION_TYPES)[keyof typeof LIST_OPTION_TYPES];
  link?: string;
  options?: unknown[];
  openOptions?: (options?: unknown[]) => void;
  /** Win over all other settings of the row. */
  switchSettings?: SwitchSettings;
  /** Indents the line under the row. */
  cutBorder?: boolean;
  isTitleFormatted?: boolean;
  isSettingsPage?: boolean;
}

async function openLink(link: string): Promise<void> {
  try {
    if (await systemLinks.canOpen(link)) await systemLinks.open(link);
  } catch (error) {
    console.log('openLink', (error as Error).message);
  }
}

function press({ type, action, title, slug, link, options, openOptions }: ListOptionPopupProps) {
  const { ACTION_BUTTON, ACTION_BUTTON_WITH_ITEM, EXTERNAL_LINK_BUTTON, ACTION_SHEET_BUTTON } =
    LIST_OPTION_TYPES;
  if (type === ACTION_BUTTON) action?.();
  else if (type === ACTION_BUTTON_WITH_ITEM) action?.(title, slug);
  else if (type === EXTERNAL_LINK_BUTTON && link) void openLink(link);
  else if (type === ACTION_SHEET_BUTTON) openOptions?.(options);
}

/** A row of a list of settings. */
export function ListOptionPopup(props: ListOptionPopupProps) {
  const { title, rightTitleIcon, isSettingsPage, isTitleFormatted } = props;
  const { switchButton, switched, onSwitch, ...rowSettings } = props.switchSettings ?? {};
  const formatted = (
    <View style={styles.title}>
      <Text size="mdMedium" style={styles.titleText}>
        {title}
      </Text>
      {rightTitleIcon ? (
        <Icon name={rightTitleIcon} type="light" size={spacing.s3} color={baseColors.grey50} />
      ) : null}
    </View>
  );
  const end = switchButton ? (
    <Switch value={switched} onValueChange={onSwitch} accessibilityLabel={title} />
  ) : isSettingsPage ? (
    <Icon name="chevron-right" type="light" size={spacing.s3} color={baseColors.grey40} />
  ) : (
    props.rightIcon
  );
  return (
    <View>
      <ListItem
        title={isTitleFormatted ? formatted : title}
        titleStyle={appFonts.mdMedium}
        rightTitle={props.rightTitle}
        rightTitleStyle={props.rightTitleStyle ?? appFonts.mdMedium}
        leftIcon={props.leftIcon}
        rightIcon={end}
        chevron={!isSettingsPage && getChevronRight()}
        containerStyle={styles.row}
        underlayColor={baseColors.white}
        onPress={() => press(props)}
        {...rowSettings}
      />
      <View style={[layoutStyle.separator, props.cutBorder && styles.indented]} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', borderBottomWidth: 0 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  titleText: { flex: 1 },
  indented: { marginLeft: spacing.s11 },
});
