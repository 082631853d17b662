import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';

import { CreateEntityHeader } from './CreateEntityHeader';
import { CreateEntityListItem, type ChoiceEntry } from './CreateEntityListItem';

export interface CreateEntityPageProps<T extends ChoiceEntry> {
  title: string;
  subtitle?: string;
  /** The choices; a press reports the entry. */
  items?: readonly T[];
  onPress?: (item: T) => void;
  renderItem?: (item: T) => ReactElement | null;
  hasHorizontalPadding?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The step's own fields. */
  children?: ReactNode;
}

/** One step of a wizard: a heading, then its choices or its fields. */
export function CreateEntityPage<T extends ChoiceEntry>(props: CreateEntityPageProps<T>) {
  const { title, subtitle, items = [], onPress, renderItem, hasHorizontalPadding = true } = props;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      style={{ backgroundColor: baseColors.white }}
      contentContainerStyle={[
        styles.page,
        hasHorizontalPadding && styles.padded,
        props.contentContainerStyle,
      ]}
    >
      <CreateEntityHeader title={title} subtitle={subtitle} style={styles.header} />
      {items.length > 0 && (
        <View>
          {items.map((item, index) => (
            <View key={item.id ?? index}>
              {renderItem ? (
                renderItem(item)
              ) : (
                <CreateEntityListItem
                  item={item}
                  onPress={onPress as (item: ChoiceEntry) => void}
                />
              )}
            </View>
          ))}
        </View>
      )}
      {props.children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: spacing.s5 },
  padded: { paddingHorizontal: commonPadding },
  header: { paddingVertical: spacing.s5, paddingHorizontal: spacing.s3 },
});
