import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { Image } from '@/ui';

import { WithChallengeImage } from './useChallengeImage';

/** A challenge's picture, in a box that the caller sizes. */
export const ChallengeImage = WithChallengeImage(function ChallengeImage(props) {
  const { image, imageStyle, imageSize, resizeMode } = props;
  return (
    <View style={imageStyle as StyleProp<ViewStyle>}>
      <Image
        source={image}
        contentFit={resizeMode}
        style={[styles.image, imageStyle, imageSize as ImageStyle]}
      />
    </View>
  );
});

const styles = StyleSheet.create({ image: { flex: 1 } });
