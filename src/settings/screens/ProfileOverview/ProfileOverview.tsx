/*
 * Draws the header with the member's picture and name. A new or removed picture goes straight to
 * the logic's callbacks, and the loading state returns from the store as a prop. The border and an
 * extra style let the page around it fit the header in.
 */
import { StyleSheet, View } from 'react-native';

import { baseColors, commonPadding, spacing } from '@/theme';
import { AvatarUpload, BlockingLoading, Text } from '@/ui';

import { WithProfileOverviewBase } from './useProfileOverview';

/** The member's own picture, to change or remove, and their name. */
export const ProfileOverview = WithProfileOverviewBase(function ProfileOverview(props) {
  const { navigation, avatarURL, avatarName, preferredName, showBorder = false } = props;
  // The loading cover sits in the inner view with the picture, so the name below stays outside it.
  // The caller's style comes last and wins over the header's own; a false border entry is ignored
  // by React Native.
  return (
    <View
      style={[
        styles.header,
        showBorder && [styles.border, { borderBottomColor: baseColors.grey70 }],
        props.style,
      ]}
    >
      <View>
        <AvatarUpload
          picture={avatarURL}
          title={avatarName}
          size="large"
          navigation={navigation}
          fileChanged={props.updateImage}
          deleteFile={props.deletePhoto}
        />
        <BlockingLoading isLoading={props.isLoading} />
      </View>
      <Text role="heading" size="xlBold" style={styles.name}>
        {preferredName}
      </Text>
    </View>
  );
});

/**
 * The border has a width only; its colour is added where it is drawn.
 */
const styles = StyleSheet.create({
  header: { padding: commonPadding, gap: spacing.s2 },
  border: { borderBottomWidth: 1 },
  name: { textAlign: 'center' },
});
