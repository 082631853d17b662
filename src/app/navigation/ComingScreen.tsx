import type { ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { actions, selectors } from '@/session';
import { commonPadding, spacing } from '@/theme';
import { Button, Text } from '@/ui';
import { notBuilt } from '@/ui/lazy';

import { navigateFrom, type AppNavigation } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';

import { OPENINGS } from './openings';
import * as tables from './routeTables';
import { screens, type ScreenName } from './screens';

/** The finished screens that the stacks around a screen can open. */
function reachable(navigation: AppNavigation) {
  const rows = Object.values(tables).flat();
  const names = new Set<string>();
  for (let stack: AppNavigation | undefined = navigation; stack; stack = stack.getParent()) {
    const state = (stack as unknown as { getState(): { routeNames: string[] } }).getState();
    state.routeNames.forEach((name) => names.add(name));
  }
  return OPENINGS.filter(
    ({ route }) =>
      names.has(ROUTES[route]()) &&
      rows.some(([name, screen]) => name === route && screens[screen] !== notBuilt),
  );
}

/** Finished blocks of screens to come. */
const BLOCKS: Partial<Record<ScreenName, ComponentType<{ navigation: AppNavigation }>[]>> = {
  Feeds: [screens.Dashboard, screens.Carousel],
};

interface Props {
  screen: ScreenName;
  navigation: AppNavigation;
}

/** Shown on the route of a screen to come: its name and the finished screens reachable from there. */
export function ComingScreen({ screen, navigation }: Props) {
  const blocks = BLOCKS[screen] ?? [];
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectors.isLoggedIn);
  return (
    <ScrollView>
      {blocks.map((Block, index) => (
        <Block key={index} navigation={navigation} />
      ))}
      <View style={styles.content}>
        <Text size="xlBold">{screen.replace(/([a-z])([A-Z])/g, '$1 $2')}</Text>
        {reachable(navigation).map(({ route, text, getParams }) => (
          <Button
            key={route}
            type="whiteOutline"
            label={i18n.t(text)}
            onPress={() => {
              const params = dispatch((_, getState) => getParams?.(getState()));
              if (params || !getParams) navigateFrom(navigation, ROUTES[route](), params);
            }}
            testID={`open:id/${route}`}
          />
        ))}
        {isLoggedIn && (
          <Button
            type="text"
            label={i18n.t('signOut')}
            testID="settings:id/signOut"
            onPress={() => dispatch(actions.logout())}
          />
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: commonPadding, gap: spacing.s3 },
});
