/*
 * Shows the reward history as one list whose header holds the balance, three amounts and the tabs.
 * The hook supplies the entries of the active tab along with the matching `type`, paging and empty
 * state, so the rendering is the same for transactions and orders. Row presses go back to the
 * hook, which picks the screen to open.
 */
import { useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import {
  EmptyListSimple,
  FixedHeader,
  Icon,
  List,
  ListEnd,
  ScrollableTabs,
  Text,
  useFixedHeader,
} from '@/ui';
import { dimmed } from '@/ui/press';

import { RewardTouchableItem } from '../../earn';

import { WithRewardsDetailsBase } from './useRewardsDetails';

type Props = ViewProps<typeof WithRewardsDetailsBase>;

const HELP_ICON_SIZE = 14;
const HELP_ICON_MARGIN_LEFT = 2;

/**
 * The index keeps keys unique even when an id occurs twice: two entries with id 7 at positions 0
 * and 3 become `7.0` and `7.3`. Entries added at the end leave the earlier keys as they were.
 */
const keyOf = ({ id }: Props['entries'][number], index: number) => `${id}.${index}`;

interface AmountProps {
  label: string;
  value: number;
  /**
   * Adds a question mark as a hint that the amount can be pressed; the press itself belongs to the
   * parent.
   */
  hasHelp?: boolean;
}

/**
 * Returns a fragment, so the parent decides whether label and value sit in a plain view or in a
 * `Pressable`.
 */
const Amount = ({ label, value, hasHelp }: AmountProps) => (
  <>
    <View style={styles.label}>
      <Text size="smRegular" color={baseColors.grey40}>
        {label}
      </Text>
      {hasHelp && (
        <Icon
          name="question-circle"
          type="light"
          size={HELP_ICON_SIZE}
          color={baseColors.grey50}
          style={styles.help}
        />
      )}
    </View>
    <Text size="mdBold">{String(value)}</Text>
  </>
);

/** What the year has brought, could bring and has missed. */
const Amounts = ({ amounts, explainMissed }: Props) => (
  <View style={styles.amounts}>
    <View style={styles.amount}>
      <Amount {...amounts.potential} />
    </View>
    <View style={styles.amount}>
      <Amount {...amounts.remaining} />
    </View>
    <Pressable
      testID="balance:id/missed"
      accessibilityRole="button"
      onPress={explainMissed}
      style={({ pressed }) => [styles.amount, pressed && dimmed]}
    >
      <Amount {...amounts.missed} hasHelp />
    </Pressable>
  </View>
);

/** The balance, and how it came about. */
export const RewardsDetails = WithRewardsDetailsBase(function RewardsDetails(props) {
  const { navigation, entries, balanceText } = props;
  // One object links both ends: the header registers through `onRef`, and the list reports its
  // scrolling through `onScroll`.
  const header = useFixedHeader();
  // State without a setter freezes the text of the first render. The screen's title option keeps
  // that value, while `FixedHeader` gets the current `balanceText`.
  const [firstText] = useState(balanceText);
  // A layout effect sets the title before the screen is painted. As `firstText` doesn't change, it
  // runs again only for another `navigation`.
  useLayoutEffect(() => navigation.setOptions({ title: firstText }), [navigation, firstText]);
  // `isEmpty` is false while loading and after a failure, so the empty message doesn't stand next
  // to either state in the footer. The threshold of 0.5 asks for more when the end is half a
  // visible length away, 400 for a list 800 high.
  return (
    <List
      data={entries}
      keyExtractor={keyOf}
      onScroll={header.onScroll}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.5}
      style={{ backgroundColor: baseColors.white }}
      renderItem={({ item }) => (
        <RewardTouchableItem
          item={item}
          type={props.type}
          navigation={navigation}
          onPressSingle={props.onPress}
          mainContainerStyle={styles.row}
          separator
        />
      )}
      ListHeaderComponent={
        <>
          <FixedHeader
            title={props.title}
            navbarTitle={balanceText}
            defaultTitle={balanceText}
            navigation={navigation}
            onRef={header.onRef}
            style={styles.header}
          />
          <Amounts {...props} />
          <ScrollableTabs
            tabs={props.tabs}
            activeTab={props.activeTab}
            onPress={props.onTabPress}
          />
        </>
      }
      ListFooterComponent={
        <>
          <ListEnd {...props} />
          {props.isEmpty && <EmptyListSimple isBigSpace message={props.emptyText} />}
        </>
      }
    />
  );
});

/**
 * `flex: 1` gives the three amounts equal widths, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: commonPadding },
  amounts: {
    flexDirection: 'row',
    paddingHorizontal: commonPadding,
    paddingBottom: spacing.s3,
  },
  amount: { flex: 1, alignItems: 'center', gap: 2 },
  label: { flexDirection: 'row', alignItems: 'center' },
  help: { marginLeft: HELP_ICON_MARGIN_LEFT },
  row: { marginHorizontal: spacing.s3 },
});
