/*
 * Feeds the history screen from two separately paged lists, transactions and orders, and returns
 * the one whose tab is active. Both pagers exist all the time, so a change of tab only switches
 * which entries, retry and load-more are handed out. On mount it also requests achievements,
 * rewards and bonus challenges. A press on an entry opens the screen that fits its kind.
 */
import { useEffect, useMemo, useState } from 'react';

import { actions as challenges, constants } from '@/challenges/model';
import { Alert } from '@/core/alert';
import { MAX_COUNT } from '@/core/constants';
import { usePages } from '@/core/hooks/usePages';
import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import type { AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';

import * as actions from '../../actions';
import { DETAILS_TABS, TOUCHABLE_TYPES, TRANSACTION_TYPES } from '../../constants';
import * as selectors from '../../selectors';
import type { RewardOrder, RewardTransaction } from '../../types';

import { startCase } from './startCase';

interface Props {
  navigation: AppNavigation;
  /** One of `DETAILS_TABS`. */
  activeTab?: string;
}

type Entry = RewardTransaction | RewardOrder;
type TabKey = 'TRANSACTION_LOG' | 'ORDER_HISTORY';

const { BONUS } = constants.DISPLAY_TYPES;

export const WithRewardsDetailsBase = withLogic(function useRewardsDetails(props: Props) {
  const { navigation } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const rewards = useAppSelector(selectors.getRewards);
  const currencyName = useAppSelector(selectors.externalRewardName);
  const transactions = useAppSelector(selectors.getTransactions);
  const orders = useAppSelector(selectors.getOrders);
  const isLoadingAchievements = useAppSelector(selectors.isLoadingAchievements);
  // The second argument is true for offset 0 alone, which tells a first page from one that
  // continues the list. `shown` and `held` are equal because the stored transactions are displayed
  // unfiltered.
  const logPages = usePages(
    async (offset) =>
      (await dispatch(actions.getRewardsTransactions({ offset }, offset === 0)))?.data,
    {
      shown: transactions.length,
      held: transactions.length,
      total: useAppSelector(selectors.getTransactionsAmount),
    },
  );
  // Has its own count and total, so the end of one list doesn't stop the other from loading.
  const orderPages = usePages(
    async (offset) => (await dispatch(actions.getRewardsOrders({ offset }, offset === 0)))?.data,
    {
      shown: orders.length,
      held: orders.length,
      total: useAppSelector(selectors.getOrdersAmount),
    },
  );
  useEffect(() => {
    void dispatch(actions.getAchievements());
    void dispatch(actions.getRewards());
    // Asks for the bonus challenges in a single query from the start, up to `MAX_COUNT`; they have
    // no pager here.
    const query = { filter: BONUS, maxCount: MAX_COUNT, start: 0 };
    void dispatch(challenges.getChallengesList(query, true));
  }, [dispatch]);

  const { transactionLog, orderHistory } = DETAILS_TABS;
  // A start tab other than the order history, or none, opens the transaction log. The prop is read
  // for the first render only, so a later change of it doesn't switch tabs.
  const [activeKey, setActiveKey] = useState<TabKey>(
    props.activeTab === orderHistory ? orderHistory : transactionLog,
  );
  const tabs = useMemo(
    () => [
      { id: 'transactions', key: transactionLog, label: i18n.t('transactionLog') },
      { id: 'orders', key: orderHistory, label: i18n.t('orderHistory') },
    ],
    [i18n, transactionLog, orderHistory],
  );
  const isLog = activeKey === transactionLog;
  const pages = isLog ? logPages : orderPages;
  const entries: Entry[] = isLog ? transactions : orders;
  // Looks at both pagers, not just the active one, so the empty message waits until neither is
  // loading.
  const isOpening = isLoadingAchievements || logPages.isLoading || orderPages.isLoading;
  // A further page counts only for the list on view.
  const isLoading = isOpening || pages.isLoadingMore;

  // Used from both tabs: with an order's own id, or with the `linkId` of a redemption.
  const openOrder = (orderId: unknown) => navigation.push(ROUTES.orderDetails(), { orderId });
  // `linkId` names the order or achievement behind the transaction, not the transaction itself. A
  // type that matches no branch opens nothing.
  const openTransaction = ({ type, linkId, ...entry }: RewardTransaction) => {
    const title = i18n.t('rewardsDetails');
    if (type === TRANSACTION_TYPES.REDEMPTION) openOrder(linkId);
    if (type === TRANSACTION_TYPES.REWARD) {
      navigation.push(ROUTES.achievementDetails(), { achievementId: linkId, title });
    }
    if (type === TRANSACTION_TYPES.CHALLENGE || type === TRANSACTION_TYPES.GOAL) {
      // The screen gets its content from the entry, so no id is passed along.
      navigation.push(ROUTES.challengeRewardDetails(), {
        challengeName: entry.description,
        rewardAmount: entry.points,
        rewardDate: entry.timestampIssued,
        title,
        rewardType: type,
      });
    }
  };
  const reward = { rewardCurrencyName: currencyName };
  // Amounts missing from the state show as 0. The active tab is looked up anew in `tabs` by its
  // key, so its label follows the translator.
  return {
    title: i18n.t('balanceHistory'),
    balanceText: `${rewards.numRedeemable ?? 0} ${currencyName}`,
    amounts: {
      potential: { label: i18n.t('potential'), value: rewards.earnPotential ?? 0 },
      remaining: { label: startCase(i18n.t('remaining')), value: rewards.numRemaining ?? 0 },
      missed: { label: i18n.t('missed'), value: rewards.numMissed ?? 0 },
    },
    // The optional call makes the press do nothing where `alert` isn't defined.
    explainMissed: () =>
      Alert.alert?.(
        i18n.t('pointMissedYearToDate', reward),
        i18n.t('pointMissedYearToDateDescription', reward),
        [{ text: i18n.t('button_dismiss') }],
      ),
    tabs,
    activeTab: tabs.find(({ key }) => key === activeKey)!,
    onTabPress: (tab: { key: TabKey }) => setActiveKey(tab.key),
    entries,
    type: isLog ? TOUCHABLE_TYPES.TRANSACTION : TOUCHABLE_TYPES.ORDER,
    emptyText: i18n.t(isLog ? 'noTransactionsMessage' : 'noRedemptionsMessage'),
    isLoading,
    hasFailed: pages.hasFailed,
    isEmpty: !entries.length && !isLoading && !pages.hasFailed,
    retry: pages.retry,
    loadMore: pages.loadMore,
    // The cast holds because `entries` and this handler are chosen by the same `isLog` in one
    // render.
    onPress: (entry: Entry) =>
      isLog ? openTransaction(entry as RewardTransaction) : openOrder(entry.id),
  };
});
