import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { Icon, ListItem } from '@/ui';

import { TabPage } from '../TabPage';

import { WithMoreBase, type MoreRow } from './useMore';

/** The way to the settings, devices, help and the legal pages. */
export const More = WithMoreBase(function More(props) {
  const { i18n, navigation, subtitles, handlePress } = props;
  const renderItem = (row: MoreRow) => (
    <ListItem
      key={row.id}
      testID={`more:id/${row.id}`}
      title={i18n.t(row.title)}
      subtitle={subtitles[row.id]}
      leftIcon={
        row.icon && <Icon name={row.icon} type="light" size={spacing.s5} color={baseColors.black} />
      }
      chevron={{ name: 'angle-right', type: 'light', size: spacing.s4 }}
      onPress={() => handlePress(row)}
    />
  );
  return (
    <TabPage title={i18n.t('moreTab')} navigation={navigation}>
      {props.sectionOne.map(renderItem)}
      <View style={[styles.divider, { backgroundColor: baseColors.grey80 }]} />
      {props.sectionTwo.map(renderItem)}
    </TabPage>
  );
});

const styles = StyleSheet.create({
  divider: { height: 1, marginHorizontal: commonPadding, marginVertical: spacing.s2 },
});
