import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { ViewProps } from '@/core/logic';
import { baseColors, spacing } from '@/theme';
import { Icon, ProgressBar, Text, TouchableItem } from '@/ui';
import { dimmed } from '@/ui/press';

import { TOUCHABLE_TYPES } from '../../constants';

import {
  IMAGE_SIZE,
  WithRewardTouchableItemBase,
  type RewardRecord,
  type RewardTouchableItemProps,
} from './useRewardTouchableItem';

type Props = ViewProps<typeof WithRewardTouchableItemBase>;

const exchangeIcon: number = require('../../../../assets/pictures/exchange-icon.png');
const SEPARATOR = ' • ';

const Level = ({ record, levelProgressValue }: Props) => (
  <>
    <View style={styles.wide}>
      <Text size="lgMedium">{record.name}</Text>
      <ProgressBar
        height={spacing.s1}
        backgroundColor={baseColors.grey80}
        filledColor={baseColors.success}
        filledPercentage={levelProgressValue}
      />
    </View>
    <View style={styles.end}>
      <Text size="lgMedium" color={baseColors.primary}>
        {`+${record.externalRewardPoints ?? 0}`}
      </Text>
      <Text size="smRegular" color={baseColors.primary}>
        {record.externalRewardName}
      </Text>
    </View>
  </>
);

const Transaction = ({ record, itemDescription, date, transactionPoints }: Props) => (
  <>
    <View style={styles.wide}>
      <Text size="lgMedium" numberOfLines={1}>
        {itemDescription}
      </Text>
      <Text size="smRegular" color={baseColors.grey40}>
        {[date, record.status].filter(Boolean).join(SEPARATOR)}
      </Text>
    </View>
    <Text size="lgMedium" color={baseColors.primary} style={styles.end}>
      {transactionPoints}
    </Text>
  </>
);

const Order = ({ record, date }: Props) => (
  <>
    <View style={styles.wide}>
      <Text size="lgMedium">{record.productName}</Text>
      <Text size="smRegular" color={baseColors.grey40}>
        {date}
      </Text>
    </View>
    <Text size="mdRegular" color={baseColors.primary} style={styles.end}>
      {record.status}
    </Text>
  </>
);

const LAYOUTS = {
  [TOUCHABLE_TYPES.LEVEL]: Level,
  [TOUCHABLE_TYPES.TRANSACTION]: Transaction,
  [TOUCHABLE_TYPES.ORDER]: Order,
};

/** The row of the rewards' lists. */
const Row = memo(
  WithRewardTouchableItemBase(function RewardTouchableItem(props) {
    const { innerRewardComponent, type, onDetailsPress, mainContainerStyle } = props;
    if (innerRewardComponent) {
      return (
        <Pressable
          accessibilityRole="button"
          onPress={onDetailsPress}
          style={({ pressed }) => [styles.inner, mainContainerStyle, pressed && dimmed]}
        >
          {innerRewardComponent}
        </Pressable>
      );
    }
    const Layout = type && LAYOUTS[type];
    return (
      <TouchableItem
        navigation={props.navigation}
        accessibilityTag={`reward/${props.record.id}`}
        onPressSingle={onDetailsPress}
        separator={props.separator ?? true}
        hasShadow={false}
        imageWidth={IMAGE_SIZE}
        imageHeight={IMAGE_SIZE}
        image={
          !props.showChallengeIcon && (props.imageUrl ? { uri: props.imageUrl } : exchangeIcon)
        }
        imageInnerComponent={
          props.showChallengeIcon && (
            <View style={[styles.circle, { backgroundColor: baseColors.warnLightest }]}>
              <Icon name="coins" type="light" size={spacing.s4} color={baseColors.warn} />
            </View>
          )
        }
        mainContainerStyle={mainContainerStyle}
        innerContainerStyle={styles.row}
      >
        {Layout && <Layout {...props} />}
      </TouchableItem>
    );
  }),
);

/** Its press handler gets the very record that the row was given. */
export const RewardTouchableItem = Row as unknown as <Item extends RewardRecord>(
  props: RewardTouchableItemProps<Item>,
) => React.ReactNode;

const styles = StyleSheet.create({
  inner: { paddingVertical: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s3 },
  wide: { flex: 1, gap: 2 },
  end: { marginLeft: spacing.s2, alignItems: 'flex-end', textAlign: 'right' },
  circle: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    borderRadius: IMAGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
