import { View } from 'react-native';

import { baseColors, layoutStyle } from '@/theme';
import { BlockingLoading, PolicyPage } from '@/ui';

import { WithLegalsBase } from './useLegals';

/** The terms of service or the privacy policy of the member's programme. */
export const Legals = WithLegalsBase(function Legals({ title, disclaimerText, isLoading }) {
  return (
    <View style={[layoutStyle.flex1, { backgroundColor: baseColors.white }]}>
      {disclaimerText ? <PolicyPage title={title} policy={disclaimerText} /> : null}
      <BlockingLoading isLoading={isLoading} />
    </View>
  );
});
