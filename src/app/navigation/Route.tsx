import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigationRef';
import { t } from '@/i18n';
import { commonPadding, spacing } from '@/theme';
import { Button, ErrorBoundary } from '@/ui';

import { reportFailure } from './crashes';
import { screens, type ScreenName } from './screens';

interface WaysOnProps extends Pick<ScreenProps, 'navigation'> {
  onRetry: () => void;
}

/** Under what a failed screen says. Its header may be hidden, so that nothing else leads back. */
const WaysOn = ({ navigation, onRetry }: WaysOnProps) => (
  <View style={styles.waysOn}>
    {navigation.canGoBack() && (
      <Button
        type="whiteOutline"
        label={t('back')}
        onPress={() => navigation.goBack()}
        style={styles.way}
      />
    )}
    <Button label={t('core.noConnection.button')} onPress={onRetry} style={styles.way} />
  </View>
);

/**
 * What a route shows: its screen, with the route's parameters as properties too, so that another screen
 * can draw it as well. An exception in it ends this screen alone.
 */
export function createRoute(name: ScreenName): ComponentType<ScreenProps> {
  const Screen = screens[name] as ComponentType<ScreenProps>;
  function Route({ navigation, route }: ScreenProps) {
    return (
      <ErrorBoundary
        onError={reportFailure}
        renderFooter={(onRetry) => <WaysOn {...{ navigation, onRetry }} />}
      >
        <Screen {...{ navigation, route, ...route.params }} />
      </ErrorBoundary>
    );
  }
  Route.displayName = `Route(${name})`;
  return Route;
}

const styles = StyleSheet.create({
  waysOn: { flexDirection: 'row', gap: spacing.s3, padding: commonPadding },
  way: { flex: 1 },
});
