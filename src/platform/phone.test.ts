import * as kit from '@kingstinct/react-native-healthkit';
import { getLocales } from 'expo-localization';
import * as WebBrowser from 'expo-web-browser';
import type { ReactElement } from 'react';
import { AppState, Linking } from 'react-native';

import { healthTask } from './healthTask';
import { inAppBrowser } from './inAppBrowser';
import { systemLinks } from './links';
import { getLocaleTags } from './locale';
import { WebView, type WebViewProps } from './WebView';

// The phones' own modules, over packages that only phones have.
jest.unmock('@/platform/healthTask');
jest.unmock('@/platform/inAppBrowser');
jest.unmock('@/platform/links');
jest.unmock('@/platform/locale');
jest.unmock('@/platform/WebView');
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => []), getCalendars: () => [] }));
jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));
jest.mock('@kingstinct/react-native-healthkit', () => ({
  UpdateFrequency: { hourly: 2 },
  configureBackgroundTypes: jest.fn(async () => true),
  clearBackgroundTypes: jest.fn(async () => true),
  disableAllBackgroundDelivery: jest.fn(async () => true),
  subscribeToChanges: jest.fn(),
}));

test('a language is known whatever else the phone says with it', () => {
  const tags = ['fr-CA-u-fw-mon-mu-celsius', 'zh-Hant-TW', 'zh-Hans-CN-u-mu-celsius', 'es-419'];
  const locales = tags.map((languageTag) => ({ languageTag }));
  jest.mocked(getLocales).mockReturnValue(locales as ReturnType<typeof getLocales>);
  expect(getLocaleTags()).toEqual(['fr-CA', 'zh-TW', 'zh-CN', 'es-419']);
});

const page = { url: 'https://a.example/' };
test.each<[string, WebViewProps, string, 'inside' | 'outside' | 'nowhere']>([
  ['a page', page, 'https://b.example/', 'inside'],
  ['a page', page, 'mailto:a@b.example', 'outside'],
  ['a picture', { html: '<svg/>', isTrusted: false }, 'about:blank', 'inside'],
  ['a picture', { html: '<svg/>', isTrusted: false }, 'https://b.example/', 'nowhere'],
  ['an article', { html: '<p/>', isGuarded: true }, 'tel:911', 'nowhere'],
])('%s (%j) that leads to %s opens it %s', (_what, props, url, where) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { props: given } = WebView(props) as ReactElement<{
    originWhitelist: string[];
    onShouldStartLoadWithRequest: (request: { url: string }) => boolean;
  }>;
  // The package itself opens whatever the list doesn't name.
  expect(given.originWhitelist).toEqual(['*']);
  expect(given.onShouldStartLoadWithRequest({ url })).toBe(where === 'inside');
  expect(open.mock.calls).toEqual(where === 'outside' ? [[url]] : []);
});

test('a link that comes before the first screen waits for it', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  systemLinks.listen();
  const url = 'tavlinlabs://challenges/view/1';
  listen.mock.lastCall![1]({ url });
  expect(await systemLinks.getInitial()).toBe(url);
});

test('the link at the end of a sign-on reaches whoever listens for links', async () => {
  const url = 'tavlinlabs://sso?ssotype=samlSSO';
  jest.mocked(WebBrowser.openAuthSessionAsync).mockResolvedValue({ type: 'success', url });
  const link = new Promise((resolve) => systemLinks.onLink(resolve));
  inAppBrowser.signOn('https://a.example/', 'tavlinlabs://');
  expect(await link).toBe(url);
});

test('health data goes out while nobody uses the app, until the session has ended', async () => {
  const options = { token: 't', url: 'u/v1/', vendorId: 1, vendorName: 'v', deviceId: 'd' };
  const run = jest.fn(async () => true);
  healthTask.define(run);
  await healthTask.initTavlinBackgroundTask(options);
  const tell = async (state: string) => {
    AppState.currentState = state as typeof AppState.currentState;
    jest.mocked(kit.subscribeToChanges).mock.lastCall![1]({} as never);
    await new Promise((resolve) => setTimeout(resolve, 0));
  };
  await tell('active');
  expect(run).not.toHaveBeenCalled();
  await tell('background');
  expect(run.mock.calls).toEqual([[options]]);
  expect(kit.disableAllBackgroundDelivery).not.toHaveBeenCalled();
  run.mockResolvedValueOnce(false);
  await tell('background');
  expect(kit.disableAllBackgroundDelivery).toHaveBeenCalledTimes(1);
  await tell('background');
  expect(run).toHaveBeenCalledTimes(2);
});
