import { useContext, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useBackKey } from '@/core/hooks/useBackKey';
import { readWebAddress } from '@/core/links/address';
import { WebView as Page, type WebViewHandle } from '@/platform/WebView';
import { baseColors, spacing } from '@/theme';

import { CloseButton } from './CloseButton';
import { LoadingFailed } from './LoadingFailed';
import { isFunctionOrNone, routeScreen, type RouteScreenProps } from './routeScreen';
import { Text } from './Text';

export interface WebViewParams {
  url: string;
  /** Leaves the page; its opener supplies it. */
  close?: () => void;
}

const BAR_HEIGHT = 48;

const hostOf = (url: string) => readWebAddress(url)?.hostname.replace(/^www\./, '') ?? '';

function WebViewView({ url, close, navigation }: WebViewParams & RouteScreenProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const [stage, setStage] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const [address, setAddress] = useState(url);
  const page = useRef<WebViewHandle>(null);
  const canGoBack = useRef(false);

  // The phone's back button first goes back through the pages.
  useBackKey(navigation, () => {
    if (canGoBack.current) page.current?.goBack();
    return canGoBack.current;
  });

  const retry = () => {
    setStage('loading');
    setAttempt(attempt + 1);
  };

  return (
    <View style={[styles.screen, { paddingTop: insets?.top }]} accessibilityViewIsModal>
      <View style={[styles.bar, { borderBottomColor: baseColors.grey70 }]}>
        <Text
          role="heading"
          size="smMedium"
          color={baseColors.grey20}
          numberOfLines={1}
          style={styles.title}
        >
          {hostOf(address)}
        </Text>
        <CloseButton
          buttonSize={spacing.s5}
          onPress={close ?? (() => navigation.goBack())}
          containerStyle={styles.close}
        />
      </View>
      <View style={styles.page}>
        <Page
          key={attempt}
          url={url}
          handle={page}
          style={styles.page}
          onStateChange={(state) => {
            canGoBack.current = state.canGoBack;
            setAddress(state.url);
          }}
          onLoadEnd={() => setStage((now) => (now === 'failed' ? now : 'shown'))}
          onError={() => setStage('failed')}
        />
        {stage === 'loading' && (
          <ActivityIndicator size="large" color={baseColors.secondary} style={styles.cover} />
        )}
        {stage === 'failed' && (
          <View style={styles.cover}>
            <LoadingFailed onRetry={retry} />
          </View>
        )}
      </View>
    </View>
  );
}

/** A page of the web over the app. */
export const WebView = routeScreen(WebViewView, ({ close }: WebViewParams) =>
  isFunctionOrNone(close),
);

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0, backgroundColor: baseColors.white },
  bar: {
    minHeight: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: BAR_HEIGHT,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: { flexShrink: 1 },
  close: { position: 'absolute', right: spacing.s3 },
  page: { flex: 1 },
  cover: { position: 'absolute', inset: 0 },
});
