/*
 * Draws the bottom tab bar from one table, BOTTOM_TABS, whose rows name a tab's route, stack,
 * icon, label and the screens that hide the bar. The stacks are made as the module loads, and the
 * rows point to them. While drawing, Tabs turns a row's keys into a route name and a translated
 * label, takes the unread count from the event bus and asks the tab's route which screen is
 * focused. The exported component puts HomeDuties beside the bar.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { getFocusedRouteNameFromRoute } from '@react-navigation/native';
import { useEffect, useState, type ComponentType } from 'react';

import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HomeDuties } from '@/home/HomeDuties';
import { appFonts, baseColors, BELL_ICON, spacing, tabBarBadgeStyle } from '@/theme';
import { Icon, Text } from '@/ui';

import { AppEventBus } from '@/core/eventBus';
import type { ScreenProps } from '@/core/navigationRef';
import { ROUTES, type RouteKey } from '@/core/routes';
import { useTranslator } from '@/core/hooks/useTranslator';
import { getBadgeNumber, getBadgeWidth } from '@/core/utils/numbers';
import { pubSub } from '@/core/utils/pubSub';

import { TAB_ROUTES } from './routeTables';
import { createStack } from './Stack';

/**
 * The stacks draw the headers; the tab navigator turns its own off, or a screen would have two.
 */
const TAB_STACK = { headerShown: true, title: '' };

/**
 * Made outside any component: a stack created during a render would be a new component type each
 * time, and React would drop the tab's open screens with the old one.
 */
export const feedsStack = createStack(TAB_ROUTES.feeds, TAB_STACK);
export const exploreStack = createStack(TAB_ROUTES.explore, TAB_STACK);
export const meStack = createStack(TAB_ROUTES.me, TAB_STACK);
export const notificationsStack = createStack(TAB_ROUTES.notifications, TAB_STACK);
export const moreStack = createStack(TAB_ROUTES.more, TAB_STACK);

interface TabRow {
  /**
   * Also serves as the React key and the end of the test id, so two rows must not share one.
   */
  route: RouteKey;
  stack: ComponentType;
  /**
   * Decides the badge as well: the tab whose icon equals BELL_ICON shows the unread count.
   */
  icon: string;
  label: string;
  /** Screens of the tab above which the tab bar is hidden. */
  hiddenOn: RouteKey[];
}

/**
 * A tab goes by the name of its first screen, as agreed, which React Navigation remarks on in development when
 * the tab is first opened.
 */
export const BOTTOM_TABS: TabRow[] = [
  {
    route: 'feeds',
    stack: feedsStack,
    icon: 'home-alt',
    label: 'home',
    hiddenOn: ['earnPartnersDetails', 'challengeDetails', 'orderDetails'],
  },
  {
    route: 'explore',
    stack: exploreStack,
    icon: 'compass',
    label: 'explore',
    hiddenOn: ['challengeDetails'],
  },
  {
    route: 'me',
    stack: meStack,
    icon: 'user',
    label: 'me',
    hiddenOn: ['healthSurvey'],
  },
  {
    route: 'notifications',
    stack: notificationsStack,
    icon: 'bell',
    label: 'notifications',
    hiddenOn: [],
  },
  {
    route: 'more',
    stack: moreStack,
    icon: 'bars',
    label: 'moreTab',
    hiddenOn: ['notificationsEmailsSettings', 'account'],
  },
];

/** Room for an icon and its label; the phone's own bottom inset comes on top. */
const BAR_HEIGHT = 56;

const Tab = createBottomTabNavigator<Record<string, object | undefined>>();

/**
 * Starts at 0 and takes over the count of each event; it does not ask for one itself.
 */
function useUnreadCount(): number {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const onCount = (event: { count: number }) => setCount(event.count);
    AppEventBus.on('updateInAppBadgeCount', onCount);
    return () => AppEventBus.off('updateInAppBadgeCount', onCount);
  }, []);
  return count;
}

/**
 * Holds the count apart from TabNavigator, so that a new one redraws the bar but not HomeDuties.
 */
function Tabs() {
  const i18n = useTranslator();
  const unread = useUnreadCount();
  const { bottom } = useSafeAreaInsets();
  return (
    <Tab.Navigator screenOptions={{ headerShown: false, tabBarLabelPosition: 'below-icon' }}>
      {BOTTOM_TABS.map(({ route, stack, icon, label, hiddenOn }) => (
        <Tab.Screen
          key={route}
          name={ROUTES[route]()}
          component={stack}
          listeners={{
            // React Navigation sends this for a press on the tab already open too. Nothing
            // prevents the default, so the tab still opens.
            tabPress: () => route === 'me' && pubSub.instance.publish('meTabSelected'),
          }}
          options={(screen) => {
            // Undefined while the tab's stack has no state yet and no screen was asked for by
            // params; no hidden name equals that, so the bar shows. With challengeDetails on top
            // in the feeds tab the names match and the bar goes.
            const focused = getFocusedRouteNameFromRoute(screen.route);
            const isHidden = hiddenOn.some((hidden) => ROUTES[hidden]() === focused);
            const hasBadge = icon === BELL_ICON && unread > 0;
            const colorOf = (isFocused: boolean) =>
              isFocused ? baseColors.secondary : baseColors.grey40;
            // The height set here replaces the library's own, so the inset has to be added: with
            // an inset of 34 the bar gets 56 + 34 = 90.
            return {
              tabBarStyle: isHidden ? { display: 'none' } : { height: BAR_HEIGHT + bottom },
              tabBarAccessibilityLabel: i18n.t(label),
              tabBarButtonTestID: `tab:id/${route}`,
              tabBarItemStyle: { paddingHorizontal: 0 },
              tabBarBadge: hasBadge ? getBadgeNumber(unread) : undefined,
              tabBarBadgeStyle: { ...tabBarBadgeStyle, minWidth: getBadgeWidth(unread) },
              tabBarIcon: ({ focused: isFocused }) => (
                <Icon
                  name={icon}
                  type={isFocused ? 'solid' : 'light'}
                  size={22}
                  color={colorOf(isFocused)}
                />
              ),
              tabBarLabel: ({ focused: isFocused }) => (
                <Text
                  allowFontScaling={false}
                  numberOfLines={1}
                  style={{
                    ...appFonts.dmXxsMedium,
                    color: colorOf(isFocused),
                    marginBottom: spacing.s0,
                    // Long names need more than the width of a small phone's tab.
                    marginHorizontal: -spacing.s1,
                    maxWidth: '130%',
                    // Marks below the letters would be cut off.
                    flexShrink: 0,
                  }}
                >
                  {i18n.t(label)}
                </Text>
              ),
            };
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

/** The five tabs, each with a stack of its own. */
export const tabNavigator = function TabNavigator({ navigation }: ScreenProps) {
  return (
    <>
      <HomeDuties navigation={navigation} />
      <Tabs />
    </>
  );
};
