/*
 * Shows a legal text once there is one, and offers a retry only while there is none and loading
 * has failed. A text that is already held therefore stays readable when a later load fails.
 */
import { View } from 'react-native';

import { baseColors, layoutStyle } from '@/theme';
import { BlockingLoading, LoadingFailed, PolicyPage } from '@/ui';

import { WithLegalsBase } from './useLegals';

/** The terms of service or the privacy policy of the member's programme. */
export const Legals = WithLegalsBase(function Legals(props) {
  const { title, disclaimerText, isLoading, hasFailed, load } = props;
  return (
    <View style={[layoutStyle.flex1, { backgroundColor: baseColors.white }]}>
      {disclaimerText ? (
        <PolicyPage title={title} policy={disclaimerText} />
      ) : (
        hasFailed && <LoadingFailed onRetry={() => void load()} />
      )}
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
});
