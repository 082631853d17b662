/*
 * Composes the top of the home screen: the device status, the shop points or a plain heading, the
 * greeting and the card of the current level. Loading, refreshing and navigation live in the hook,
 * whose results are passed down to the card. The ref of the device status goes back up to the
 * hook, which needs it to refresh that part.
 */
import { StyleSheet, View } from 'react-native';

import { components as devices } from '@/devices';
import { baseColors, commonPadding, spacing } from '@/theme';
import { components as tours } from '@/tours';
import { Text } from '@/ui';

import { DashboardLevelItem } from '../DashboardLevelItem';
import { DashboardShopPointsItem } from '../DashboardShopPointsItem';

import { WithDashboardBase } from './useDashboard';

/** The head of the home screen: devices, balance, and the level that the member works on. */
export const Dashboard = WithDashboardBase(function Dashboard(props) {
  const { navigation, currentLevel } = props;
  // Built once and placed in either of the two layouts. Its place among its siblings differs
  // between them, so a switch of layout mounts it anew and keepStatus gets the new instance.
  const status = (
    <devices.AppsDevicesDashboardStatus navigation={navigation} onRef={props.keepStatus} />
  );
  // The level's name is the key of the card, so a change of level starts the card with fresh
  // state. With collapsable off, Android keeps the wrapping view as a native one, which the tour's
  // ref needs.
  return (
    <View style={{ backgroundColor: baseColors.white }}>
      <View style={styles.top}>
        {props.isRewardsShown ? (
          <>
            {status}
            <View style={styles.end}>
              <DashboardShopPointsItem navigation={navigation} />
            </View>
          </>
        ) : (
          <>
            <Text size="xlBold">{props.homeText}</Text>
            {status}
          </>
        )}
      </View>
      <Text size="xlRegular" style={styles.welcome}>
        {props.welcomeText}
      </Text>
      <View ref={tours.ProductTour.fill.dashboard} collapsable={false}>
        <DashboardLevelItem
          key={currentLevel.name}
          currentLevel={currentLevel}
          isFirstLoaded={props.isFirstLoaded}
          isLoading={props.isLoading}
          loadData={props.loadData}
          navigation={navigation}
          onPress={props.goToScore}
          onButtonPress={props.goToLeaderboard}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  top: {
    minHeight: spacing.s10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: commonPadding,
    paddingTop: spacing.s1,
  },
  end: { marginLeft: 'auto' },
  welcome: { paddingHorizontal: commonPadding, paddingTop: spacing.s1 },
});
