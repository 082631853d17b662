import { ScrollView, StyleSheet } from 'react-native';

import { actions, selectors } from '@/session';
import { commonPadding, spacing } from '@/theme';
import { AlertComponent, Button, Text } from '@/ui';

import { useIncomingLinks } from '@/core/links';
import { navigateFrom, type AppNavigation, type ScreenProps } from '@/core/navigationRef';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';

import { isBuilt, markUnbuilt, type Screen } from './lazyScreen';
import { OPENINGS } from './openings';

/** The finished screens that the stacks around a screen can open. */
function reachable(navigation: AppNavigation) {
  // Required here, since the tables name the screens that this file stands in for.
  const { screens } = require('./screens') as typeof import('./screens');
  const tables = require('./routeTables') as typeof import('./routeTables');
  const rows = Object.values(tables).flat();
  const names = new Set<string>();
  for (let stack: AppNavigation | undefined = navigation; stack; stack = stack.getParent()) {
    const state = (stack as unknown as { getState(): { routeNames: string[] } }).getState();
    state.routeNames.forEach((name) => names.add(name));
  }
  return OPENINGS.filter(
    ({ route }) =>
      names.has(ROUTES[route]()) &&
      rows.some(([name, screen]) => name === route && isBuilt(screens[screen])),
  );
}

/** What the app relies on the home feed for. */
function HomeDuties({ navigation }: Pick<ScreenProps, 'navigation'>) {
  useIncomingLinks(navigation);
  return <AlertComponent />;
}

/** Stands in the place of a screen to come: its name and the finished screens reachable from there. */
export function notBuilt(name: string): Screen {
  function NotBuilt({ navigation }: ScreenProps) {
    const i18n = useTranslator();
    const dispatch = useAppDispatch();
    const isLoggedIn = useAppSelector(selectors.isLoggedIn);
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {name === 'Feeds' && <HomeDuties navigation={navigation} />}
        <Text size="xlBold">{name.replace(/([a-z])([A-Z])/g, '$1 $2')}</Text>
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
      </ScrollView>
    );
  }
  NotBuilt.displayName = `NotBuilt(${name})`;
  return markUnbuilt(NotBuilt);
}

const styles = StyleSheet.create({
  content: { padding: commonPadding, gap: spacing.s3 },
});
