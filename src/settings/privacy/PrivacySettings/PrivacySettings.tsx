/*
 * Lists the privacy areas in titled groups, each row leading to the page of its area. The sections
 * come ready from the store through `usePrivacySettings`, and a pressed row calls the hook's
 * `open`. `rightTitle` is taken off each row before the rest is spread into the list item, so it
 * isn't passed on.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { ListOptionPopup, Text } from '@/ui';

import { SettingsPage } from '../../SettingsPage';

import { WithPrivacySettingsBase } from './usePrivacySettings';

/** Where others see the member, by areas of the programme. */
export const PrivacySettings = WithPrivacySettingsBase(function PrivacySettings(props) {
  const { navigation, title, description, sections, open } = props;
  return (
    <SettingsPage navigation={navigation} title={title}>
      <Text color={baseColors.grey40} style={styles.description}>
        {description}
      </Text>
      {sections.map((section) => (
        <View key={section.title} style={styles.section}>
          <View style={[styles.group, { borderBottomColor: baseColors.grey70 }]}>
            <Text role="heading" size="lgBold">
              {section.title}
            </Text>
          </View>
          {section.data.map(({ rightTitle: _, ...row }) => (
            <ListOptionPopup
              key={row.slug}
              {...row}
              action={open}
              isTitleFormatted
              isSettingsPage
            />
          ))}
        </View>
      ))}
    </SettingsPage>
  );
});

/**
 * The line under a group's title gets its width here and its colour where it is drawn.
 */
const styles = StyleSheet.create({
  description: { marginHorizontal: commonPadding },
  section: { marginTop: spacing.s5 },
  group: {
    paddingHorizontal: commonPadding,
    paddingBottom: spacing.s1,
    borderBottomWidth: 1,
  },
});
