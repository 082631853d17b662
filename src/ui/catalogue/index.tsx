import { useLayoutEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigationRef';
import { baseColors, commonPadding, editionPalettes, spacing, updateColors } from '@/theme';

import { Icon } from '../Icon';
import { Text } from '../Text';

import { groups } from './groups';

/** Draws the kit in another edition's colours, as a company's brand would. */
function Editions({ onChange }: { onChange: () => void }) {
  return (
    <View style={styles.editions}>
      {Object.entries(editionPalettes).map(([edition, palette]) => (
        <Pressable
          key={edition}
          accessibilityRole="button"
          onPress={() => {
            updateColors(palette);
            onChange();
          }}
          style={[styles.edition, { backgroundColor: palette.primary }]}
        >
          <Text size="smMedium" color={baseColors.white}>
            {edition}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/** The component kit: its groups, each with a page that shows every element in its states. */
export function Catalogue({ navigation }: ScreenProps) {
  const [, redraw] = useState(0);
  return (
    <ScrollView
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={styles.content}
    >
      <Editions onChange={() => redraw((count) => count + 1)} />
      {groups.map(({ id, title, about }) => (
        <Pressable
          key={id}
          accessibilityRole="button"
          onPress={() => navigation.navigate('Kit.Page', { page: id })}
          style={({ pressed }) => [
            styles.row,
            { borderBottomColor: baseColors.grey70 },
            pressed && { backgroundColor: baseColors.grey85 },
          ]}
        >
          <View style={styles.texts}>
            <Text size="mdBold">{title}</Text>
            <Text size="smRegular" color={baseColors.grey40}>
              {about}
            </Text>
          </View>
          <Icon name="angle-right" size={spacing.s4} color={baseColors.secondary} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

export function CataloguePage({ navigation, route }: ScreenProps<{ page?: string }>) {
  const group = groups.find(({ id }) => id === route.params?.page) ?? groups[0]!;
  useLayoutEffect(() => navigation.setOptions({ title: group.title }), [navigation, group.title]);
  return <group.Page navigation={navigation} />;
}

const styles = StyleSheet.create({
  content: { paddingBottom: spacing.s7 },
  editions: { flexDirection: 'row', gap: spacing.s1, padding: commonPadding },
  edition: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s1,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginHorizontal: commonPadding,
    paddingVertical: spacing.s3,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, gap: spacing.s0 },
});
