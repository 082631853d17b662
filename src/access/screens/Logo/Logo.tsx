import { StyleSheet, View } from 'react-native';

import { spacing, windowSize } from '@/theme';
import { Image } from '@/ui';

import { WithLogoBase } from './useLogo';

/** The logo at the top of the signed-out screens: the company's, else the edition's. */
export const Logo = WithLogoBase(function Logo(props) {
  const { source, label, isAuth, resetStyle, imageStyle } = props;
  // The sign-in screens' picture brings its margins along, into a container of the caller's too.
  const ownStyle = isAuth ? styles.auth : styles.wide;
  return (
    <View style={resetStyle ?? [styles.centred, (!isAuth || imageStyle) && styles.spaced]}>
      <Image
        source={source}
        accessibilityLabel={label}
        contentFit="contain"
        style={imageStyle ?? ownStyle}
      />
    </View>
  );
});

const margins = {
  marginTop: spacing.s4,
  marginBottom: windowSize.height * (windowSize.height <= 568 ? 0.02 : 0.05),
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  spaced: margins,
  auth: { width: 300, height: 48, alignSelf: 'center', ...margins },
  wide: { width: windowSize.width, height: 50 },
});
