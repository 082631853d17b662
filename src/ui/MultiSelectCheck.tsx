import { memo, useCallback, useEffect, useState, type ReactElement } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useTranslator } from '@/core/hooks/useTranslator';
import { useLatest } from '@/core/hooks/useLatest';
import { baseColors, spacing } from '@/theme';

import { Checkbox, type CheckboxType } from './Checkbox';
import { List } from './List';
import { Text } from './Text';

export interface CheckOption {
  id: string | number;
  label?: string;
  /** A heading above the label. */
  headTitle?: string;
  subtitle?: string;
}

interface Styles {
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  subtitleNumOfLines?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
  subtitleContainerStyle?: StyleProp<ViewStyle>;
  /** Of each row. */
  listItemContainerStyle?: StyleProp<ViewStyle>;
}

export interface MultiSelectCheckProps<T extends CheckOption> extends Styles {
  options?: readonly T[];
  selected?: readonly T[] | T | null;
  /** Gets the chosen entry where one can be chosen, else all chosen ones. */
  onPressCallback?: (selection: T & T[]) => void;
  singleSelect?: boolean;
  checkboxType?: CheckboxType;
  /** The labels are translation keys. */
  translateOptions?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
  /** Leaves out the room around the list. */
  noContainer?: boolean;
  focusCallback?: () => void;
  /** Given, the list scrolls by itself below this and draws only the rows near the screen. */
  scrollHeader?: ReactElement;
  onScroll?: ScrollViewProps['onScroll'];
}

interface RowProps extends Styles {
  option: CheckOption;
  isChecked: boolean;
  isSingle: boolean;
  type: CheckboxType;
  label: string;
  press: (option: CheckOption) => void;
}

const noChange = () => {};
const keyOf = ({ id }: CheckOption) => String(id);

const Row = memo(function Row(props: RowProps) {
  const { option, isChecked, isSingle, type, label, press } = props;
  const text = option.headTitle ? label : option.subtitle;
  // A lone check mark closes the row; boxes and circles open it.
  const isMarkLast = type === 'simple';
  return (
    <Pressable
      accessibilityRole={isSingle ? 'radio' : 'checkbox'}
      accessibilityState={{ checked: isChecked }}
      aria-checked={isChecked}
      accessibilityLabel={[option.headTitle, label].filter(Boolean).join(', ')}
      onPress={() => press(option)}
      style={({ pressed }) => [
        styles.row,
        isMarkLast && styles.reversed,
        { borderBottomColor: baseColors.grey80 },
        props.listItemContainerStyle,
        pressed && { backgroundColor: baseColors.grey85 },
      ]}
    >
      <View
        pointerEvents="none"
        style={styles.markBox}
        aria-hidden
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
      >
        <Checkbox
          type={type}
          checked={isChecked}
          label=""
          onChange={noChange}
          containerStyle={styles.mark}
        />
      </View>
      <View style={[styles.texts, props.wrapperStyle]}>
        <Text size={option.headTitle ? 'mdMedium' : 'mdRegular'} style={props.titleStyle}>
          {option.headTitle || label}
        </Text>
        {text ? (
          <View style={props.subtitleContainerStyle}>
            <Text
              size="smRegular"
              color={baseColors.grey40}
              numberOfLines={props.subtitleNumOfLines}
              style={props.subtitleStyle}
            >
              {text}
            </Text>
          </View>
        ) : null}
      </View>
    </Pressable>
  );
});

const FIRST_ROWS = 30;
const MORE_ROWS = 100;

/** How many rows are drawn: a screenful at once, so that long lists open without a wait. */
function useGrowingCount(length: number): number {
  const [count, setCount] = useState(FIRST_ROWS);
  useEffect(() => {
    if (count >= length) return;
    const timer = setTimeout(() => setCount(count + MORE_ROWS), 0);
    return () => clearTimeout(timer);
  }, [count, length]);
  return count;
}

const toList = <T,>(selected?: readonly T[] | T | null): readonly T[] =>
  Array.isArray(selected) ? selected : selected ? [selected as T] : [];

/** A list of options, the chosen ones ticked. It lies inside the scrolling page of its caller, or is one. */
export function MultiSelectCheck<T extends CheckOption>(props: MultiSelectCheckProps<T>) {
  const { options = [], selected, singleSelect = false, checkboxType = 'regular' } = props;
  const i18n = useTranslator();
  const count = useGrowingCount(props.scrollHeader ? 0 : options.length);
  const chosen = toList(selected);
  const ids = new Set(chosen.map(({ id }) => id));

  const choose = (option: T) => {
    props.focusCallback?.();
    const others = chosen.filter(({ id }) => id !== option.id);
    const next = others.length < chosen.length ? others : [...chosen, option];
    props.onPressCallback?.((singleSelect ? option : next) as T & T[]);
  };
  const latest = useLatest(choose);
  const press = useCallback((option: CheckOption) => latest.current(option as T), [latest]);

  const renderRow = (option: T) => (
    <Row
      key={option.id}
      option={option}
      isChecked={ids.has(option.id)}
      isSingle={singleSelect}
      type={checkboxType}
      label={props.translateOptions ? i18n.t(option.label ?? '') : (option.label ?? '')}
      press={press}
      titleStyle={props.titleStyle}
      subtitleStyle={props.subtitleStyle}
      subtitleNumOfLines={props.subtitleNumOfLines}
      wrapperStyle={props.wrapperStyle}
      subtitleContainerStyle={props.subtitleContainerStyle}
      listItemContainerStyle={props.listItemContainerStyle}
    />
  );
  const containerStyle = [!props.noContainer && styles.container, props.containerStyle];
  if (props.scrollHeader) {
    return (
      <List
        data={options}
        renderItem={({ item }) => renderRow(item)}
        keyExtractor={keyOf}
        ListHeaderComponent={props.scrollHeader}
        onScroll={props.onScroll}
        contentContainerStyle={[containerStyle, props.listContainerStyle]}
      />
    );
  }
  return (
    <View style={containerStyle}>
      <View style={props.listContainerStyle}>{options.slice(0, count).map(renderRow)}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { paddingVertical: spacing.s1 },
  row: {
    minHeight: spacing.s11,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s1,
    borderBottomWidth: 1,
  },
  reversed: { flexDirection: 'row-reverse' },
  // The box's own room for a label, which it hasn't got here.
  markBox: { marginRight: -spacing.s2 },
  mark: { marginLeft: 0, backgroundColor: 'transparent', borderColor: 'transparent' },
  texts: { flex: 1, gap: 2 },
});
