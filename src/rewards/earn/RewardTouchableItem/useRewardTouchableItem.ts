import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { DATE_FORMATS } from '@/core/constants';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { fixAmpersand } from '@/core/utils/parsers';

import { TOUCHABLE_TYPES, TRANSACTION_TYPES } from '../../constants';
import type { Achievement, RewardOrder, RewardTransaction } from '../../types';

/** Width and height of a row's picture. */
export const IMAGE_SIZE = 40;

/** What a row may show: a level's badge, an entry of the balance's history, an order. */
export type RewardRecord = Achievement | RewardTransaction | RewardOrder;
type AnyRecord = Partial<Achievement & RewardTransaction & RewardOrder>;

export interface RewardTouchableItemProps<Item extends RewardRecord = RewardRecord> {
  item: Item;
  type?: keyof typeof TOUCHABLE_TYPES;
  onPressSingle?: (item: Item) => void;
  separator?: boolean;
  mainContainerStyle?: StyleProp<ViewStyle>;
  /** Shown in place of the row's own layout. */
  innerRewardComponent?: ReactNode;
  navigation: AppNavigation;
}

const { CHALLENGE, GOAL } = TRANSACTION_TYPES;

function getImageUrl(item: AnyRecord, type?: string): string | undefined {
  if (type === TOUCHABLE_TYPES.LEVEL) return item.iconUrl;
  return type === TOUCHABLE_TYPES.ORDER ? item.smallImageUrl : item.imageUrl;
}

export const WithRewardTouchableItemBase = withLogic(function useRewardTouchableItem(
  props: RewardTouchableItemProps,
) {
  const { item, type, onPressSingle } = props;
  // Dates are written in the member's language.
  useTranslator();
  const record: AnyRecord = item;
  const seconds = record.timestampIssued || record.timestampCreated;
  const points = Number(record.points) || 0;
  return {
    record,
    onDetailsPress: () => onPressSingle?.(item),
    date: seconds ? dayjs.unix(Number(seconds)).format(DATE_FORMATS.dayFullMonthFullYear) : '',
    transactionPoints: points > 0 ? `+${points}` : String(points),
    levelProgressValue: Math.min(100, (record.percentageCompletion ?? 0) * 100),
    imageUrl: getImageUrl(record, type),
    itemDescription: fixAmpersand(record.description),
    showChallengeIcon: record.type === CHALLENGE || record.type === GOAL,
  };
});
