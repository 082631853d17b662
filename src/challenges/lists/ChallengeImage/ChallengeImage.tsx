import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Image } from '@/ui';

import { WithChallengeImage } from './useChallengeImage';

/** A challenge's picture, in a box that the caller sizes. */
export const ChallengeImage = WithChallengeImage(function ChallengeImage(props) {
  const { image, imageStyle, imageSize, resizeMode } = props;
  return (
    <View style={[imageStyle as StyleProp<ViewStyle>, imageSize]}>
      <Image source={image} contentFit={resizeMode} style={[imageStyle, styles.image]} />
    </View>
  );
});

const styles = StyleSheet.create({ image: { width: '100%', height: '100%' } });
