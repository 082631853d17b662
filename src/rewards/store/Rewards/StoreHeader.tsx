/*
 * Shows the store's title, the balance and up to three links to the screens around it. It accepts
 * the whole result of the rewards hook, so the plain screen and the catalogue can both spread
 * their props into it.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, commonPadding, spacing } from '@/theme';
import { FixedHeader, Icon, Text, type FixedHeaderHandle } from '@/ui';
import { dimmed, reachBeyond } from '@/ui/press';

import type { WithRewardsBase } from './useRewards';

type Props = ViewProps<typeof WithRewardsBase> & {
  /**
   * Passed by the catalogue, whose `useFixedHeader` needs the handle; the states without a list
   * leave it out.
   */
  onRef?: (handle: FixedHeaderHandle) => void;
};

/**
 * Both the row's minimum height and the input of `reachBeyond`, so the touch area follows a change
 * of the row.
 */
const ROW = spacing.s7;

interface LinkProps {
  icon: string;
  text: string;
  onPress: () => void;
}

const HeaderLink = ({ icon, text, onPress }: LinkProps) => (
  <Pressable
    accessibilityRole="link"
    onPress={onPress}
    hitSlop={reachBeyond(ROW)}
    style={({ pressed }) => [styles.link, pressed && dimmed]}
  >
    <Icon name={icon} type="light" size={spacing.s3} color={baseColors.secondary} />
    <Text size="mdRegular" color={baseColors.secondary} style={styles.text}>
      {text}
    </Text>
  </Pressable>
);

/** The store's title, with the ways to what stands around it. */
export const StoreHeader = ({ linksText, userBalance, ...props }: Props) => (
  <View style={styles.header}>
    <FixedHeader
      title={props.title}
      navbarTitle={userBalance}
      defaultTitle={userBalance}
      navigation={props.navigation}
      onRef={props.onRef}
      offsetBottom={-8}
    />
    <HeaderLink icon="coins" text={linksText.howToEarn} onPress={props.goHowToEarn} />
    <HeaderLink icon="history" text={linksText.balanceHistory} onPress={props.goToRewardsDetails} />
    {linksText.learnMore !== '' && (
      <HeaderLink icon="question-circle" text={linksText.learnMore} onPress={props.onLearn} />
    )}
  </View>
);

/**
 * `flexShrink` on the text keeps a long label within the row, beside its icon, instead of running
 * past the edge.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: commonPadding, paddingBottom: spacing.s2 },
  link: { minHeight: ROW, flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  text: { flexShrink: 1 },
});
