/*
 * Shows a web page under a native title, leaving the page and its followed links to `StayingPage`.
 */
import { useLayoutEffect } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import type { ScreenProps } from '@/core/navigationRef';
import { baseColors } from '@/theme';

import { StayingPage } from '../StayingPage';

interface Props extends Pick<ScreenProps, 'navigation'> {
  url: string;
}

/** The programme's own page about its rewards. */
export function RewardsLearn({ navigation, url }: Props) {
  const i18n = useTranslator();
  // Sets title and tint before the screen is painted, and again if the translator changes.
  useLayoutEffect(
    () => navigation.setOptions({ title: i18n.t('learn'), headerTintColor: baseColors.primary }),
    [navigation, i18n],
  );
  return <StayingPage url={url} navigation={navigation} />;
}
